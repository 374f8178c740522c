import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { LocalStore, stored } from "../../../common/LocalStore";
import { useLife } from "../../../common/useLife";

/** Each with what the phone keeps once it has shown the tip, which is then shown no more. */
const tips = {
  own: { text: "请长按添加的按键进行学习等操作", key: "haveSaveKeyTimes", value: 2 },
  fixed: { text: "请长按要学习的按键进入学码状态", key: "haveSaveMatchingKeyTimes", value: 1 },
};

const SHOWN = 5000;

/** Tells above the keys how they are learned, once on each phone. */
export function LearningTip({ keys }: { keys: keyof typeof tips }) {
  const { text, key, value } = tips[keys];
  const [isShown, setShown] = useState(false);
  useLife(life => {
    const tell = life.whileOpen((known: number | null | Error) => {
      if (typeof stored(known) === "number") return;
      setShown(true);
      life.after(SHOWN, () => setShown(false));
      LocalStore.saveData(key, value);
    });
    LocalStore.inquireData<number>(key, tell);
  });
  return (
    isShown && (
      <View style={styles.band}>
        <Text style={styles.text}>{text}</Text>
      </View>
    )
  );
}

const styles = StyleSheet.create({
  band: { height: 40, justifyContent: "center", alignItems: "center" },
  text: { fontSize: 15, color: colours.grey },
});

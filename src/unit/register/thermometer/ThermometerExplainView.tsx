/*
 * Shows what to prepare before pairing, and keeps the start button disabled until the resident
 * ticks that it is done. The tick is only their word: whether Bluetooth is on is checked by the
 * scan that `startAddClick` begins.
 */
import { useState } from "react";
import { Image, ScrollView, StyleSheet, Text } from "react-native";
import { ActionButton } from "../../../common/buttons/ActionButton";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import ticked from "../../../images/checkBoxSelect.png";
import unticked from "../../../images/checkBoxUnselect.png";
import thermometer from "../images/thermometer.png";

/** What to do before a thermometer is looked for. */
export function ThermometerExplainView({ startAddClick }: { startAddClick(): void }) {
  // Lives with this view. Coming back from a search draws it anew, so the box is unticked again;
  // if Bluetooth was off, the view never left and the tick remains.
  const [isReady, setReady] = useState(false);
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Image source={thermometer} resizeMode="contain" style={styles.picture} />
      <Text style={styles.text}>请确认蓝牙测温枪处于开机状态，然后打开手机蓝牙</Text>
      <Touch
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isReady }}
        style={styles.row}
        onPress={() => setReady(!isReady)}
      >
        <Image source={isReady ? ticked : unticked} />
        <Text style={styles.confirmed}>已确认上述操作</Text>
      </Touch>
      <ActionButton
        outlined
        disabled={!isReady}
        text="开始添加"
        style={styles.button}
        onPress={startAddClick}
      />
    </ScrollView>
  );
}

/**
 * The picture's `height: undefined` overrides the bundled image's own height, so that
 * `aspectRatio` can derive it from the width. The button stretches itself because the content
 * centres its children.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: "white" },
  content: { alignItems: "center", paddingBottom: 30 },
  picture: { width: "100%", height: undefined, aspectRatio: 1 },
  text: { marginHorizontal: 30, fontSize: 15, lineHeight: 22, color: colours.ink, textAlign: "center" },
  row: { flexDirection: "row", alignItems: "center", gap: 8, padding: 15 },
  confirmed: { fontSize: 14, color: colours.grey },
  button: { alignSelf: "stretch", marginHorizontal: 30 },
});

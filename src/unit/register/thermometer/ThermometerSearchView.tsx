/*
 * Draws a turning picture over a background and ends after a set time or at a tap on the button.
 * It does no searching itself: both endings go to one callback, which tells them apart by its
 * argument.
 */
import { Image, ImageBackground, StyleSheet, View } from "react-native";
import { ActionButton } from "../../../common/buttons/ActionButton";
import { Spinning } from "../../../common/Spinning";
import { useLife } from "../../../common/useLife";
import sweep from "../../../images/deviceAddLoad.png";
import ground from "../../../images/deviceAddLoadBg.png";

interface Props {
  /** In seconds. One more passes before the search ends. */
  timeout?: number;
  /**
   * The timer passes true, the button passes nothing. The button's wrapper keeps the press event
   * out of `isTimeout`, where it would count as true.
   */
  cancelBtnClick(isTimeout?: boolean): void;
}

/** The phone looks for a thermometer. */
export function ThermometerSearchView({ timeout = 5, cancelBtnClick }: Props) {
  // With the default of 5 this is (5 + 1) * 1000, so 6000 ms.
  useLife(life => life.after((timeout + 1) * 1000, () => cancelBtnClick(true)));
  return (
    <View style={styles.page}>
      <ImageBackground accessibilityLabel="正在搜索测温枪" source={ground} style={styles.ground}>
        <Spinning>
          <Image source={sweep} />
        </Spinning>
      </ImageBackground>
      <ActionButton outlined text="取消" style={styles.button} onPress={() => cancelBtnClick()} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", paddingTop: 64, backgroundColor: "white" },
  ground: { width: 250, height: 250 },
  button: { alignSelf: "stretch", marginTop: 50, marginHorizontal: 30 },
});

/*
 * Shows the instructions and a spinner over the dimmed screen for as long as `visible` is true. It
 * takes no callback, so nothing in it can end the study: whoever passes `visible` decides when it
 * goes.
 */
import { ActivityIndicator, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { ModalFrame } from "../../../common/layers/ModalFrame";
import { makeStyles } from "../../../common/perDevice";

/** What to do while the blaster listens. It closes by itself. */
export const StudyNotice = ({ visible }: { visible: boolean }) => (
  <ModalFrame visible={visible} dim={colours.shade}>
    <View accessibilityViewIsModal style={styles.box}>
      <Text style={styles.title}>万能遥控器现在已进入学习状态。</Text>
      <Text style={styles.text}>
        请使用原配的遥控器对着万能遥控器按下需要学习的按键。万能遥控器会自动复制红外码保存，供以后使用
      </Text>
      <ActivityIndicator size="large" color={colours.green} />
      <Text style={styles.state}>学习中</Text>
    </View>
  </ModalFrame>
);

/**
 * A width of 375 gives a box of 295, and its padding leaves 255 for the text.
 */
const styles = makeStyles(({ width }) => ({
  box: { width: width - 80, padding: 20, alignItems: "center", borderRadius: 8, backgroundColor: "white" },
  title: { fontSize: 16, lineHeight: 22, color: colours.ink, textAlign: "center" },
  text: { marginVertical: 15, fontSize: 14, lineHeight: 21, color: colours.greyDeep },
  state: { marginTop: 10, fontSize: 14, color: colours.green },
}));

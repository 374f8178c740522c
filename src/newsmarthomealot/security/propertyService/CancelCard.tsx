/*
 * Draws a question with two buttons and leaves everything that follows to the caller. It holds no
 * state and sends nothing: the left button runs onCancel, the right one onConfirm, and neither
 * press takes the card away by itself. Whoever renders it must therefore hide it, and must also
 * show how the ending went.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import { ServiceLine } from "../consent/ServiceLine";
import { ALARM_SERVICE } from "../consent/texts";

interface Props {
  onCancel(): void;
  /**
   * May return anything, a promise included. The card itself neither waits for it nor shows a
   * failure.
   */
  onConfirm(): unknown;
}

/** Asks before the service ends. */
export const CancelCard = ({ onCancel, onConfirm }: Props) => (
  <View>
    <View style={styles.texts}>
      <Text style={styles.text}>您即将取消运行以下服务</Text>
      <ServiceLine text={ALARM_SERVICE} />
      <Text style={styles.text}>确定继续吗？</Text>
    </View>
    <View style={styles.buttons}>
      <Touch style={styles.button} onPress={onCancel}>
        <Text style={styles.buttonText}>取消</Text>
      </Touch>
      <View style={styles.divider} />
      <Touch style={styles.button} onPress={onConfirm}>
        <Text style={[styles.buttonText, styles.confirm]}>确定</Text>
      </Touch>
    </View>
  </View>
);

const styles = StyleSheet.create({
  texts: { gap: 16, paddingVertical: 28, paddingHorizontal: 10 },
  text: { fontSize: 16, color: colours.ink, textAlign: "center" },
  buttons: { flexDirection: "row", borderTopWidth: 1, borderTopColor: colours.lineFaint },
  button: { flex: 1, height: 48, justifyContent: "center", alignItems: "center" },
  buttonText: { fontSize: 16, color: colours.greyDeep },
  confirm: { color: colours.green },
  divider: { width: 1, backgroundColor: colours.lineFaint },
});

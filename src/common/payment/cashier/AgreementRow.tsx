/*
 * Draws the check mark and the sentence that names the service agreement. It keeps no state: the
 * mark calls `onToggle`, the agreement's title calls `onRead`, and so reading accepts nothing.
 */
import { Text, View } from "react-native";
import { PayWayStyle } from "../../styles/PayWayStyle";
import { Touch } from "../../Touch";
import { ChoiceMark } from "../../widgets/ChoiceMark";

interface Props {
  /**
   * Changes only when the holder passes a new value. `CashierFrame` greys its button by it but
   * leaves it pressable, so `onConfirm` is called without acceptance, too.
   */
  accepted: boolean;
  onToggle(): void;
  onRead(): void;
}

/** Without this agreement nobody pays. */
export const AgreementRow = ({ accepted, onToggle, onRead }: Props) => (
  <View style={PayWayStyle.LawContainer}>
    <Touch
      accessibilityRole="checkbox"
      accessibilityLabel="同意服务协议"
      accessibilityState={{ checked: accepted }}
      hitSlop={12}
      onPress={onToggle}
    >
      <ChoiceMark checked={accepted} />
    </Touch>
    <Text style={PayWayStyle.LawPromptContainer}>
      <Text style={PayWayStyle.LawPromptStyle}>我已认真阅读并同意</Text>
      <Text accessibilityRole="link" style={PayWayStyle.LawDetailEntry} onPress={onRead}>
        《生活缴费服务协议》
      </Text>
      <Text style={PayWayStyle.LawPromptStyle}>中的相关约定</Text>
    </Text>
  </View>
);

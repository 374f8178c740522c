/*
 * Shows a panel at the bottom of the screen in which the words of a notification are typed, with a
 * note on delivery that depends on the phone's system. The text belongs to the caller: each change
 * goes out through onChange and comes back as a prop. Confirming checks the text first and calls
 * onSure only if it passes; cancelling checks nothing.
 */
import { Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { ModalFrame } from "../../../../common/layers/ModalFrame";
import { makeStyles } from "../../../../common/perDevice";
import { TextInputRow } from "../../../../common/rows/TextInputRow";
import { ScreenUtil } from "../../../../common/ScreenUtil";
import { Touch } from "../../../../common/Touch";
import { device } from "../../../../phone/device";
import { toast } from "../../../base/toasts";

/**
 * Counted in UTF-16 units, as String.length does, so many an emoji takes two. The input and the
 * check in confirm share it, but the toast has its own 30 written out, which must change along
 * with this.
 */
const LONGEST = 30;

/**
 * The keys are the values of device().os, so that the note can be looked up directly; a further
 * system would need its own entry.
 */
const delivery = {
  ios: "iPhone手机将使用系统推送，无论App是否被杀死都可将消息以通知的方式送达到您的手机，由于消息量较大，最终送达可能会有1~5分钟的延迟",
  android:
    "Android手机将使用后台推送，若App没有被后台杀死，则可以通知的方式送达您的手机，但由于Android手机不同厂商有不同的安全策略，可能有部分型号手机无法正常使用本动作，请谅解",
};

interface Props {
  visible: boolean;
  /**
   * The panel keeps no copy, so it can't bring back earlier words by itself. ActionChoice does
   * that in cancelPush, and only when the text was left empty.
   */
  text: string;
  /** Each change counts at once. */
  onChange(text: string): void;
  onSure(): void;
  /** "取消" and the Android back key. */
  onCancel(): void;
}

/** Asks what a push notification is to say. */
export function PushPanel({ visible, text, onChange, onSure, onCancel }: Props) {
  // The field's maxLength limits what is typed, but not what is passed in, so a text that arrives
  // too long is caught here: 30 units pass, 31 are refused. After a refusal the panel stays open
  // with its text.
  const confirm = () => {
    if (!text) toast("推送内容不能为空");
    else if (text.length > LONGEST) toast("内容不可超过30个字");
    else onSure();
  };
  return (
    <ModalFrame
      visible={visible}
      dim={colours.shade}
      animationType="fade"
      style={styles.layer}
      onBackKey={onCancel}
    >
      <View style={styles.panel}>
        <View style={styles.bar}>
          <Touch style={styles.button} onPress={onCancel}>
            <Text style={styles.cancel}>取消</Text>
          </Touch>
          <Text style={styles.title}>创建推送通知动作</Text>
          <Touch style={styles.button} onPress={confirm}>
            <Text style={styles.sure}>确定</Text>
          </Touch>
        </View>
        <Text style={styles.note}>
          {delivery[device().os]}
          <Text style={styles.permission}> (请确保您的Tessel社区通知权限是开启的)</Text>
        </Text>
        <Text style={styles.label}>推送通知的内容</Text>
        <TextInputRow
          textInputValue={text}
          placeholder="请填写需要告知您的通知内容"
          maxLength={LONGEST}
          autoFocus
          enableLineTop={false}
          textInputFontSize={15}
          textInputStyle={styles.field}
          style={styles.row}
          onChangeText={onChange}
          onClearText={() => onChange("")}
        />
      </View>
    </ModalFrame>
  );
}

const styles = makeStyles(({ width }) => ({
  layer: { justifyContent: "flex-end" },
  panel: { width, paddingBottom: 20 + ScreenUtil.getTabBarBottom(), backgroundColor: "white" },
  bar: { height: 50, flexDirection: "row", alignItems: "center", backgroundColor: colours.ground },
  button: { alignSelf: "stretch", justifyContent: "center", paddingHorizontal: 15 },
  cancel: { fontSize: 16, color: colours.greyDeep },
  sure: { fontSize: 16, color: colours.green },
  title: { flex: 1, fontSize: 17, color: colours.ink, textAlign: "center" },
  note: { margin: 15, fontSize: 12, lineHeight: 18, color: colours.grey },
  permission: { color: colours.ink },
  label: { marginHorizontal: 15, fontSize: 16, color: colours.ink },
  row: { height: 44 },
  field: { textAlign: "left" },
}));

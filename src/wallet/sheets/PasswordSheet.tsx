import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { Customkeyboard } from "../../common/password/Customkeyboard";
import { PasswordView } from "../../common/password/PasswordView";
import { UnionPayStyle } from "../../common/styles/UnionPayStyle";
import { THEME } from "../../common/Theme";
import { Touch } from "../../common/Touch";
import { PaySheet } from "./PaySheet";

interface EntryProps {
  /** What is charged, in yuan. The sheet hides what the screen beneath says of it. */
  sum: string;
  /** Told the six digits once. The holder closes the sheet then. */
  inputFinish(password: string): void;
  forgotPassword(): void;
}

interface Props extends EntryProps {
  visible: boolean;
  close(): void;
}

/** The sheet that asks for the pay password. It knows nothing of what is paid. */
export const PasswordSheet = ({ visible, close, ...entry }: Props) => (
  <PaySheet visible={visible} title="请输入支付密码" close={close}>
    {/* The digits live no longer than the sheet is open: an iPhone keeps a closed one's content for a moment. */}
    {visible && <PasswordEntry {...entry} />}
  </PaySheet>
);

function PasswordEntry({ sum, inputFinish, forgotPassword }: EntryProps) {
  const [text, setText] = useState("");
  return (
    <>
      <Text style={styles.sum}>付款金额 {sum}元</Text>
      <PasswordView keyboardText={text} inputFinish={inputFinish} />
      <Touch style={[UnionPayStyle.byPhoneContainer, { marginBottom: 15 }]} onPress={forgotPassword}>
        <Text style={UnionPayStyle.byPhoneText}>忘记密码?</Text>
      </Touch>
      <View style={{ backgroundColor: colours.pressed }}>
        <Customkeyboard textChanged={setText} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  sum: { marginTop: 10, fontSize: 16, textAlign: "center", color: THEME.colorStyle.textColor },
});

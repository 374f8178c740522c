import { useRef, useState } from "react";
import { Keyboard, Pressable, ScrollView, StyleSheet, Text, type TextInput } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { colours } from "../../common/colours";
import { MaskedField } from "../../common/textInput/MaskedField";
import { firstBroken } from "./firstBroken";

interface Props {
  /** Shows why a password can't be taken. */
  tell(text?: string): void;
  /** Gets the password once it keeps the rules. */
  onConfirm(password: string): unknown;
}

/** The access password of a new camera, typed twice. */
export function NewPasswordForm({ tell, onConfirm }: Props) {
  const [password, setPassword] = useState("");
  const [confirmPassword, setConfirmPassword] = useState("");
  const [showPassword1, setShowPassword1] = useState(false);
  const [showPassword2, setShowPassword2] = useState(false);
  const second = useRef<TextInput>(null);

  const confirm = () => {
    const broken = firstBroken(
      [password === ""],
      [password !== confirmPassword, "密码不一致，请重新输入"],
      [password.length < 6, "密码长度不能小于6位"],
    );
    if (broken) return tell(broken[1]);
    Keyboard.dismiss();
    return onConfirm(password);
  };

  return (
    <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
      <Pressable accessible={false} style={styles.form} onPress={Keyboard.dismiss}>
        <Text style={styles.hint}>为了您的摄像机安全，请设置访问密码</Text>
        <MaskedField
          label="访问密码"
          placeholder="请设置访问密码"
          autoFocus
          returnKeyType="next"
          submitBehavior="submit"
          value={password}
          shown={showPassword1}
          onToggle={() => setShowPassword1(!showPassword1)}
          onChangeText={setPassword}
          onSubmitEditing={() => second.current?.focus()}
        />
        <MaskedField
          ref={second}
          label="确认访问密码"
          placeholder="请再次确认访问密码"
          returnKeyType="done"
          value={confirmPassword}
          shown={showPassword2}
          onToggle={() => setShowPassword2(!showPassword2)}
          onChangeText={setConfirmPassword}
        />
        <ActionButton text="确定" onPress={confirm} />
        <Text style={styles.note}>
          *如果密码设置不成功，请长按设备后方的Reset键，进行恢复出厂设置。恢复出厂设置后，需要重新添加摄像机，重新设置密码。
        </Text>
      </Pressable>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  form: { gap: 15, padding: 15 },
  hint: { fontSize: 16, lineHeight: 24, color: colours.ink },
  note: { fontSize: 13, lineHeight: 20, color: colours.grey },
});

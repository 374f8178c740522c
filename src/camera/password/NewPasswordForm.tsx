/*
 * Asks for a new camera's password in two fields and hands it on after checks that are made on the
 * press of the button, not while typing. What was typed lives here in one object, which
 * `PasswordFields` shows and replaces as a whole. The message and the saving are left to the
 * opener through `tell` and `onConfirm`.
 */
import { useState } from "react";
import { Keyboard, ScrollView, StyleSheet, Text } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { colours } from "../../common/colours";
import { firstBroken } from "./firstBroken";
import { PasswordFields } from "./PasswordFields";

const entries = [
  { id: "password", label: "访问密码", placeholder: "请设置访问密码" },
  { id: "again", label: "确认访问密码", placeholder: "请再次确认访问密码" },
] as const;

interface Props {
  /** Shows why a password can't be taken. */
  tell(text?: string): void;
  /** Gets the password once it keeps the rules. */
  onConfirm(password: string): unknown;
}

/** The access password of a new camera, typed twice. */
export function NewPasswordForm({ tell, onConfirm }: Props) {
  // The keys are the ids in `entries`, by which `PasswordFields` reads and writes.
  const [typed, setTyped] = useState({ password: "", again: "" });

  const confirm = () => {
    const { password, again } = typed;
    // The order decides what is told. Two empty fields stop at the first rule, which has no text,
    // though they are too short as well. "abc" typed twice passes the first two and is told of the
    // length, while "abc" against "abd" is told of the difference.
    const broken = firstBroken(
      [password === ""],
      [password !== again, "密码不一致，请重新输入"],
      [password.length < 6, "密码长度不能小于6位"],
    );
    if (broken) return tell(broken[1]);
    Keyboard.dismiss();
    return onConfirm(password);
  };

  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.form}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
    >
      <Text style={styles.hint}>为了您的摄像机安全，请设置访问密码</Text>
      <PasswordFields entries={entries} typed={typed} onType={setTyped} />
      <ActionButton text="确定" onPress={confirm} />
      <Text style={styles.note}>
        *如果密码设置不成功，请长按设备后方的Reset键，进行恢复出厂设置。恢复出厂设置后，需要重新添加摄像机，重新设置密码。
      </Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  form: { gap: 15, padding: 15 },
  hint: { fontSize: 16, lineHeight: 24, color: colours.ink },
  note: { fontSize: 13, lineHeight: 20, color: colours.grey },
});

/*
 * Shows the Wi-Fi's name, which can't be edited here, above a field for its password, and hands
 * what is typed and the press of the button to the parent. The parent owns the password, so it
 * outlives the form when the wait takes its place. Only whether the password is readable is kept
 * here.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, Text, TextInput, View } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { colours } from "../../common/colours";
import { SecurityStyle } from "../../common/styles/SecurityStyle";
import { MaskedField } from "../../common/textInput/MaskedField";

interface Props {
  /** The name of the phone's Wi-Fi. */
  ssid: string;
  password: string;
  /**
   * Gets the whole text at each change. The parent has to pass it back as password, or the field
   * won't show what was typed.
   */
  onChangePassword(password: string): void;
  /**
   * Gets no values: the parent takes them from its own state.
   */
  onSubmit(): void;
}

/** Asks for the password of the Wi-Fi that the gateway is to join. */
export function BindingForm({ ssid, password, onChangePassword, onSubmit }: Props) {
  // Hidden again whenever the form is mounted anew, for example after a failed attempt.
  const [showPassword, setShowPassword] = useState(false);
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.form}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
    >
      <Text style={SecurityStyle.hintText}>请输入无线网络密码</Text>
      <View style={SecurityStyle.inputView}>
        <TextInput
          accessibilityLabel="WIFI名"
          placeholder="WIFI名"
          placeholderTextColor={colours.grey}
          editable={false}
          maxLength={50}
          value={ssid}
          style={styles.name}
        />
      </View>
      <MaskedField
        label="WIFI密码"
        placeholder="请输入WIFI密码"
        autoFocus
        keyboardType="url"
        value={password}
        shown={showPassword}
        style={SecurityStyle.inputView}
        onToggle={() => setShowPassword(!showPassword)}
        onChangeText={onChangePassword}
      />
      <ActionButton text="提交" style={styles.submit} onPress={onSubmit} />
      <Text style={styles.note}>*目前仅支持2.4GHz频段的WiFi无线网络</Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  form: { paddingVertical: 30 },
  name: { flex: 1, padding: 0, paddingLeft: 12, fontSize: 16, color: colours.ink },
  submit: { marginTop: 30, marginHorizontal: 15 },
  note: { marginTop: 12, marginHorizontal: 15, fontSize: 12, color: colours.grey },
});

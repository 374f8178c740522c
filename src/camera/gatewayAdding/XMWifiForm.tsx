import { useEffect, useState } from "react";
import { Keyboard, ScrollView, StyleSheet, Text, TextInput, View } from "react-native";
import { askWifiName } from "../../common/askWifiName";
import { ActionButton } from "../../common/buttons/ActionButton";
import { colours } from "../../common/colours";
import { MaskedField } from "../../common/textInput/MaskedField";
import { SessionBag } from "../../smartHome/SessionBag";

interface Props {
  /** What the password field starts with. */
  initPwd: string;
  confirmButtonClicked(password: string): unknown;
}

/** Asks for the password of the Wi-Fi that the phone is on, which the camera is to join. */
export function XMWifiForm({ initPwd, confirmButtonClicked }: Props) {
  const [ssid, setSsid] = useState<string | null>("");
  const [password, setPassword] = useState(initPwd);
  const [showPassword, setShowPassword] = useState(false);

  useEffect(() => {
    askWifiName().then((name = "") => setSsid(name));
  }, []);

  const confirm = () => {
    if (ssid === null) return;
    Keyboard.dismiss();
    SessionBag.password = password;
    // Its press is over at once: the countdown takes the form's place.
    confirmButtonClicked(password);
  };

  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.form}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
    >
      <Text style={styles.heading}>请输入无线网络密码</Text>
      <View style={styles.wifi}>
        <TextInput
          accessibilityLabel="WiFi名称"
          placeholder="WiFi名称"
          placeholderTextColor={colours.grey}
          editable={false}
          maxLength={50}
          value={ssid ?? ""}
          style={styles.name}
        />
      </View>
      <MaskedField
        label="WiFi密码"
        placeholder="请输入WiFi密码"
        autoFocus
        keyboardType="url"
        returnKeyType="done"
        value={password}
        shown={showPassword}
        onToggle={() => setShowPassword(!showPassword)}
        onChangeText={setPassword}
      />
      <ActionButton text="确定" style={styles.confirm} onPress={confirm} />
      <Text style={styles.note}>*暂不支持5G频段的WiFi无线网络</Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  form: { gap: 15, padding: 15 },
  heading: { marginVertical: 5, fontSize: 18, lineHeight: 26, color: colours.ink },
  wifi: {
    height: 44,
    justifyContent: "center",
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colours.line,
    borderRadius: 4,
    backgroundColor: colours.ground,
  },
  name: { padding: 0, fontSize: 16, color: colours.ink },
  confirm: { marginTop: 10 },
  note: { fontSize: 13, lineHeight: 20, color: colours.grey },
});

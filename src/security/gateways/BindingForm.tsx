import { useState } from "react";
import { Image, ScrollView, StyleSheet, Text, TextInput, View } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { colours } from "../../common/colours";
import { SecurityStyle } from "../../common/styles/SecurityStyle";
import { Touch } from "../../common/Touch";
import closedEye from "../../images/securityCloseEye.png";
import openEye from "../../images/securityEye.png";
import { isAndroid } from "../../phone/device";

interface Props {
  /** The name of the phone's Wi-Fi. */
  ssid: string;
  password: string;
  onChangePassword(password: string): void;
  onSubmit(): void;
}

/** Asks for the password of the Wi-Fi that the gateway is to join. */
export function BindingForm({ ssid, password, onChangePassword, onSubmit }: Props) {
  const [showPassword, setShowPassword] = useState(false);
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
      <Text style={SecurityStyle.hintText}>请输入无线网络密码</Text>
      <View style={SecurityStyle.inputView}>
        <TextInput
          accessibilityLabel="WIFI名"
          placeholder="WIFI名"
          placeholderTextColor={colours.grey}
          editable={false}
          maxLength={50}
          value={ssid}
          style={styles.field}
        />
      </View>
      <View style={SecurityStyle.inputView}>
        <TextInput
          accessibilityLabel="WIFI密码"
          placeholder="请输入WIFI密码"
          placeholderTextColor={colours.grey}
          autoFocus
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="off"
          // Android shows the text of a masked field that has the keyboard for addresses.
          keyboardType={isAndroid() ? "default" : "url"}
          maxLength={50}
          secureTextEntry={!showPassword}
          value={password}
          onChangeText={onChangePassword}
          style={styles.field}
        />
        <Touch
          accessibilityLabel={showPassword ? "隐藏密码" : "显示密码"}
          hitSlop={10}
          onPress={() => setShowPassword(!showPassword)}
        >
          <Image source={showPassword ? openEye : closedEye} />
        </Touch>
      </View>
      <ActionButton text="提交" style={styles.submit} onPress={onSubmit} />
      <Text style={styles.note}>*目前仅支持2.4GHz频段的WiFi无线网络</Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  form: { paddingVertical: 30 },
  // A browser gives a field a least width, which would push the eye out of a narrow row.
  field: { flex: 1, minWidth: 0, padding: 0, fontSize: 16, color: colours.ink },
  submit: { marginTop: 30, marginHorizontal: 15 },
  note: { marginTop: 12, marginHorizontal: 15, fontSize: 12, color: colours.grey },
});

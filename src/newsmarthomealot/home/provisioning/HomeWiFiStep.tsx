/*
 * Lets the resident enter the name and password of the home's Wi-Fi, and leads on once neither is
 * empty. Both fields are controlled by the store: a keystroke goes through `setWifiName` or
 * `setPassword`, and the observed change comes back as `value`. The name may also change without
 * typing, when the store takes over the Wi-Fi that the phone is on.
 */
import { observer } from "mobx-react";
import type { ReactNode } from "react";
import { Image, type ImageSourcePropType, Text, TextInput, type TextInputProps, View } from "react-native";
import { Touch } from "../../../common/Touch";
import lockIcon from "../../images/ic_pwd.png";
import wifiIcon from "../../images/ic_wifi.png";
import closedEye from "../../images/securityCloseEye.png";
import openEye from "../../images/securityEye.png";
import { AIoTAddIRStyle as styles } from "./AIoTAddIRStyle";
import { StepPage } from "./StepPage";
import type { WiFiAddingStore } from "./WiFiAddingStore";

interface Props {
  deviceName: string;
  store: WiFiAddingStore;
  onNext(): unknown;
}

/** Asks for the Wi-Fi that the device is to join. */
export const HomeWiFiStep = observer(function HomeWiFiStep({ deviceName, store, onNext }: Props) {
  const { wifiName, pwdStr, secureTextEntry } = store;
  // The button needs both values, as the store later starts no attempt without them: "Home" with
  // an empty password keeps it disabled. The check is for emptiness alone, so a single space
  // counts as filled in.
  return (
    <StepPage button="下一步" ready={wifiName !== "" && pwdStr !== ""} onPress={onNext}>
      <Text style={styles.text}>即将为您的{deviceName}配置以下网络</Text>
      <Text style={styles.warning}>不支持5GHz或含有中文的WiFi</Text>
      <InputBox
        icon={wifiIcon}
        accessibilityLabel="WiFi名称"
        value={wifiName}
        onChangeText={store.setWifiName}
      />
      <Text style={[styles.text, { marginTop: 25 }]}>请输入家里WiFi路由器的密码</Text>
      <InputBox
        icon={lockIcon}
        accessibilityLabel="WiFi密码"
        secureTextEntry={secureTextEntry}
        value={pwdStr}
        onChangeText={store.setPassword}
      >
        <Touch
          accessibilityLabel={secureTextEntry ? "显示密码" : "隐藏密码"}
          style={styles.eye}
          onPress={store.toggleSecure}
        >
          <Image source={secureTextEntry ? closedEye : openEye} style={styles.icon} />
        </Touch>
      </InputBox>
    </StepPage>
  );
});

/**
 * Takes whatever a `TextInput` takes, but `InputBox` sets some of these props itself and those
 * can't be changed from outside.
 */
interface InputProps extends TextInputProps {
  icon: ImageSourcePropType;
  /** At the right end. */
  children?: ReactNode;
}

/**
 * `field` is spread before the fixed props, so the fixed ones win: a caller's own `maxLength` or
 * `style` would have no effect. Capitalising and correcting are off because names and passwords
 * must stay exactly as typed.
 */
function InputBox({ icon, children, ...field }: InputProps) {
  return (
    <View style={styles.inputBox}>
      <Image source={icon} style={styles.icon} />
      <TextInput
        {...field}
        placeholder="请输入"
        placeholderTextColor="#888888"
        maxLength={50}
        autoCapitalize="none"
        autoCorrect={false}
        underlineColorAndroid="transparent"
        style={styles.input}
      />
      {children}
    </View>
  );
}

import { Image, ScrollView, Text, View } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { MaskedField } from "../../common/textInput/MaskedField";
import wifiIcon from "../../newsmarthomealot/images/ic_wifi.png";
import { AIoTCatEyeStyle as styles } from "../pairing/AIoTCatEyeStyle";

interface Props {
  heading: string;
  /** Empty when the phone is on no Wi-Fi; absent until that is known. */
  wifiName?: string;
  password: string;
  shown: boolean;
  onToggle(): void;
  onChangePassword(password: string): void;
  onStart(): unknown;
}

/** Asks for the password of the Wi-Fi that the phone is on. */
export const CameraWifiForm = (props: Props) => (
  <ScrollView
    style={styles.page}
    contentContainerStyle={styles.form}
    automaticallyAdjustKeyboardInsets
    keyboardShouldPersistTaps="handled"
  >
    <Text style={styles.heading}>{props.heading}</Text>
    <View style={styles.wifi}>
      <Image source={wifiIcon} style={styles.tick} />
      {props.wifiName === "" ? (
        <Text style={styles.noWifi}>未连接WiFi，请连接后重新进入</Text>
      ) : (
        <Text numberOfLines={1} accessibilityLabel="WiFi名称" style={styles.wifiName}>
          {props.wifiName}
        </Text>
      )}
    </View>
    <Text style={styles.label}>请输入家里WiFi路由器的密码</Text>
    <MaskedField
      label="WiFi密码"
      placeholder="请输入"
      value={props.password}
      shown={props.shown}
      onToggle={props.onToggle}
      onChangeText={props.onChangePassword}
    />
    <ActionButton
      outlined
      text="开始为设备配网"
      disabled={!props.wifiName || !props.password}
      style={styles.start}
      // Its press is over at once: the countdown takes the form's place.
      onPress={() => void props.onStart()}
    />
  </ScrollView>
);

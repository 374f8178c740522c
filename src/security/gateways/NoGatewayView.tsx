import { useEffect, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { askWifiName } from "../../common/askWifiName";
import { ActionButton } from "../../common/buttons/ActionButton";
import { colours } from "../../common/colours";

interface Props {
  /** The phone is on no Wi-Fi, as far as the screen knows. */
  isShow?: boolean;
  /** The resident may go on: the phone is on a Wi-Fi. */
  addGatewayClick(): unknown;
}

/** What a new gateway needs, and the way to add it. */
export function NoGatewayView({ isShow = false, addGatewayClick }: Props) {
  // The newest word counts, the screen's or this view's own.
  const [isOffWifi, setOffWifi] = useState(isShow);
  useEffect(() => setOffWifi(isShow), [isShow]);
  useEffect(() => {
    askWifiName().then(name => name !== undefined && setOffWifi(!name));
  }, []);

  const addGateWay = async () => {
    const name = await askWifiName();
    setOffWifi(!name);
    if (name) await addGatewayClick();
  };

  return (
    <View style={styles.view}>
      <Text style={styles.heading}>您需要添加网关才能查看，赶快行动吧！</Text>
      <Text style={styles.step}>1. 请将网关靠近无线路由器，然后连接电源</Text>
      <Text style={styles.step}>2. 必须将手机先连接到要关联的家庭无线网络</Text>
      {/* It stays pressable: the phone may have joined a Wi-Fi since. */}
      <ActionButton
        text="添加网关"
        style={[styles.button, isOffWifi && styles.waiting]}
        onPress={addGateWay}
      />
      {isOffWifi && <Text style={styles.hint}>提示：手机必须关联至WiFi后"添加网关"按钮才生效</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { padding: 15, paddingTop: 30 },
  heading: { marginBottom: 20, fontSize: 16, lineHeight: 24, textAlign: "center", color: colours.grey },
  step: { marginBottom: 10, fontSize: 14, lineHeight: 21, color: colours.ink },
  button: { marginTop: 20 },
  waiting: { borderColor: colours.grey, backgroundColor: colours.grey },
  hint: { marginTop: 12, fontSize: 12, textAlign: "center", color: colours.green },
});

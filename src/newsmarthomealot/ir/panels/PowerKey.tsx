import { View } from "react-native";
import { makeStyles } from "../../../common/perDevice";
import powerOff from "../../images/thermostatPowerOff.png";
import powerOn from "../../images/thermostatPowerOn.png";
import { RoundKey } from "./RoundKey";

export const PowerKey = ({ on = false, onPress }: { on?: boolean; onPress(): void }) => (
  <View style={styles.place}>
    <RoundKey name="开关" role="switch" icon={on ? powerOn : powerOff} lit={on} onPress={onPress} />
  </View>
);

const styles = makeStyles(() => ({ place: { marginTop: 40, marginBottom: 30 } }));

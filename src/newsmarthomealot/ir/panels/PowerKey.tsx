import { View } from "react-native";
import { makeStyles } from "../../../common/perDevice";
import powerOff from "../../images/thermostatPowerOff.png";
import powerOn from "../../images/thermostatPowerOn.png";
import { RoundKey } from "./RoundKey";

/** On a short phone a panel stands closer together, so that its power key is in sight at once. */
export const isShort = (height: number): boolean => height < 700;

export const PowerKey = ({ on = false, onPress }: { on?: boolean; onPress(): void }) => (
  <View style={styles.place}>
    <RoundKey name="开关" role="switch" icon={on ? powerOn : powerOff} lit={on} onPress={onPress} />
  </View>
);

const styles = makeStyles(({ height }) => ({
  place: { marginTop: isShort(height) ? 25 : 40, marginBottom: 30 },
}));

/*
 * Offers two buttons that act as a pair of radio choices and report 0 for disarming and 1 for
 * arming. Which one is lit follows from isAlarm alone, so a press changes nothing here until the
 * parent passes a new value.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import armOff from "../../images/armAllOff.png";
import armOn from "../../images/armAllOn.png";
import disarmOff from "../../images/disarmAllOff.png";
import disarmOn from "../../images/disarmAllOn.png";

interface Props {
  /**
   * Compared as text, so 1 and "1" light the same button. Any other value, such as the store's 2
   * for some or unknown, lights neither.
   */
  isAlarm: number | string;
  onPress(state: 0 | 1): unknown;
}

/** Disarm and arm the whole home. The one that holds already is green. */
export const ArmAllButtons = ({ isAlarm, onPress }: Props) => (
  <View style={styles.buttons}>
    <StateButton
      text="撤防"
      active={String(isAlarm) === "0"}
      pictures={[disarmOff, disarmOn]}
      onPress={() => onPress(0)}
    />
    <StateButton
      text="布防"
      active={String(isAlarm) === "1"}
      pictures={[armOff, armOn]}
      onPress={() => onPress(1)}
    />
  </View>
);

interface ButtonProps {
  text: string;
  active: boolean;
  /** Inactive and active. */
  pictures: [ImageSourcePropType, ImageSourcePropType];
  onPress(): unknown;
}

/**
 * The lit button passes its press on as well; whether a command is still needed is for the
 * receiver to decide.
 */
const StateButton = ({ text, active, pictures: [inactive, lit], onPress }: ButtonProps) => (
  <Touch
    accessibilityRole="radio"
    accessibilityState={{ checked: active }}
    hitSlop={8}
    style={styles.button}
    onPress={onPress}
  >
    <Image source={active ? lit : inactive} style={styles.picture} />
    <Text style={[styles.text, active && styles.active]}>{text}</Text>
  </Touch>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: "row", gap: 20 },
  button: { flexDirection: "row", alignItems: "center", gap: 4 },
  picture: { width: 18, height: 18 },
  text: { fontSize: 14, color: colours.grey },
  active: { color: colours.green },
});

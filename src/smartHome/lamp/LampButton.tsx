/*
 * Draws a picture with a name below and announces the pair as a switch. It keeps no state of its
 * own, so a press changes its look only when the caller passes new props.
 */
import { Image, type ImageSourcePropType, Text } from "react-native";
import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import { Touch } from "../../common/Touch";

interface Props {
  label: string;
  picture: ImageSourcePropType;
  /**
   * Reaches the screen reader only. What is seen comes from `picture`, so the caller must change
   * both together.
   */
  checked: boolean;
  /** It answers presses all the same. */
  dimmed?: boolean;
  onPress(): void;
}

/** A round button of the lamp's panel, with its name below. */
export function LampButton({ label, picture, checked, dimmed, onPress }: Props) {
  return (
    <Touch
      accessibilityRole="switch"
      accessibilityState={{ checked }}
      accessibilityLabel={label}
      style={[styles.button, dimmed && styles.dimmed]}
      onPress={onPress}
    >
      <Image source={picture} style={styles.picture} />
      <Text style={styles.label}>{label}</Text>
    </Touch>
  );
}

const styles = makeStyles(() => ({
  button: { width: 80, alignItems: "center" },
  dimmed: { opacity: 0.3 },
  picture: { width: 55, height: 55 },
  label: { marginTop: 8, fontSize: 13, color: colours.greyDeep },
}));

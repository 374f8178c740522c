/*
 * Draws an icon over a round-the-clock equal ground picture and reports presses; the caller says
 * when it waits.
 */
import { Image, type ImageSourcePropType } from "react-native";
import { makeStyles } from "../../common/perDevice";
import { Touch } from "../../common/Touch";
import ground from "../../newsmarthomealot/images/curtainButton.png";

interface Props {
  /**
   * Read out by screen readers only; the button shows no text, so without it they would have
   * nothing to name.
   */
  label: string;
  icon: ImageSourcePropType;
  /** The curtain hasn't answered yet. */
  waiting: boolean;
  onPress(): void;
}

export function CurtainButton({ label, icon, waiting, onPress }: Props) {
  // Waiting dims the button and announces it as disabled, but `onPress` stays attached. It is
  // `CurtainControls.controlCurtains` that drops a command while another is out.
  return (
    <Touch
      accessibilityLabel={label}
      accessibilityState={{ disabled: waiting }}
      style={[styles.button, waiting && styles.waiting]}
      onPress={onPress}
    >
      <Image source={ground} style={styles.ground} />
      <Image source={icon} style={styles.icon} />
    </Touch>
  );
}

const styles = makeStyles(() => ({
  button: { width: 70, height: 70, justifyContent: "center", alignItems: "center" },
  waiting: { opacity: 0.5 },
  ground: { position: "absolute", width: 70, height: 70 },
  icon: { width: 28, height: 28 },
}));

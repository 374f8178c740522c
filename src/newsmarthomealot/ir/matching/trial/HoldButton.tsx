import { Pressable } from "react-native";
import { HoldLabel } from "./HoldLabel";

interface Props {
  text: string;
  onHold(): void;
  onRelease(): void;
}

/** Far beyond every window: a finger that wanders while it holds doesn't let go. */
const ANYWHERE = 5000;

/** A button that is held. Nothing else on the screen takes the finger from it. */
export const HoldButton = ({ text, onHold, onRelease }: Props) => (
  <Pressable
    accessibilityRole="button"
    cancelable={false}
    pressRetentionOffset={ANYWHERE}
    onPressIn={onHold}
    onPressOut={onRelease}
  >
    <HoldLabel text={text} />
  </Pressable>
);

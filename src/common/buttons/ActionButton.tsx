/*
 * Draws a fixed-height, one-line text button in a filled or an outlined look and passes presses
 * on, keeping no state.
 */
import { type StyleProp, StyleSheet, Text, type ViewStyle } from "react-native";
import { colours } from "../colours";
import { Touch } from "../Touch";

interface Props {
  text: string;
  /** An outline; otherwise the button is filled. */
  outlined?: boolean;
  disabled?: boolean;
  /**
   * Applied last, so it wins over the outlined and the disabled look; an `opacity` in it would
   * replace the dimming.
   */
  style?: StyleProp<ViewStyle>;
  onPress(): unknown;
}

/** The green button that sends a form or leads on. */
export function ActionButton({ text, outlined, disabled, style, onPress }: Props) {
  return (
    <Touch
      disabled={disabled}
      style={[styles.button, outlined && styles.outlined, disabled && styles.disabled, style]}
      onPress={onPress}
    >
      <Text numberOfLines={1} style={[styles.text, outlined && styles.outlinedText]}>
        {text}
      </Text>
    </Touch>
  );
}

/**
 * Both looks share the border of `button`, so switching to `outlined` changes colours but not the
 * size.
 */
const styles = StyleSheet.create({
  button: {
    height: 44,
    justifyContent: "center",
    alignItems: "center",
    paddingHorizontal: 15,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: colours.green,
    backgroundColor: colours.green,
  },
  outlined: { backgroundColor: "white" },
  disabled: { opacity: 0.5 },
  text: { fontSize: 16, color: "white" },
  outlinedText: { color: colours.green },
});

import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from "react-native";

interface Props extends Omit<PressableProps, "style"> {
  style?: StyleProp<ViewStyle>;
  /** The opacity while pressed. */
  dim?: number;
}

/**
 * Whatever can be pressed: it dims under the finger and tells a screen reader that it is a button. An icon without
 * a text needs an `accessibilityLabel` in the resident's words.
 */
export function Touch({ dim = 0.5, style, ...rest }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      {...rest}
      style={({ pressed }) => [style, pressed && { opacity: dim }]}
    />
  );
}

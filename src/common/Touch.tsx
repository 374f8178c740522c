import { useRef } from "react";
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from "react-native";
import { oneAtATime } from "./oneAtATime";

interface Props extends Omit<PressableProps, "style" | "onPress"> {
  style?: StyleProp<ViewStyle>;
  /** The opacity while pressed. */
  dim?: number;
  /** While the promise that it returns is open, further presses are dropped. */
  onPress?(event: GestureResponderEvent): unknown;
}

/**
 * Whatever can be pressed: it dims under the finger and tells a screen reader that it is a button. An icon without
 * a text needs an `accessibilityLabel` in the resident's words.
 */
export function Touch({ dim = 0.5, style, onPress, ...rest }: Props) {
  const press = useRef(oneAtATime((event: GestureResponderEvent, work: Props["onPress"]) => work?.(event)));
  return (
    <Pressable
      accessibilityRole="button"
      {...rest}
      onPress={event => press.current(event, onPress)}
      style={({ pressed }) => [style, pressed && { opacity: dim }]}
    />
  );
}

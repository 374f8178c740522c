import { useRef } from "react";
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from "react-native";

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
  const underWay = useRef(false);
  const press = (event: GestureResponderEvent): void => {
    if (underWay.current) return;
    const work = onPress?.(event);
    if (!(work instanceof Promise)) return;
    underWay.current = true;
    work.finally(() => {
      underWay.current = false;
    });
  };
  return (
    <Pressable
      accessibilityRole="button"
      {...rest}
      onPress={press}
      style={({ pressed }) => [style, pressed && { opacity: dim }]}
    />
  );
}

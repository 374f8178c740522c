import { useRef } from "react";
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from "react-native";
import { DOUBLE_TAP } from "./layers/Shield";
import { oneAtATime } from "./oneAtATime";

/** In points. Two quick taps of one finger lie closer together, two neighbouring keys farther apart. */
const FINGER = 20;

/** What was pressed last, and when and where a finger last pressed anything. */
let last = { thing: {}, time: 0, x: Number.NaN, y: Number.NaN };

/**
 * Whether a press is the second of two quick taps, and the first has put something else under the finger. A screen
 * reader's presses have no spot, or take too long for that.
 */
function isStray(thing: object, event?: GestureResponderEvent): boolean {
  const { pageX: x = Number.NaN, pageY: y = Number.NaN } = event?.nativeEvent ?? {};
  const time = Date.now();
  const isSameSpot = Math.hypot(x - last.x, y - last.y) < FINGER;
  const stray = thing !== last.thing && isSameSpot && time - last.time < DOUBLE_TAP;
  last = { thing: stray ? last.thing : thing, time, x, y };
  return stray;
}

interface Props extends Omit<PressableProps, "style" | "onPress"> {
  style?: StyleProp<ViewStyle>;
  /** The opacity while pressed. */
  dim?: number;
  /** While the promise that it returns is open, further presses are dropped. */
  onPress?(event: GestureResponderEvent): unknown;
}

/**
 * Whatever can be pressed: it dims under the finger and tells a screen reader that it is a button. An icon without
 * a text needs an `accessibilityLabel` in the resident's words. Where a press gives it another meaning, let a `key` tell:
 * the second of two quick taps then doesn't count.
 */
export function Touch({ dim = 0.5, style, onPress, ...rest }: Props) {
  const press = useRef(oneAtATime((event: GestureResponderEvent, work: Props["onPress"]) => work?.(event)));
  return (
    <Pressable
      accessibilityRole="button"
      {...rest}
      onPress={event => isStray(press, event) || press.current(event, onPress)}
      style={({ pressed }) => [style, pressed && { opacity: dim }]}
    />
  );
}

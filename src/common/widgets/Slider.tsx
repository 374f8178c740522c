import { useRef, useState } from "react";
import {
  type AccessibilityActionEvent,
  type GestureResponderEvent,
  View,
  type ViewStyle,
} from "react-native";
import { colours } from "../colours";
import { makeStyles } from "../perDevice";
import { THEME } from "../Theme";

interface Props {
  /**
   * From 0 to 1. Shown whenever no finger holds the slider, so an owner that refuses a new value keeps its own. While it
   * isn't known the thumb is missing.
   */
  value?: number;
  width: number;
  disabled?: boolean;
  /** What it sets, in the resident's words. */
  accessibilityLabel: string;
  onValueChange?(value: number): void;
  /** Told once, when the finger lifts. */
  onSlidingComplete?(value: number): void;
}

const THUMB = 24;
/** From the slider's edge to the middle of a thumb that stands at the end. */
const END = 16;
/** How far a screen reader moves it at once. */
const STEP = 0.1;

const within = (value: number): number => Math.max(0, Math.min(value, 1));

/** Sets a value by a drag or a tap. */
export function Slider(props: Props) {
  const { value, width, disabled = false, accessibilityLabel, onValueChange, onSlidingComplete } = props;
  const [held, setHeld] = useState<number>();
  /** Where on the page the finger would set 0. */
  const zero = useRef(0);
  const way = width - 2 * END;
  const isKnown = (held ?? value) !== undefined;
  const shown = within(held ?? value ?? 0);

  const follow = ({ nativeEvent }: GestureResponderEvent): number => {
    const reached = within((nativeEvent.pageX - zero.current) / way);
    setHeld(reached);
    if (reached !== shown) onValueChange?.(reached);
    return reached;
  };

  const hold = (event: GestureResponderEvent): boolean => {
    const { pageX, locationX } = event.nativeEvent;
    const besideThumb = locationX - END - shown * way;
    // Taken by its edge, the thumb doesn't jump under the finger.
    const grip = Math.abs(besideThumb) <= THUMB / 2 ? besideThumb : 0;
    zero.current = pageX - locationX + END + grip;
    follow(event);
    // No list scrolls meanwhile.
    return true;
  };

  const release = (event: GestureResponderEvent): void => {
    const reached = follow(event);
    setHeld(undefined);
    onSlidingComplete?.(reached);
  };

  const adjust = ({ nativeEvent }: AccessibilityActionEvent): void => {
    const reached = within(shown + (nativeEvent.actionName === "increment" ? STEP : -STEP));
    onValueChange?.(reached);
    onSlidingComplete?.(reached);
  };

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ disabled }}
      accessibilityValue={isKnown ? { min: 0, max: 100, now: Math.round(100 * shown) } : undefined}
      accessibilityActions={disabled ? [] : [{ name: "increment" }, { name: "decrement" }]}
      onAccessibilityAction={adjust}
      onStartShouldSetResponder={() => !disabled}
      onResponderTerminationRequest={() => false}
      onResponderGrant={hold}
      onResponderMove={follow}
      onResponderRelease={release}
      onResponderTerminate={() => setHeld(undefined)}
      style={[styles.touch, { width }, disabled && styles.disabled]}
    >
      <View style={styles.track} />
      <View style={[styles.track, styles.filled, { width: shown * way }]} />
      {isKnown && <View style={[styles.thumb, { transform: [{ translateX: shown * way }] }]} />}
    </View>
  );
}

const inside = { position: "absolute", pointerEvents: "none" } as const;

const styles = makeStyles(() => ({
  // A browser would scroll the page or mark texts with the finger that slides.
  touch: { height: 44, justifyContent: "center", touchAction: "none", userSelect: "none" } as ViewStyle,
  disabled: { opacity: 0.4, touchAction: "auto" } as ViewStyle,
  track: {
    ...inside,
    left: END,
    right: END,
    height: 4,
    borderRadius: 2,
    backgroundColor: colours.line,
  },
  filled: { backgroundColor: THEME.colorStyle.focusTextColor },
  thumb: {
    ...inside,
    left: END - THUMB / 2,
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: "white",
    boxShadow: "0 1px 4px rgba(0,0,0,0.3)",
  },
}));

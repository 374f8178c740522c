import type { ReactNode } from "react";
import {
  type AccessibilityRole,
  type AccessibilityState,
  type StyleProp,
  View,
  type ViewStyle,
} from "react-native";
import { Touch } from "../Touch";

interface Props {
  onPress?(): unknown;
  /** The opacity while pressed. */
  dim?: number;
  accessibilityRole?: AccessibilityRole;
  accessibilityLabel?: string;
  accessibilityState?: AccessibilityState;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A touch area where a press does something; otherwise a plain box, which leaves taps to what lies around it. */
export function OptionalTouch({ onPress, ...props }: Props) {
  if (onPress) return <Touch {...props} onPress={() => onPress()} />;
  return <View style={props.style}>{props.children}</View>;
}

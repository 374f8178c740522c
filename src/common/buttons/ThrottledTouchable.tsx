import { type ReactNode, useEffect, useRef } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Touch } from "../Touch";

/** How each kind of touch area shows a press. */
const kinds = {
  TouchableWithoutFeedback: { dim: 1 },
  TouchableOpacity: { dim: 0.5 },
  TouchableHighlight: { dim: 0.85 },
  TouchableNativeFeedback: { dim: 1, android_ripple: { borderless: false } },
};

interface Props {
  /** In seconds. */
  pressInterval?: number;
  disabled?: boolean;
  touchType?: keyof typeof kinds;
  touchStyle?: StyleProp<ViewStyle>;
  /** The box that holds the content. */
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  onPress?(): unknown;
  children?: ReactNode;
}

/** Passes a press on and drops those that follow within the interval. Without content it draws nothing. */
export function ThrottledTouchable(props: Props) {
  const { pressInterval = 0.5, touchType = "TouchableWithoutFeedback", onPress, children } = props;
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  const press = () => {
    if (pause.current) return undefined;
    if (pressInterval > 0) {
      pause.current = setTimeout(() => {
        pause.current = undefined;
      }, pressInterval * 1000);
    }
    return onPress?.();
  };
  if (!children) return null;
  return (
    <Touch
      {...kinds[touchType]}
      style={props.touchStyle}
      disabled={props.disabled}
      accessibilityLabel={props.accessibilityLabel}
      onPress={press}
    >
      <View style={props.style}>{children}</View>
    </Touch>
  );
}

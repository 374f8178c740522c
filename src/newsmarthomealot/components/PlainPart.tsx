import type { ReactNode } from "react";
import { Pressable, type StyleProp, type ViewStyle } from "react-native";

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A part of something that can be pressed where a tap does nothing, unless it meets a button inside. */
export const PlainPart = ({ style, children }: Props) => (
  <Pressable accessible={false} focusable={false} android_disableSound style={style} onPress={() => {}}>
    {children}
  </Pressable>
);

import { type ColorValue, type StyleProp, StyleSheet, Text, type ViewStyle } from "react-native";
import { THEME } from "../Theme";
import { Touch } from "../Touch";

interface Props {
  text: string;
  height?: number;
  /** A choice that is marked is green. */
  selected?: boolean;
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

/** A centred text to press. */
export function TextRow({
  text,
  height = 44,
  selected,
  color = selected ? THEME.colorStyle.focusTextColor : THEME.colorStyle.textColor,
  style,
  onPress,
}: Props) {
  return (
    <Touch style={[styles.row, { height }, style]} accessibilityState={{ selected }} onPress={onPress}>
      <Text numberOfLines={1} style={{ fontSize: THEME.fontSizeStyle.large, color }}>
        {text}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: "center", alignItems: "center", paddingHorizontal: 15 },
});

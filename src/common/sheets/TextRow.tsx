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

/** A centred text to press: one of several to choose from where `selected` is given. */
export function TextRow({
  text,
  height = 44,
  selected,
  color = selected ? THEME.colorStyle.focusTextColor : THEME.colorStyle.textColor,
  style,
  onPress,
}: Props) {
  return (
    <Touch
      style={[styles.row, { minHeight: height }, style]}
      accessibilityRole={selected === undefined ? "button" : "radio"}
      accessibilityState={{ checked: selected }}
      onPress={onPress}
    >
      <Text numberOfLines={2} style={[styles.text, { color }]}>
        {text}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: "center", alignItems: "center", paddingVertical: 4, paddingHorizontal: 15 },
  text: { fontSize: 16, textAlign: "center" },
});

import { StyleSheet, View } from "react-native";
import { THEME } from "../Theme";

interface Props {
  /** The insets. */
  start?: number;
  end?: number;
}

/** The hairline above or below a row. */
export function RowLine({ start, end }: Props) {
  const { space, colorStyle } = THEME;
  return (
    <View
      style={{
        // On a coarse screen half a point would be no line at all.
        height: Math.max(space.lineHeight, StyleSheet.hairlineWidth),
        marginLeft: start,
        marginRight: end,
        backgroundColor: colorStyle.lineColor,
      }}
    />
  );
}

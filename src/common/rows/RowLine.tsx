import { View } from "react-native";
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
        height: space.lineHeight,
        marginLeft: start,
        marginRight: end,
        backgroundColor: colorStyle.lineColor,
      }}
    />
  );
}

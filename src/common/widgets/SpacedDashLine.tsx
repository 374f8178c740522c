import { type StyleProp, View, type ViewStyle } from "react-native";

interface Props {
  /** The length to fill. */
  width: number;
  dashGap?: number;
  dashLength?: number;
  dashThickness?: number;
  dashColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** A dashed line whose dashes and gaps have a size of their own. */
export function SpacedDashLine({
  width,
  dashGap = 2,
  dashLength = 4,
  dashThickness = 2,
  dashColor = "black",
  style,
}: Props) {
  const dash = {
    width: dashLength,
    height: dashThickness,
    marginRight: dashGap,
    backgroundColor: dashColor,
  };
  return (
    <View style={[{ flexDirection: "row" }, style]}>
      {Array.from({ length: Math.ceil(width / (dashGap + dashLength)) }, (_, place) => (
        <View key={place} style={dash} />
      ))}
    </View>
  );
}

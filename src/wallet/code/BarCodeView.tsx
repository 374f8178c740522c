/*
 * Turns the widths from code128 into one SVG path, stretched to the size of the view; if there are
 * no widths, the view stays empty.
 */
import { View, type ViewProps } from "react-native";
import { Path, Svg } from "react-native-svg";
import { code128 } from "./code128";

interface Props extends ViewProps {
  code: string;
}

/** A text as a bar code that fills the view. */
export function BarCodeView({ code, ...view }: Props) {
  const widths = code128(code);
  let place = 0;
  let bars = "";
  widths.forEach((width, index) => {
    // Even places are bars, odd ones gaps. Widths 2, 1, 1 give a bar at 0 that is 2 wide and one
    // at 3 that is 1 wide; place ends at 4, the width of the viewBox.
    if (index % 2 === 0) bars += `M${place} 0h${width}v1h-${width}z`;
    place += width;
  });
  return (
    <View accessible accessibilityRole="image" accessibilityLabel="条形码" {...view}>
      {place > 0 && (
        <Svg width="100%" height="100%" viewBox={`0 0 ${place} 1`} preserveAspectRatio="none">
          <Path d={bars} fill="black" />
        </Svg>
      )}
    </View>
  );
}

import { StyleSheet } from "react-native";
import { Circle, Svg } from "react-native-svg";

interface Props {
  radius: number;
  lineWidth: number;
  /** Of the full circle, clockwise from the top. */
  percent: number;
}

/** A green arc on a grey ring, over the middle of its holder. */
export function ProgressRing({ radius, lineWidth, percent }: Props) {
  const size = 2 * radius + lineWidth;
  const length = 2 * Math.PI * radius;
  const line = { cx: size / 2, cy: size / 2, r: radius, fill: "none", strokeWidth: lineWidth };
  return (
    <Svg width={size} height={size} style={styles.ring}>
      <Circle {...line} stroke="#D8D8D8" />
      {percent > 0 && (
        <Circle
          {...line}
          stroke="#04DD69"
          strokeDasharray={[(length * percent) / 100, length]}
          rotation={-90}
          originX={size / 2}
          originY={size / 2}
        />
      )}
    </Svg>
  );
}

const styles = StyleSheet.create({ ring: { position: "absolute" } });

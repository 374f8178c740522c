/*
 * Draws the grid of a chart as one layer that fills its holder: SVG lines for the value steps,
 * then texts for both value axes and the time axis. Every position along an axis comes from
 * `plot`, which turns a part from 0 to 1 into a place, so curves that use the same plot lie true
 * to the grid.
 */
import { Text, View } from "react-native";
import { G, Line, Svg } from "react-native-svg";
import { colours } from "../colours";
import { makeStyles } from "../perDevice";
import type { ChartPlot } from "./ChartPlot";

interface Props {
  plot: ChartPlot;
  /** What the two value axes count, from the bottom up and evenly. */
  values: readonly (readonly [left: number, right: number])[];
  /** Along the time axis, evenly. */
  labels: readonly number[];
}

/** A chart's axes with what they count, and the lines behind its curves. */
export function ChartGrid({ plot, values, labels }: Props) {
  // The first pair lies on the time axis and the last at the top: five pairs give the parts 0,
  // 0.25, 0.5, 0.75 and 1. It takes at least two pairs, since one alone would divide 0 by 0.
  const heights = values.map((_, index) => plot.y(index / (values.length - 1)));
  // So many days don't fit side by side.
  const step = labels.length > 13 ? 3 : 1;
  return (
    <View aria-hidden style={styles.layer}>
      <Svg width={plot.width} height={plot.height}>
        <G stroke={colours.pressed} strokeWidth={1.5}>
          {heights.map((y, index) => (
            <Line
              key={index}
              x1={plot.left}
              x2={plot.right}
              y1={y}
              y2={y}
              strokeDasharray={index === 0 ? undefined : "10 4"}
            />
          ))}
        </G>
      </Svg>
      {values.map(([left, right], index) => (
        <View key={index} style={[styles.values, { top: heights[index] - 7 }]}>
          <Text style={styles.label}>{left}</Text>
          <Text style={styles.label}>{right}</Text>
        </View>
      ))}
      {labels.map(
        (label, index) =>
          index % step === 0 && (
            <Text
              key={index}
              style={[styles.label, styles.time, { left: plot.x(index / labels.length) - 15 }]}
            >
              {label}
            </Text>
          ),
      )}
    </View>
  );
}

/**
 * The offsets 7 and 15 above are half of this line height and this width, which centres each text
 * on its point; change them together.
 */
const styles = makeStyles(() => ({
  layer: { position: "absolute", left: 0, top: 0, right: 0, bottom: 0 },
  values: { position: "absolute", left: 0, right: 0, flexDirection: "row", justifyContent: "space-between" },
  label: { fontSize: 12, lineHeight: 14, color: colours.grey },
  time: { position: "absolute", bottom: 0, width: 30, textAlign: "center" },
}));

/*
 * Draws alarm counts as a smooth curve over five level lines, with the labels as separate texts
 * laid over the drawing. The outer component measures its width first and then chooses between the
 * curve and a notice for an empty list. All positions come from the constants and functions of
 * AlarmPlot, so lines, curve and labels agree only while they use the same origin, step and scale.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import { Line, Path, Svg } from "react-native-svg";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { smoothCurve } from "../../../common/smoothCurve";
import {
  type AlarmStatPoint,
  axisLabels,
  HEIGHT,
  ORIGIN_X,
  ORIGIN_Y,
  placesOf,
  STEP,
  type StatType,
  scaleOf,
} from "./AlarmPlot";

interface Props {
  datas: readonly AlarmStatPoint[];
  /** The period that the list covers. */
  statType: StatType;
}

/** How many alarms a home had over a day, a week or a month. */
export function AlarmStatChart({ datas, statType }: Props) {
  // Stays 0 until the first layout, and nothing is drawn before that, since every horizontal
  // position depends on the real width.
  const [width, setWidth] = useState(0);
  return (
    <View style={styles.chart} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 &&
        (datas.length > 0 ? <Chart datas={datas} statType={statType} width={width} /> : <Nothing />)}
    </View>
  );
}

function Chart({ datas, statType, width }: Props & { width: number }) {
  const labels = axisLabels(statType);
  // Each label gets an equal part of the room right of the origin. In a week at width 304 that is
  // 280 / 7 = 40, so the seventh label starts at 24 + 6 * 40 - 4 = 260, just left of its point at
  // 264.
  const spacing = (width - ORIGIN_X) / labels.length;
  return (
    <>
      <Svg width={width} height={HEIGHT}>
        {[0, 1, 2, 3, 4].map(line => (
          <Line
            key={line}
            x1={ORIGIN_X - 0.5}
            x2={width - 20}
            y1={ORIGIN_Y - STEP * line + 0.5}
            y2={ORIGIN_Y - STEP * line + 0.5}
            stroke={line === 0 ? colours.line : colours.pressed}
            strokeWidth={1}
          />
        ))}
        <Path
          d={smoothCurve(placesOf(datas, statType, width))}
          stroke="#1890FF"
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
      </Svg>
      {scaleOf(datas).map((value, line) => (
        <Text key={line} style={[styles.label, { left: 0, top: ORIGIN_Y - STEP * line - 6 }]}>
          {value}
        </Text>
      ))}
      {labels.map((label, place) => (
        <Text
          key={label}
          style={[
            styles.label,
            statType === 2 && styles.weekday,
            { left: ORIGIN_X + place * spacing - 4, top: HEIGHT - 12 },
          ]}
        >
          {label}
        </Text>
      ))}
    </>
  );
}

/**
 * Stands for a list that was loaded and is empty; a list that is still missing never gets as far
 * as this chart.
 */
const Nothing = () => (
  <View style={styles.nothing}>
    <Text style={styles.notice}>暂无数据</Text>
    <Text style={styles.notice}>请静置传感器一段时间</Text>
  </View>
);

const styles = makeStyles(() => ({
  chart: { height: HEIGHT, marginLeft: 10, marginTop: 10, marginBottom: 10 },
  label: { position: "absolute", fontSize: 12, lineHeight: 12, color: colours.grey },
  weekday: { fontSize: 10 },
  nothing: { flex: 1, justifyContent: "center", alignItems: "center", gap: 4 },
  notice: { fontSize: 15, color: colours.grey },
}));

import { Component, type ReactNode } from "react";
import { type LayoutChangeEvent, Text, View } from "react-native";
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
  datas?: readonly AlarmStatPoint[];
  /** The period that the list covers. */
  statType?: StatType;
  drawHLine?: boolean;
}

interface State {
  type: StatType;
  list: readonly AlarmStatPoint[];
  /** What the owner gave last. */
  given?: Props;
  width: number;
}

/** How many alarms a home had over a day, a week or a month. */
export class AlarmStatChart extends Component<Props, State> {
  override state: State = { type: 1, list: [], width: 0 };

  /** Labels and scale always belong to the list that is drawn. */
  static getDerivedStateFromProps(props: Props, { given, type }: State): Partial<State> | null {
    if (given && given.datas === props.datas && given.statType === props.statType) return null;
    return { given: props, type: props.statType ?? type, list: props.datas ?? [] };
  }

  setDataType(type: StatType, list?: readonly AlarmStatPoint[]): void {
    this.setState({ type, list: list ?? [] });
  }

  private readonly measure = ({ nativeEvent }: LayoutChangeEvent): void =>
    this.setState({ width: nativeEvent.layout.width });

  override render() {
    const { width, list } = this.state;
    return (
      <View style={styles.chart} onLayout={this.measure}>
        {width > 0 && (list.length > 0 ? this.renderChart() : renderNothing())}
      </View>
    );
  }

  private renderChart(): ReactNode {
    const { width, list, type } = this.state;
    const { drawHLine = true } = this.props;
    const labels = axisLabels(type);
    const spacing = (width - ORIGIN_X) / labels.length;
    return (
      <>
        <Svg width={width} height={HEIGHT}>
          {drawHLine &&
            [0, 1, 2, 3, 4].map(line => (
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
            d={smoothCurve(placesOf(list, type, width))}
            stroke="#1890FF"
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
            fill="none"
          />
        </Svg>
        {scaleOf(list).map((value, line) => (
          <Text key={line} style={[styles.label, { left: 0, top: ORIGIN_Y - STEP * line - 6 }]}>
            {value}
          </Text>
        ))}
        {labels.map((label, place) => (
          <Text
            key={label}
            style={[
              styles.label,
              type === 2 && styles.weekday,
              { left: ORIGIN_X + place * spacing - 4, top: HEIGHT - 12 },
            ]}
          >
            {label}
          </Text>
        ))}
      </>
    );
  }
}

const renderNothing = () => (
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

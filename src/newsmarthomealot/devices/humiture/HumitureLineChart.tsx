/*
 * Draws a sensor's temperature and humidity curves and turns a finger's position into the nearest
 * measured point. The first layout event creates the plot, and until then neither grid nor curves
 * appear. A touch notes where the chart's corner lies on the page, then `follow` finds the nearest
 * place, hands it to the marker and reports the point through `onRead`. The marker holds its place
 * in its own state, so a moving finger doesn't draw the curves again. `follow` and `removeMarker`
 * are public because the page calls them while a read-out covers the chart.
 */
import { Component, createRef } from "react";
import { type GestureResponderEvent, type LayoutChangeEvent, Text, View, type ViewStyle } from "react-native";
import { Circle, Path, Svg } from "react-native-svg";
import { ChartGrid } from "../../../common/chart/ChartGrid";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { ChartMarker } from "./ChartMarker";
import { type ChartType, curve, HumiturePlot, type Place, type Series, VALUES } from "./HumiturePlot";
import { dayOfMonth, type HumiturePoint } from "./HumiturePoint";

interface Props {
  datas: HumiturePoint[];
  type: ChartType;
  showTemperature: boolean;
  showHumidity: boolean;
  /** A finger reaches a point. Tells where on the page a read-out of 110 x 72 points to it. */
  onRead(point: HumiturePoint, left: number, top: number): void;
}

const HOURS = [0, 2, 4, 6, 8, 10, 12, 14, 16, 18, 20, 22, 24];
const COLORS: Record<Series, string> = { temperature: "rgb(49,195,124)", humidity: colours.yellow };
/** How far a finger covers the screen above its middle. */
const FINGER = 24;

/** A sensor's temperature and humidity over time, to be read with a finger. */
export class HumitureLineChart extends Component<Props, { plot?: HumiturePlot }> {
  override state: { plot?: HumiturePlot } = {};
  private readonly marker = createRef<ChartMarker>();
  /** Where on the page the chart's corner lies. */
  private corner = { x: 0, y: 0 };

  private readonly measure = ({ nativeEvent }: LayoutChangeEvent): void => {
    const { width, height } = nativeEvent.layout;
    this.setState({ plot: new HumiturePlot(width, height) });
  };

  /**
   * Missing points get no place, so neither the curves nor a finger can reach them, while `render`
   * still labels their days from `datas`. The list is empty until the first layout.
   */
  private places(): Place[] {
    const { plot } = this.state;
    const { datas, type } = this.props;
    return plot ? datas.filter(({ missing }) => !missing).map(point => plot.place(point, type)) : [];
  }

  private readonly touch = (event: GestureResponderEvent): void => {
    const { pageX, pageY, locationX, locationY } = event.nativeEvent;
    // A touch at 40, 500 on the page that lies at 24, 200 in the chart puts the corner at 16, 300.
    // `follow` relies on it because it also gets events from the read-out, whose `locationX`
    // doesn't count from the chart.
    this.corner = { x: pageX - locationX, y: pageY - locationY };
    this.follow(event);
  };

  /** Marks the point under a finger and tells of it. */
  readonly follow = ({ nativeEvent }: GestureResponderEvent): void => {
    const { corner } = this;
    const place = this.state.plot?.nearest(this.places(), nativeEvent.pageX - corner.x);
    // There is no place before the layout, or where none lies within a fourteenth of the chart's
    // width. Marker and read-out then stay as they were.
    if (!place) return;
    this.marker.current?.setState({ place });
    // The smallest y is the highest spot, so the read-out clears both points and the fingertip.
    // With points at 150 and 180 and a finger at 200 this is min(150, 180, 176) = 150. From a
    // corner at 300 the read-out begins at 300 + 150 - 78 = 372, and its 72 points end 6 above the
    // upper point. The 55 is half its width.
    const top = Math.min(place.temperature, place.humidity, nativeEvent.pageY - corner.y - FINGER);
    this.props.onRead(place.point, corner.x + place.x - 55, corner.y + top - 78);
  };

  removeMarker(): void {
    this.marker.current?.setState({ place: undefined });
  }

  override render() {
    const { datas, type, showTemperature, showHumidity } = this.props;
    const { plot } = this.state;
    // Today has a fixed scale of hours. Days get one label per entry, missing ones included, so
    // "2025-02-24" gives 24.
    const labels = type === 0 ? HOURS : datas.map(dayOfMonth);
    const shown: Series[] = [];
    if (showTemperature) shown.push("temperature");
    if (showHumidity) shown.push("humidity");
    // Worked out once for both curves. The message about no data depends on this list and not on
    // `shown`, so hiding both curves doesn't bring it up.
    const places = this.places();
    return (
      <View style={styles.chart} onLayout={this.measure}>
        {plot && (
          <>
            <ChartGrid plot={plot} values={VALUES} labels={labels} />
            <Svg width={plot.width} height={plot.height} style={styles.over}>
              {shown.map(series => (
                <Curve key={series} places={places} series={series} />
              ))}
            </Svg>
            <ChartMarker
              ref={this.marker}
              plot={plot}
              series={shown.map(series => [series, COLORS[series]])}
            />
          </>
        )}
        {plot && places.length === 0 && (
          <View style={[styles.over, styles.empty]}>
            <Text style={styles.emptyText}>暂无数据</Text>
            <Text style={styles.emptyText}>请静置传感器一段时间</Text>
          </View>
        )}
        <View
          accessible
          accessibilityLabel="温湿度曲线"
          onStartShouldSetResponder={() => true}
          onResponderTerminationRequest={() => false}
          onResponderGrant={this.touch}
          onResponderMove={this.follow}
          style={[styles.over, styles.touch]}
        />
      </View>
    );
  }
}

/** One series over time. A single reading makes no line, so it is a dot. */
function Curve({ places, series }: { places: Place[]; series: Series }) {
  const color = COLORS[series];
  if (places.length === 1) return <Circle cx={places[0].x} cy={places[0][series]} r={4} fill={color} />;
  return (
    <Path
      d={curve(places, series)}
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  );
}

const styles = makeStyles(() => ({
  chart: { flex: 1 },
  over: { position: "absolute", left: 0, top: 0, right: 0, bottom: 0 },
  // A browser would scroll the page or mark texts with the finger that reads the chart.
  touch: { touchAction: "none", userSelect: "none" } as ViewStyle,
  empty: { justifyContent: "center", alignItems: "center", gap: 4 },
  emptyText: { fontSize: 15, color: colours.grey, backgroundColor: "white" },
}));

/*
 * Draws a sensor's temperature and humidity as two curves over one time axis. The first usable
 * layout creates the plot, and until then nothing is drawn for existing records. After that, each
 * render sorts both lists, picks today's hours or the records' own span as the axis, and turns the
 * records into places for the curves, which lie over the grid.
 */
import { PureComponent } from "react";
import { type LayoutChangeEvent, Text, View } from "react-native";
import { Svg } from "react-native-svg";
import { ChartGrid } from "../../../../common/chart/ChartGrid";
import { ChartPlot } from "../../../../common/chart/ChartPlot";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { type CurveColours, HumitureCurve } from "./HumitureCurve";
import type { HumitureRecord } from "./HumitureRecord";
import { firstAndLast, hoursOfDay, inOrder, recordPlaces, timesBetween } from "./recordPlaces";

interface Props {
  tempdatas?: readonly HumitureRecord[];
  humiditydatas?: readonly HumitureRecord[];
  /** 0 draws today's hours, anything else the days of the records. */
  isDay?: number | string;
  /** Openers pass it; both kinds of sensors have the same chart. */
  deviceType?: number | string;
}

/** Degrees and percents, from the bottom up. */
const VALUES = [-10, 0, 10, 20, 30, 40].map((degrees, index) => [degrees, index * 20] as const);
/**
 * Both ranges fill the same height, so 10 degrees match 20 percent: 20 degrees and 60 percent
 * share a grid line, as the pairs in VALUES say.
 */
const DEGREES = [-10, 40] as const;
const PERCENTS = [0, 100] as const;
/**
 * Used as labels for today only; a chart of days shows its first and last date instead.
 */
const HOURS = [0, 2, 4, 6, 8, 10, 12, 14, 16, 18, 20, 22];

const YELLOW: CurveColours = {
  line: colours.yellow,
  area: ["rgb(254,239,198)", "rgb(254,242,209)", "rgb(255,250,236)"],
};
const GREEN: CurveColours = {
  line: "rgb(49,195,124)",
  area: ["rgb(195,237,216)", "rgb(207,240,225)", "rgb(235,248,242)"],
};

/** A sensor's temperature and humidity over time. */
export class FeebiHumitureChartView extends PureComponent<Props, { plot?: ChartPlot }> {
  override state: { plot?: ChartPlot } = {};

  /** The chart keeps its first size. */
  private readonly measure = ({ nativeEvent }: LayoutChangeEvent): void => {
    // A layout without height is passed over, since the plot is made only once and would keep that
    // size for good.
    const { width, height } = nativeEvent.layout;
    if (!this.state.plot && height >= 1) this.setState({ plot: new ChartPlot(width, height, 24) });
  };

  override render() {
    // Only when both lists are missing does the text for no data appear. An empty array counts as
    // present and gives the grid without a curve.
    const { tempdatas, humiditydatas } = this.props;
    const { plot } = this.state;
    return (
      <View accessible accessibilityLabel="温湿度曲线" style={styles.chart} onLayout={this.measure}>
        {tempdatas || humiditydatas ? (
          plot && this.renderChart(plot)
        ) : (
          <Text style={styles.empty}>暂无数据</Text>
        )}
      </View>
    );
  }

  private renderChart(plot: ChartPlot) {
    const { isDay } = this.props;
    const temperatures = inOrder(this.props.tempdatas);
    const humidities = inOrder(this.props.humiditydatas);
    // Openers may pass 0 or "0". When isDay is left out, Number gives NaN and the chart shows
    // days.
    const isToday = Number(isDay) === 0;
    // The span is taken from both lists together, so values measured at the same time stand at the
    // same place across. The first ten characters of its ends become the labels below.
    const [first, last] = firstAndLast(temperatures, humidities);
    const timeAxis = isToday ? hoursOfDay : timesBetween(first, last);
    return (
      <>
        <ChartGrid plot={plot} values={VALUES} labels={isToday ? HOURS : []} />
        <Svg width={plot.width} height={plot.height} style={styles.over}>
          <HumitureCurve
            name="temperature"
            places={recordPlaces(temperatures, plot, timeAxis, DEGREES)}
            bottom={plot.bottom}
            colours={YELLOW}
          />
          <HumitureCurve
            name="humidity"
            places={recordPlaces(humidities, plot, timeAxis, PERCENTS)}
            bottom={plot.bottom}
            colours={GREEN}
          />
        </Svg>
        {!isToday && temperatures.length > 0 && (
          <View style={styles.days}>
            <Text style={styles.day}>{first.slice(0, 10)}</Text>
            <Text style={styles.day}>{last.slice(0, 10)}</Text>
          </View>
        )}
      </>
    );
  }
}

/**
 * The drawing is laid over the grid from the same corner and with the plot's own size; shifting
 * either one would make the curves disagree with the grid lines.
 */
const styles = makeStyles(() => ({
  chart: { flex: 1, marginTop: 10, marginLeft: 20, marginRight: 15, marginBottom: 24 },
  over: { position: "absolute", left: 0, top: 0 },
  days: {
    position: "absolute",
    left: 24,
    right: 24,
    bottom: 0,
    flexDirection: "row",
    justifyContent: "space-between",
  },
  day: { fontSize: 12, lineHeight: 14, color: colours.grey },
  empty: { margin: "auto", fontSize: 18, color: "black" },
}));

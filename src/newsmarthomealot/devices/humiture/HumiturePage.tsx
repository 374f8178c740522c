/*
 * Shows what a sensor measures now above a chart of today, seven or thirty days. The present
 * values and each range have a loader of their own, so choosing a range just changes which loader
 * the chart reads from. The server's points are converted to the chart's units inside the loader.
 * A touched point goes from the chart through the page to the read-out, and a finger that slides
 * on the read-out is passed back to the chart through a ref. When the page is seen again, the
 * loaders look again.
 */
import { createRef, type ReactNode } from "react";
import { Image, type ImageSourcePropType, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Loaded } from "../../../common/Loaded";
import { makeStyles } from "../../../common/perDevice";
import { type Answer, NO_REPLY, post } from "../../../common/Requests";
import { listed } from "../../../common/replies";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { ActionSheet } from "../../../common/sheets/ActionSheet";
import { Touch } from "../../../common/Touch";
import { LoadedView } from "../../../common/views/LoadedView";
import { RetryLine } from "../../../common/views/RetryLine";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { NamedPanelPage } from "../../../smartHome/panel/NamedPanelPage";
import { deviceState } from "../../base/devices/deviceState";
import unfold from "../../images/arrowDown.png";
import humidityIcon from "../../images/humitureHumidity.png";
import temperatureIcon from "../../images/humitureTemp.png";
import { HumitureLineChart } from "./HumitureLineChart";
import type { ChartType } from "./HumiturePlot";
import { daysInChart, type HumiturePoint, hoursInChart } from "./HumiturePoint";
import { HumitureReadout } from "./HumitureReadout";

interface State {
  showDataType: ChartType;
  showTemperature: boolean;
  showHumidity: boolean;
}

const { DEVICE_URL } = ServiceUrlTable;

/**
 * These tint the present values and the legend. The curves take their colours from `COLORS` in the
 * chart, so a colour changed here must be changed there too, or legend and curve no longer match.
 */
const GREEN = colours.green;
const YELLOW = colours.yellow;
/**
 * Shared by the chart and the axis captions above it, so that the captions end flush with the
 * chart's edges.
 */
const SIDE = 16;

/**
 * `name` labels the button and `choice` the entry in the sheet. The sheet answers with an index
 * into this list, so its entries must keep this order.
 */
const ranges: { type: ChartType; name: string; choice: string }[] = [
  { type: 0, name: "今天", choice: "今天" },
  { type: 7, name: "七天", choice: "最近七天" },
  { type: 30, name: "30天", choice: "最近30天" },
];

/** What a temperature and humidity sensor measures now, and what it measured before. */
export class HumiturePage extends NamedPanelPage<State> {
  override state: State = { showDataType: 0, showTemperature: true, showHumidity: true };
  /**
   * No data is turned into a failure, which brings up the retry line. The values stay in
   * hundredths until `Value` divides them.
   */
  private readonly values = new Loaded(async () => {
    const data = await deviceState(this.device);
    return data ? { ok: true, reply: {}, data } : { ok: false, desc: NO_REPLY };
  });
  /**
   * The keys are the chart types, so `history[showDataType]` is the loader on show. An answer for
   * a range that isn't shown is kept there until the range is chosen.
   */
  private readonly history = { 0: this.historyOf(0), 7: this.historyOf(7), 30: this.historyOf(30) };
  /**
   * The chart is rendered from loaded points, so this ref can be null and is used with `?.`.
   */
  private readonly chart = createRef<HumitureLineChart>();
  private readonly readout = createRef<HumitureReadout>();
  private readonly sheet = createRef<ActionSheet>();

  /** After a night the hours shown would still be yesterday's. */
  protected override begin(): void {
    whenSeenAgain(this.life, this.props.navigation, () => {
      this.values.lookAgain();
      // Ranges that aren't shown are included, since their points too end where the last answer
      // ended.
      for (const { type } of ranges) this.history[type].lookAgain();
    });
  }

  /**
   * Builds the loader of one range. Its request goes out with `type` 1 for today, because the
   * chart's own 0 isn't a range that the server is asked for. A refusal is told if its range is on
   * show when the refusal arrives, not when the request was sent.
   */
  private historyOf(type: ChartType): Loaded<HumiturePoint[]> {
    const ask = async (): Promise<Answer<HumiturePoint[]>> => {
      // One day means today's hours.
      const body = { deviceId: this.device.deviceId, type: type || 1 };
      const answer = await listed(post<HumiturePoint[]>(DEVICE_URL.acquireDevicePropertyRecord, body));
      // A refusal has no points to convert, so it is handed on as it is.
      if (!answer.ok) return answer;
      // Hours keep their time: "2025-05-20 08" becomes "2025-05-20 08:00:00". Days are spread
      // evenly over 24 hours instead: the fourth of seven has index 3 and gets 3/7 of a day,
      // "10:17:08".
      return { ...answer, data: type === 0 ? hoursInChart(answer.data) : daysInChart(answer.data, type) };
    };
    // Once is enough where none of them can be had.
    return new Loaded(ask, refused => type === this.state.showDataType && this.tell(refused));
  }

  /** The open read-out keeps the back key; a tap closes it. */
  override onBackAndroid(): boolean {
    // While the read-out is open the key counts as handled and nothing closes. Otherwise the base
    // class decides.
    return this.readout.current?.isOpen || super.onBackAndroid();
  }

  /**
   * The read-out comes after the whole page, so it lies on top of it and can be placed in page
   * coordinates. Once open it takes the touches, so it hands slides to the chart's `follow`, which
   * answers through `onRead` with the next point. Closing it must also remove the marker, which
   * belongs to the chart.
   */
  protected override renderPage(): ReactNode {
    return (
      <>
        {super.renderPage()}
        <HumitureReadout
          ref={this.readout}
          onSlide={event => this.chart.current?.follow(event)}
          onClose={() => this.chart.current?.removeMarker()}
        />
      </>
    );
  }

  override renderView(): ReactNode {
    // The legend changes the two flags without touching the loaders, so a curve comes and goes
    // without a new request.
    const { showDataType, showTemperature, showHumidity } = this.state;
    // Before the first answer both are undefined. `Number` makes that NaN, which `Value` shows as
    // "--".
    const { temperature, humidity } = this.values.data ?? {};
    return (
      <View style={styles.page}>
        <View style={styles.row}>
          <Value name="温度" icon={temperatureIcon} value={Number(temperature)} unit="℃" color={GREEN} />
          <Value name="湿度" icon={humidityIcon} value={Number(humidity)} unit="%" color={YELLOW} />
        </View>
        {this.values.hasFailed && <RetryLine text="当前温湿度加载失败" onRetry={this.values.load} />}
        <View style={[styles.row, styles.heading]}>
          <Text style={styles.title}>详细历史</Text>
          <Touch style={styles.range} onPress={() => this.sheet.current?.show()}>
            <Text style={styles.rangeName}>{ranges.find(({ type }) => type === showDataType)?.name}</Text>
            <Image source={unfold} />
          </Touch>
        </View>
        <View style={[styles.row, styles.axes]}>
          <Text style={styles.small}>温度 (℃)</Text>
          <Text style={styles.small}>湿度 (％)</Text>
        </View>
        <View style={styles.chart}>
          <LoadedView of={this.history[showDataType]}>
            {points => (
              <HumitureLineChart
                ref={this.chart}
                datas={points}
                type={showDataType}
                showTemperature={showTemperature}
                showHumidity={showHumidity}
                onRead={(point, left, top) =>
                  this.readout.current?.show({ point, left, top, type: showDataType })
                }
              />
            )}
          </LoadedView>
        </View>
        <View style={styles.foot}>
          <Text style={styles.small}>{showDataType === 0 ? "(小时)" : "(天)"}</Text>
          <View style={styles.legend}>
            <Legend
              name="温度"
              color={GREEN}
              on={showTemperature}
              onPress={() => this.setState({ showTemperature: !showTemperature })}
            />
            <Legend
              name="湿度"
              color={YELLOW}
              on={showHumidity}
              onPress={() => this.setState({ showHumidity: !showHumidity })}
            />
          </View>
        </View>
        <ActionSheet
          ref={this.sheet}
          items={ranges.map(({ choice }) => choice)}
          action={index => this.setState({ showDataType: ranges[index].type })}
        />
      </View>
    );
  }
}

interface ValueProps {
  name: string;
  icon: ImageSourcePropType;
  /** In hundredths. A sensor that hasn't measured yet tells 0. */
  value: number;
  unit: string;
  color: string;
}

/**
 * Hundredths become one decimal: 2346 gives 23.5 and -300 gives -3.0. Both 0 and NaN are falsy and
 * give "--".
 */
const Value = ({ name, icon, value, unit, color }: ValueProps) => (
  <View style={styles.value}>
    <Text style={styles.title}>{name}</Text>
    <View style={styles.reading}>
      <Image source={icon} style={styles.icon} />
      <Text style={[styles.number, { color }]}>
        {value ? (value / 100).toFixed(1) : "--"}
        <Text style={styles.unit}>{unit}</Text>
      </Text>
    </View>
  </View>
);

/**
 * `on` comes from the page's state and the entry keeps none of its own. When off it is faded but
 * can still be pressed, which is the way to bring its curve back.
 */
interface LegendProps {
  name: string;
  color: string;
  on: boolean;
  onPress(): void;
}

/** Shows and hides its curve. */
const Legend = ({ name, color, on, onPress }: LegendProps) => (
  <Touch
    accessibilityRole="switch"
    accessibilityLabel={`${name}曲线`}
    accessibilityState={{ checked: on }}
    hitSlop={10}
    style={[styles.legendItem, !on && styles.hidden]}
    onPress={onPress}
  >
    <View style={[styles.swatch, { backgroundColor: color }]} />
    <Text style={styles.small}>{name}</Text>
  </Touch>
);

const styles = makeStyles(() => {
  // `as const` keeps the literal types. Widened to plain strings, the values wouldn't be accepted
  // for `flexDirection` and `alignItems` where the row is spread into other styles.
  const row = { flexDirection: "row", alignItems: "center" } as const;
  return {
    page: { flex: 1, backgroundColor: "white", paddingBottom: ScreenUtil.getTabbarSafeHeight() },
    row,
    value: { flex: 1, alignItems: "center", paddingVertical: 15 },
    title: { fontSize: 16, color: colours.ink },
    reading: { ...row, gap: 5, marginTop: 10 },
    icon: { width: 50, height: 50 },
    number: { fontSize: 35 },
    unit: { fontSize: 18 },
    heading: { height: 44, paddingLeft: SIDE, justifyContent: "space-between" },
    range: { ...row, height: 44, gap: 5, paddingHorizontal: SIDE },
    rangeName: { fontSize: 14, color: colours.greyDeep },
    axes: { justifyContent: "space-between", marginHorizontal: SIDE },
    small: { fontSize: 12, color: colours.grey },
    chart: { flex: 1, marginHorizontal: SIDE, marginTop: 10, marginBottom: 16 },
    foot: { height: 28, alignItems: "center" },
    legend: { ...row, position: "absolute", top: 0, right: 13, gap: 27 },
    legendItem: { ...row, gap: 5 },
    hidden: { opacity: 0.4 },
    swatch: { width: 10, height: 10 },
  };
});

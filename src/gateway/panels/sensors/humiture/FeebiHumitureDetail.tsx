/*
 * Shows one sensor's current temperature and humidity, and below them the curves of its history
 * for a range that the resident picks. The readings, the range and the two series live in the
 * store; the page's own state is just whether the list of ranges is open. A pick goes from the
 * list through `choose` to the store, whose getters then feed the chart, the spinner and the retry
 * text. The store takes the device and the gateway's credentials once, when the page is built.
 */
import type { ReactNode } from "react";
import { ActivityIndicator, Image, type ImageSourcePropType, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import { whenSeenAgain } from "../../../../common/whenSeenAgain";
import type { FeebiHouseVm } from "../../../base/house/FeebiHouseVm";
import type { FeebiDevice } from "../../../base/records";
import { BAR_HEIGHT, DropDownList } from "../DropDownList";
import { FeebiHumitureChartView } from "./FeebiHumitureChartView";
import { FeebiHumitureVm, RANGES } from "./FeebiHumitureVm";
import calendar from "./images/calendar.png";
import humidityIcon from "./images/humidity.png";
import temperatureIcon from "./images/temperature.png";

interface HumitureParams extends Params {
  device: FeebiDevice;
  houseVm: FeebiHouseVm;
}

/** What a temperature and humidity sensor of the gateway measures now, and what it measured before. */
export class FeebiHumitureDetail extends CommunityBasePage<HumitureParams, { isShow: boolean }> {
  override state = { isShow: false };
  override titleLabel = { title: "温湿度传感器" };
  /**
   * `styles` is declared further down, which works because this runs when a page is created, after
   * the whole module has been evaluated. A static field would run too early.
   */
  protected override pageStyle = styles.page;
  /**
   * Needs `params` and `life`, which the base class must have set by the end of its own
   * constructor, as field initialisers run right after it.
   */
  private readonly store = new FeebiHumitureVm(
    this.params.device,
    {
      gatewayName: this.params.houseVm.houseBean.username,
      gatewayPwd: this.params.houseVm.houseBean.pwd,
    },
    this.life.whileOpen(() => this.showToast("请求失败")),
  );

  override componentDidMount(): void {
    super.componentDidMount();
    // After a night "today" is another day.
    const ask = () => this.afterOpening(this.store.lookAgain);
    // Both `lookAgain` here and the retry handler below are passed without their object, so the
    // store has to keep its methods bound.
    whenSeenAgain(this.life, this.props.navigation, ask);
  }

  private readonly choose = (range: number): void => {
    this.setState({ isShow: false });
    this.store.choose(range);
  };

  /** An open choice keeps the back key. */
  override onBackAndroid(): boolean {
    // While the list is open `||` stops before the base class and the press counts as handled.
    // `isShow` isn't changed here, so this method neither leaves the page nor closes the list.
    return this.state.isShow || super.onBackAndroid();
  }

  override renderView(): ReactNode {
    const { isShow } = this.state;
    // `range` is a place in RANGES, and the chart gets it as `isDay`: there 0 stands for today and
    // 1 for the month. The spinner goes before the retry text, so with one series failed and the
    // other still under way the resident sees the spinner.
    const { chooseTimeTypePosition: range, isLoading, hasFailed } = this.store;
    return (
      <>
        <View style={styles.bar}>
          <Text style={styles.text}>状态记录</Text>
          <Touch
            accessibilityLabel="选择时间"
            accessibilityValue={{ text: RANGES[range] }}
            accessibilityState={{ expanded: isShow }}
            style={styles.range}
            onPress={() => this.setState({ isShow: !isShow })}
          >
            <Image source={calendar} />
          </Touch>
        </View>
        <Text style={styles.title}>当前温湿度</Text>
        <View style={styles.values}>
          <Value
            icon={temperatureIcon}
            value={this.store.currTemperatureValue}
            unit="℃"
            color={colours.yellow}
          />
          <View style={styles.divider} />
          <Value icon={humidityIcon} value={this.store.currHumidityValue} unit="%" color={colours.green} />
        </View>
        <Text style={styles.title}>详细数据</Text>
        <View style={styles.axes}>
          <Text style={styles.small}>温度（°C／h）</Text>
          {isLoading && (
            <ActivityIndicator accessibilityLabel="加载中" color={colours.green} style={styles.loading} />
          )}
          {!isLoading && hasFailed && (
            <Touch hitSlop={12} onPress={this.store.getHistoryRecordsFromServer}>
              <Text style={[styles.small, styles.retry]}>加载失败，点击重试</Text>
            </Touch>
          )}
          <Text style={styles.small}>湿度（％／h）</Text>
        </View>
        <FeebiHumitureChartView
          tempdatas={this.store.temperatureRecords}
          humiditydatas={this.store.humidityRecords}
          isDay={range}
          deviceType={this.params.device.deviceType}
        />
        {isShow && (
          <DropDownList
            rows={RANGES}
            chosen={range}
            onChoose={this.choose}
            onClose={() => this.setState({ isShow: false })}
          />
        )}
      </>
    );
  }
}

interface ValueProps {
  icon: ImageSourcePropType;
  value: number;
  unit: string;
  color: string;
}

/**
 * The unit is nested in the number's text, so it takes over the colour and sets just a size of its
 * own.
 */
const Value = ({ icon, value, unit, color }: ValueProps) => (
  <View style={styles.value}>
    <Image source={icon} />
    <Text style={[styles.number, { color }]}>
      {value}
      <Text style={styles.unit}>{unit}</Text>
    </Text>
  </View>
);

const styles = makeStyles(() => {
  // `as const` keeps "row" and "center" as literal types; widened to `string` they wouldn't fit
  // the style types.
  const row = { flexDirection: "row", alignItems: "center" } as const;
  return {
    page: { flex: 1, backgroundColor: "white" },
    bar: {
      ...row,
      height: BAR_HEIGHT,
      justifyContent: "space-between",
      paddingLeft: 15,
      backgroundColor: colours.ground,
    },
    text: { fontSize: 14, color: colours.greyDeep },
    range: { height: BAR_HEIGHT, justifyContent: "center", paddingHorizontal: 15 },
    title: { marginTop: 15, marginHorizontal: 15, fontSize: 16, color: colours.ink },
    values: { ...row, paddingVertical: 15 },
    value: { ...row, flex: 1, justifyContent: "center", gap: 8 },
    divider: { width: 1, height: 40, backgroundColor: colours.lineSoft },
    number: { fontSize: 34 },
    unit: { fontSize: 18 },
    axes: { ...row, justifyContent: "space-between", marginTop: 10, marginLeft: 20, marginRight: 15 },
    small: { fontSize: 12, color: colours.grey },
    loading: { height: 14 },
    retry: { color: colours.green },
  };
});

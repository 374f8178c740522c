/*
 * Shows one point's time and values in a bubble on a layer that covers the page. The page opens it
 * with `show`, and from then on the layer gets the touches instead of the chart. Each touch runs
 * through `begin`, `slide` and `end`: a slide is passed on so that the chart can pick another
 * point, and a tap closes the bubble and tells the owner through `onClose`.
 */
import { Component } from "react";
import { type GestureResponderEvent, Image, Text, View, type ViewStyle } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { device } from "../../../phone/device";
import bubble from "../../images/chartBubble.png";
import type { ChartType } from "./HumiturePlot";
import { type HumiturePoint, PERCENT_PER_DEGREE } from "./HumiturePoint";

/**
 * `left` and `top` count from the page's corner. `type` decides how much of the point's time is
 * shown.
 */
interface Readout {
  point: HumiturePoint;
  left: number;
  top: number;
  type: ChartType;
}

interface Props {
  /** A finger slides over the open read-out. */
  onSlide(event: GestureResponderEvent): void;
  onClose(): void;
}

/**
 * The chart subtracts 55, half of this, to centre the bubble over a point, so the two must change
 * together.
 */
const WIDTH = 110;
/** A finger that has moved less than this has tapped. */
const STILL = 8;

/** The values at a point of the chart. The read-out covers the page, and a tap anywhere closes it. */
export class HumitureReadout extends Component<Props, { readout?: Readout }> {
  override state: { readout?: Readout } = {};
  /**
   * Neither this nor `slides` is state, because they steer the gesture and change nothing that is
   * drawn.
   */
  private beganAt = 0;
  private slides = false;

  get isOpen(): boolean {
    return this.state.readout !== undefined;
  }

  show(readout: Readout): void {
    this.setState({ readout });
  }

  private readonly begin = ({ nativeEvent }: GestureResponderEvent): void => {
    this.beganAt = nativeEvent.pageX;
    this.slides = false;
  };

  private readonly slide = (event: GestureResponderEvent): void => {
    // Once true it stays true for the rest of the touch. From 40, a move to 45 is still a tap and
    // 49 starts a slide, and going back to 41 doesn't turn it into a tap again.
    this.slides ||= Math.abs(event.nativeEvent.pageX - this.beganAt) > STILL;
    if (this.slides) this.props.onSlide(event);
  };

  private readonly end = (): void => {
    if (this.slides) return;
    this.setState({ readout: undefined });
    this.props.onClose();
  };

  override render() {
    const { readout } = this.state;
    // Without a layer the touches reach the chart below.
    if (!readout) return null;
    // An hour's "2025-05-20 09:00:00" loses its seconds, a day's "2025-05-20 10:17:08" its whole
    // time, which merely places the day on the axis. Humidity is kept on the scale of the degrees
    // and is multiplied back to percent.
    const { point, top, type } = readout;
    // Keeps the bubble within the screen's width. On a screen of 360 the range is 0 to 250, so -15
    // becomes 0 and 310 becomes 250.
    const left = Math.max(0, Math.min(readout.left, device().width - WIDTH));
    return (
      <View
        accessible
        accessibilityRole="button"
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={this.begin}
        onResponderMove={this.slide}
        onResponderRelease={this.end}
        style={styles.page}
      >
        <View style={[styles.bubble, { left, top }]}>
          <Image source={bubble} resizeMode="stretch" style={styles.picture} />
          <Text style={styles.time}>{point.groupTime.slice(0, type === 0 ? -3 : -9)}</Text>
          <Text style={styles.value}>{`温度：${point.temperature.toFixed(1)} ℃`}</Text>
          <Text style={styles.value}>{`湿度：${(point.humidity * PERCENT_PER_DEGREE).toFixed(1)} %`}</Text>
        </View>
      </View>
    );
  }
}

const styles = makeStyles(() => ({
  page: {
    position: "absolute",
    left: 0,
    top: 0,
    right: 0,
    bottom: 0,
    touchAction: "none",
    userSelect: "none",
  } as ViewStyle,
  bubble: { position: "absolute", width: WIDTH, height: 72, paddingTop: 6, paddingLeft: 10 },
  picture: { position: "absolute", left: 0, top: 0, width: WIDTH, height: 72 },
  time: { fontSize: 10, lineHeight: 14, color: colours.grey },
  value: { fontSize: 12, lineHeight: 17, color: colours.ink },
}));

import { Component } from "react";
import {
  type AccessibilityActionEvent,
  type GestureResponderEvent,
  Image,
  View,
  type ViewStyle,
} from "react-native";
import { makeStyles } from "../../common/perDevice";
import wheelLit from "../../newsmarthomealot/images/lampWheel.png";
import wheelUnlit from "../../newsmarthomealot/images/lampWheelOff.png";

/** In the wheel's own coordinates, from its top left corner. */
export interface Point {
  x: number;
  y: number;
}

export interface Thumb extends Point {
  color: string;
}

interface Props {
  /** The wheel's diameter. */
  size: number;
  /** An unlit wheel is grey and takes no touch. */
  lit: boolean;
  /** Stands on the wheel while no finger does. */
  thumb: Thumb | null;
  /** The finger has lifted; this was its last point in the ring. */
  onPick(point: Point): Promise<void>;
}

/** The ring of colours, as parts of the diameter. The picture and the host's wheel have the same. */
const INNER = 0.24;
const OUTER = 0.455;
const THUMB = 20;
/** How far round the ring a screen reader goes at once. */
const STEP = 1 / 12;

/** A ring of colours. The thumb follows the finger, and the colour under it is picked when the finger lifts. */
export class ColorWheel extends Component<Props, { finger?: Point }> {
  override state: { finger?: Point } = {};
  /** Where on the page the wheel's corner lies. */
  private corner: Point = { x: 0, y: 0 };
  /** Where the finger was last in the ring. */
  private reached?: Point;

  private hasColor({ x, y }: Point): boolean {
    const { size } = this.props;
    const distance = Math.hypot(x - size / 2, y - size / 2) / size;
    return distance >= INNER && distance <= OUTER;
  }

  private readonly takesTouch = ({ nativeEvent }: GestureResponderEvent): boolean =>
    this.props.lit && this.hasColor({ x: nativeEvent.locationX, y: nativeEvent.locationY });

  private readonly hold = (event: GestureResponderEvent): boolean => {
    const { pageX, pageY, locationX, locationY } = event.nativeEvent;
    this.corner = { x: pageX - locationX, y: pageY - locationY };
    this.reached = undefined;
    this.follow(event);
    // The page doesn't scroll meanwhile.
    return true;
  };

  private readonly follow = ({ nativeEvent }: GestureResponderEvent): void => {
    const finger = { x: nativeEvent.pageX - this.corner.x, y: nativeEvent.pageY - this.corner.y };
    if (!this.hasColor(finger)) return;
    this.reached = finger;
    this.setState({ finger });
  };

  private readonly release = async (event: GestureResponderEvent): Promise<void> => {
    this.follow(event);
    const { reached } = this;
    if (reached) await this.props.onPick(reached);
    // By now the finger may be back on the wheel.
    if (this.reached === reached) this.setState({ finger: undefined });
  };

  /** Where the thumb is: how far round the ring, from 0 to 1, and how far from the middle. */
  private get place(): { turn: number; radius: number } {
    const { size, thumb } = this.props;
    if (!thumb) return { turn: 0, radius: ((INNER + OUTER) / 2) * size };
    const [x, y] = [thumb.x - size / 2, thumb.y - size / 2];
    return { turn: (Math.atan2(y, x) / (2 * Math.PI) + 1) % 1, radius: Math.hypot(x, y) };
  }

  private readonly adjust = ({ nativeEvent }: AccessibilityActionEvent): void => {
    const { size, onPick } = this.props;
    const { turn, radius } = this.place;
    const angle = 2 * Math.PI * (turn + (nativeEvent.actionName === "increment" ? STEP : -STEP));
    onPick({ x: size / 2 + radius * Math.cos(angle), y: size / 2 + radius * Math.sin(angle) });
  };

  override render() {
    const { size, lit } = this.props;
    const { finger } = this.state;
    const thumb = finger ? { ...finger, color: "rgba(0,0,0,0.2)" } : this.props.thumb;
    return (
      <View
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel="色盘"
        accessibilityState={{ disabled: !lit }}
        accessibilityValue={{ min: 0, max: 100, now: Math.round(100 * this.place.turn) }}
        accessibilityActions={lit ? [{ name: "increment" }, { name: "decrement" }] : []}
        onAccessibilityAction={this.adjust}
        onStartShouldSetResponder={this.takesTouch}
        onMoveShouldSetResponder={() => lit}
        onResponderTerminationRequest={() => false}
        onResponderGrant={this.hold}
        onResponderMove={this.follow}
        onResponderRelease={this.release}
        onResponderTerminate={this.release}
        style={[{ width: size, height: size }, lit && styles.lit]}
      >
        <Image source={lit ? wheelLit : wheelUnlit} style={[styles.inside, { width: size, height: size }]} />
        {thumb && (
          <View
            style={[
              styles.inside,
              styles.thumb,
              { left: thumb.x - THUMB / 2, top: thumb.y - THUMB / 2, backgroundColor: thumb.color },
            ]}
          />
        )}
      </View>
    );
  }
}

const styles = makeStyles(() => ({
  // A browser would scroll the page or mark texts with the finger that turns the wheel.
  lit: { touchAction: "none", userSelect: "none" } as ViewStyle,
  inside: { position: "absolute", left: 0, top: 0, pointerEvents: "none" },
  thumb: {
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    borderWidth: 2,
    borderColor: "white",
    boxShadow: "0 1px 4px rgba(0,0,0,0.3)",
  },
}));

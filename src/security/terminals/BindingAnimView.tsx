import { Component } from "react";
import { Animated, Easing, Image, View } from "react-native";
import { makeStyles } from "../../common/perDevice";
import sweep from "../../images/deviceAddLoad.png";
import ground from "../../images/deviceAddLoadBg.png";

interface Props {
  /** In seconds. */
  duration?: number;
  /** 1: the countdown begins as soon as the view is shown. */
  status?: 0 | 1;
  /** Gets the seconds left: at the start, and then each second. */
  onTimeRefresh?(left: number): void;
  onTimeout?(): void;
}

/** One turn of the picture, in milliseconds. */
const TURN = 2000;

/** A countdown under a picture that turns meanwhile. */
export class BindingAnimView extends Component<Props> {
  private readonly turns = new Animated.Value(0);
  private timer?: ReturnType<typeof setInterval>;
  private left = 0;

  override componentDidMount(): void {
    if (this.props.status === 1) this.startAnim();
  }

  override componentWillUnmount(): void {
    this.stopAnim();
  }

  startAnim(): void {
    this.stopAnim();
    // It goes on from where it stands.
    this.turns.extractOffset();
    Animated.loop(
      Animated.timing(this.turns, {
        toValue: 1,
        duration: TURN,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    ).start();
    this.left = this.props.duration ?? 30;
    this.timer = setInterval(this.tick, 1000);
    this.tick();
  }

  stopAnim(): void {
    clearInterval(this.timer);
    this.turns.stopAnimation();
  }

  private readonly tick = (): void => {
    const { onTimeRefresh, onTimeout } = this.props;
    this.left -= 1;
    const isOver = this.left < 0;
    if (isOver) this.stopAnim();
    onTimeRefresh?.(Math.max(this.left, 0));
    if (isOver) onTimeout?.();
  };

  override render() {
    const rotate = this.turns.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "360deg"] });
    return (
      <View style={styles.square}>
        <Image source={ground} style={styles.picture} />
        <Animated.Image source={sweep} style={[styles.picture, { transform: [{ rotate }] }]} />
      </View>
    );
  }
}

const styles = makeStyles(({ width }) => {
  const size = 0.7 * width;
  return {
    square: { width: size, height: size },
    picture: { position: "absolute", width: size, height: size },
  };
});

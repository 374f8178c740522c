/*
 * Counts down once a second from mounting and tells the parent when the time is over. `tick`
 * lowers `left` and redraws until `last` has been reached; the tick after that stops the timer and
 * calls `onTimeout`. The button only passes the press on, so the count runs until the parent takes
 * the component off the screen or the time is over.
 */
import { Component } from "react";
import { Image, ImageBackground, ScrollView, Text, View } from "react-native";
import sweep from "../../images/deviceAddLoad.png";
import ground from "../../images/deviceAddLoadBg.png";
import { LayoutButton } from "../buttons/LayoutButton";
import { colours } from "../colours";
import { makeStyles } from "../perDevice";
import { Spinning } from "../Spinning";

interface Props {
  /** In whole seconds; 60 when absent or 0. */
  timeout?: number;
  /** The last number shown. A second later the time is over. */
  last?: 0 | 1;
  /** What is going on. */
  tips: string;
  buttonTitle?: string;
  onButton(): void;
  onTimeout(): void;
}

/** The wait for a new device: a turning picture over the seconds left, and a button that ends it. */
export class Countdown extends Component<Props> {
  /**
   * Read once: a `timeout` that changes later doesn't move a running count. It is a plain field,
   * so `tick` has to ask for the redraw itself.
   */
  private left = this.props.timeout || 60;
  private timer?: ReturnType<typeof setInterval>;

  override componentDidMount(): void {
    this.timer = setInterval(() => this.tick(), 1000);
  }

  override componentWillUnmount(): void {
    clearInterval(this.timer);
  }

  /**
   * With a `timeout` of 3 and `last` 1 the screen shows 3, 2, 1 and `onTimeout` comes after 3
   * seconds; with `last` 0 it also shows 0, and the call comes after 4.
   */
  private tick(): void {
    const { last = 1, onTimeout } = this.props;
    if (this.left > last) {
      this.left -= 1;
      this.forceUpdate();
    } else {
      // Stopped first, or `onTimeout` would be called again each second while the component stays
      // mounted.
      clearInterval(this.timer);
      onTimeout();
    }
  }

  override render() {
    const { tips, buttonTitle = "取消", onButton } = this.props;
    return (
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.area}>
          <ImageBackground source={ground} style={styles.ground}>
            <Spinning>
              <Image source={sweep} />
            </Spinning>
          </ImageBackground>
        </View>
        <Text style={styles.tips}>{tips}</Text>
        <Text style={styles.seconds}>{this.left}s</Text>
        <LayoutButton
          customStyles={{ container: styles.button, text: styles.buttonText }}
          titleArray={[buttonTitle]}
          onPress={() => onButton()}
        />
      </ScrollView>
    );
  }
}

/**
 * At 375 by 667 the area is 375 high, as 667 - 290 = 377 is more; at a height of 600 it is 310.
 */
const styles = makeStyles(({ width, height }) => ({
  page: { alignItems: "center" },
  // A low window keeps room for the button.
  area: {
    height: Math.min(width, height - 290),
    marginTop: 64,
    justifyContent: "center",
    alignItems: "center",
  },
  ground: { width: 250, height: 250 },
  tips: { marginTop: 10, marginHorizontal: 15, color: colours.greyDeep, textAlign: "center" },
  seconds: { marginTop: 10, color: colours.green },
  button: {
    width: width - 30,
    height: 40,
    marginVertical: 15,
    justifyContent: "center",
    alignItems: "center",
    backgroundColor: "transparent",
    borderWidth: 1,
    borderColor: colours.green,
    borderRadius: 4,
  },
  buttonText: { fontSize: 16, color: colours.green },
}));

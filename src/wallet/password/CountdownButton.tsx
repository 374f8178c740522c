import { Component } from "react";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { StyleSheet, Text } from "react-native";
import { ScreenLife } from "../../common/ScreenLife";
import { Touch } from "../../common/Touch";

interface Props {
  /** How long the next press has to wait, in seconds. */
  timerCount?: number;
  timerTitle?: string;
  enable?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** The text's colour while the button takes no press. */
  disableColor?: string;
  /** Takes a press. The button takes the next one when `start` has been called: true begins the countdown. */
  onClick(start: (sent: boolean) => void): void;
}

interface State {
  waiting: boolean;
  /** Seconds. */
  left: number;
}

/** Sends something that can't be had again at once, and counts down to the next time. */
export class CountdownButton extends Component<Props, State> {
  override state: State = { waiting: false, left: 0 };
  private readonly life = new ScreenLife();

  override componentWillUnmount(): void {
    this.life.end();
  }

  private readonly press = (): void => {
    this.setState({ waiting: true });
    this.props.onClick(this.life.whileOpen(this.start));
  };

  private readonly start = (sent: boolean): void => {
    if (this.state.left > 0) return;
    const { timerCount = 90 } = this.props;
    this.setState({ waiting: false, left: sent ? timerCount : 0 });
    if (!sent) return;
    const end = Date.now() + timerCount * 1000;
    const stop = this.life.every(1000, () => {
      // While the phone sleeps no second is counted.
      const left = Math.max(0, Math.round((end - Date.now()) / 1000));
      if (left === 0) stop();
      this.setState({ left });
    });
  };

  override render() {
    const { timerTitle, enable, style, textStyle, disableColor = "rgb(32,191,122)" } = this.props;
    const { waiting, left } = this.state;
    const disabled = !enable || waiting || left > 0;
    return (
      <Touch disabled={disabled} style={style} onPress={this.press}>
        <Text style={[styles.text, textStyle, disabled && { color: disableColor }]}>
          {left > 0 ? `重新获取(${left}s)` : timerTitle || "获取验证码"}
        </Text>
      </Touch>
    );
  }
}

const styles = StyleSheet.create({ text: { fontVariant: ["tabular-nums"] } });

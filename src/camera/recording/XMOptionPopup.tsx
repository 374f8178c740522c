/*
 * Slides a panel with a wheel up from the window's bottom and tells one caller which option was
 * confirmed. `show` notes who asks and makes the layer visible, then `in` lifts the panel;
 * `cancel` and `ok` both leave through `out`, which lowers it and hides the layer after the slide.
 * `isOpen` says whether a tap still counts and `visible` whether the layer is drawn, and the two
 * differ on the way out.
 */
import { Component } from "react";
import { Animated, Easing, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { ModalFrame } from "../../common/layers/ModalFrame";
import { makeStyles } from "../../common/perDevice";
import { Wheel } from "../../common/pickers/Wheel";
import { ScreenLife } from "../../common/ScreenLife";
import { Touch } from "../../common/Touch";

type Callback<Position> = (position: Position, picked: string) => void;

interface Props {
  /** The first ones stay, whatever is given later. */
  options: readonly string[];
  defaultVal: string;
}

interface State {
  visible: boolean;
  picked: string;
}

/**
 * Milliseconds, both for the movement and for the wait before the layer is hidden; a shorter wait
 * would cut the slide off.
 */
const SLIDE = 200;
const HEIGHT = 200;
/** Between the panel's top and the window's bottom edge. */
const REACH = 250;

/** A wheel that slides in, for several settings with the same options: `show` is told which one is picked. */
export class XMOptionPopup<Position = number> extends Component<Props, State> {
  /**
   * One pick serves all questions: `show` doesn't set it back, so the wheel stands where it was
   * last left, even after a cancel.
   */
  override state: State = { visible: false, picked: this.props.defaultVal };
  private readonly options = this.props.options;
  private readonly life = new ScreenLife();
  /** How far the panel has come up, from 0 to 1. */
  private readonly risen = new Animated.Value(0);
  /**
   * It isn't cleared after `ok`; `isOpen` is what prevents a second call.
   */
  private asked?: { position: Position; callback: Callback<Position> };
  /** From `show` until it is told to leave: a second tap while it slides out does nothing. */
  private isOpen = false;
  /**
   * Calls off the hiding that `out` has planned. Before the first `out` there is none, so it does
   * nothing.
   */
  private keep = () => {};

  override componentWillUnmount(): void {
    this.life.end();
  }

  show(position: Position, callback: Callback<Position>): void {
    // Stands before the check so that a question asked while the popup is open replaces the
    // earlier one: after `show(1, first)` and `show(2, second)` only `second` hears of the pick.
    this.asked = { position, callback };
    if (this.isOpen) return;
    this.isOpen = true;
    // Asked again within 200 ms of leaving, the popup would otherwise be hidden by the timer of
    // the last `out`.
    this.keep();
    // The panel starts to rise only once the visible layer has been rendered.
    this.setState({ visible: true }, () => this.in());
  }

  in(): void {
    this.slide(1);
  }

  out(): void {
    this.isOpen = false;
    this.slide(0);
    // A second `out` starts the wait anew rather than leaving two timers behind.
    this.keep();
    this.keep = this.life.after(SLIDE, () => this.setState({ visible: false }));
  }

  readonly cancel = (): void => {
    if (this.isOpen) this.out();
  };

  readonly ok = (): void => {
    if (!this.isOpen) return;
    // Leaves before the callback runs, so a callback may call `show` at once for its next
    // question. In the other order `show` would return early and this `out` would then close the
    // popup on it.
    this.out();
    this.asked?.callback(this.asked.position, this.state.picked);
  };

  private slide(toValue: number): void {
    // A new animation on the same value ends the one under way and goes on from where the panel
    // stands, so turning round midway doesn't jump.
    Animated.timing(this.risen, {
      toValue,
      duration: SLIDE,
      easing: Easing.linear,
      useNativeDriver: true,
    }).start();
  }

  override render() {
    const { visible, picked } = this.state;
    // At 0 the panel is moved down by 250, at 0.5 by 125, at 1 not at all. It is 200 high and
    // rests 50 above the bottom edge, so 250 is just enough to put it out of sight.
    const translateY = this.risen.interpolate({ inputRange: [0, 1], outputRange: [REACH, 0] });
    return (
      <ModalFrame visible={visible} dim="rgba(56,56,56,0.8)" onBackKey={this.cancel} style={styles.layer}>
        <Animated.View style={[styles.panel, { transform: [{ translateY }] }]}>
          <View style={styles.header}>
            <Touch style={styles.button} onPress={this.cancel}>
              <Text style={styles.text}>取消</Text>
            </Touch>
            <Touch style={styles.button} onPress={this.ok}>
              <Text style={[styles.text, styles.bold]}>确定</Text>
            </Touch>
          </View>
          <Wheel
            isLoop={false}
            entries={this.options}
            selected={this.options.indexOf(picked)}
            height={HEIGHT - 40}
            onSelect={entry => this.setState({ picked: entry })}
          />
        </Animated.View>
      </ModalFrame>
    );
  }
}

const styles = makeStyles(({ width }) => ({
  layer: { justifyContent: "flex-end" },
  panel: { width, height: HEIGHT, marginBottom: REACH - HEIGHT, backgroundColor: "white" },
  header: { height: 40, flexDirection: "row", justifyContent: "space-between" },
  button: { justifyContent: "center", paddingHorizontal: 15 },
  text: { fontSize: 16, color: colours.ink },
  bold: { fontWeight: "bold" },
}));

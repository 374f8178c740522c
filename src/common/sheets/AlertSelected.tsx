/*
 * Slides a sheet in from below and hands the index of the tapped choice to the callback given with
 * the choices. The owner calls show() through a ref; that flips `hide` in the state, and
 * componentDidUpdate answers the flip by taking the hardware back key and starting the slide.
 * Choosing and cancelling both go through leave(), which slides back first and sets `hide` once
 * the slide has ended, so the sheet stays mounted while it moves.
 */
import { Component, type ReactNode } from "react";
import { Animated, BackHandler, Easing, Pressable, StyleSheet, Text, View } from "react-native";
import { colours } from "../colours";
import { Shield } from "../layers/Shield";
import { makeStyles } from "../perDevice";
import { ScreenUtil } from "../ScreenUtil";
import { Touch } from "../Touch";

interface State {
  hide: boolean;
  title: string;
  choices: readonly string[];
  callback(index: number): void;
}

/**
 * Holds the title of 42, two choices of 52 and the cancel key of 52, 198 in all, which leaves a
 * gap of 16 above the cancel key. With a single choice the gap grows to 68.
 */
const HEIGHT = 214;
/** What stays free below it. */
const under = () => 10 + ScreenUtil.getTabBarBottom();

/**
 * A sheet with one or two choices that slides in. It is no window of its own but lies over its owner, so it stands
 * last in the owner's view.
 */
export class AlertSelected extends Component<object, State> {
  /**
   * The empty callback keeps the field callable before the first show().
   */
  override state: State = { hide: true, title: "", choices: [], callback: () => {} };

  /** 0 below the window, 1 in place. */
  private readonly place = new Animated.Value(0);
  /**
   * A plain field and not state, because a second tap must see the change at once, without waiting
   * for a drawing.
   */
  private leaving = false;
  private backKey?: { remove(): void };

  /** The choices and the callback count from now on; the sheet opens when it is hidden and they are one or two. */
  show(title: string, choices: readonly string[], callback: (index: number) => void): void {
    // This happens even when the sheet is open already: the new choices and callback replace the
    // old ones, while the title changes only on opening.
    this.setState({ choices, callback });
    if (choices.length === 1 || choices.length === 2) {
      // The updater form reads `hide` after earlier queued changes; null leaves the state alone.
      this.setState(({ hide }) => (hide ? { hide: false, title } : null));
    }
  }

  override componentDidUpdate(_: object, before: State): void {
    const { hide } = this.state;
    // Other state changes, such as new choices, must not add a second back key listener or start
    // the slide again.
    if (hide === before.hide) return;
    if (hide) {
      this.backKey?.remove();
    } else {
      // Returning true marks the key press as handled, so neither the sheet nor the page behind it
      // closes.
      this.backKey = BackHandler.addEventListener("hardwareBackPress", () => true);
      this.slideTo(1);
    }
  }

  override componentWillUnmount(): void {
    // Without this, a sheet unmounted while open would leave its listener behind, and that would
    // go on swallowing the back key.
    this.backKey?.remove();
  }

  /**
   * The native driver can run this because `place` feeds only opacity and a transform; a layout
   * property such as `bottom` could not be driven so. A new slide takes over from one still
   * running, starting at the value reached.
   */
  private slideTo(toValue: 0 | 1, then?: () => void): void {
    Animated.timing(this.place, {
      toValue,
      duration: 200,
      easing: Easing.linear,
      useNativeDriver: true,
    }).start(then);
  }

  /** Slides out and tells whether it was in; a double tap chooses once. */
  private leave(): boolean {
    if (this.leaving) return false;
    this.leaving = true;
    // `leaving` is cleared only after the 200 ms, so a second tap during the slide gets false and
    // goes no further.
    this.slideTo(0, () => {
      this.leaving = false;
      this.setState({ hide: true });
    });
    return true;
  }

  /**
   * Ignores what leave() returns, since nobody is told about a cancel.
   */
  private readonly cancel = (): void => {
    this.leave();
  };

  private choose(index: number): void {
    const { callback } = this.state;
    // The callback runs as the slide out begins, not after it, so `hide` is still false at that
    // moment.
    if (this.leave()) callback(index);
  }

  override render() {
    // `hide` also serves as the key of the first Shield, so React mounts a new one at each opening
    // and closing.
    const { hide } = this.state;
    return (
      <>
        <Shield key={String(hide)} />
        {!hide && this.renderSheet()}
      </>
    );
  }

  private renderSheet(): ReactNode {
    const { title, choices } = this.state;
    // At 0 the sheet is pushed down by its own height plus the gap below it, just out of the
    // window: with 34 from getTabBarBottom() that is 214 + 44 = 258. The mask fades with the same
    // value.
    const translateY = this.place.interpolate({ inputRange: [0, 1], outputRange: [HEIGHT + under(), 0] });
    return (
      <View style={StyleSheet.absoluteFill}>
        <Animated.View style={[actionSheetStyle.mask, { opacity: this.place }]} />
        <Animated.View style={[actionSheetStyle.sheet, { transform: [{ translateY }] }]}>
          <View style={actionSheetStyle.block}>
            <Text style={actionSheetStyle.title}>{title}</Text>
            {choices.map((choice, index) => (
              <Pressable
                key={index}
                accessibilityRole="button"
                style={({ pressed }) => [actionSheetStyle.choice, pressed && actionSheetStyle.pressed]}
                onPress={() => this.choose(index)}
              >
                <Text style={actionSheetStyle.choiceText}>{choice}</Text>
              </Pressable>
            ))}
          </View>
          <Touch style={actionSheetStyle.cancel} dim={0.8} onPress={this.cancel}>
            <Text style={actionSheetStyle.cancelText}>取消</Text>
          </Touch>
        </Animated.View>
        <Shield />
      </View>
    );
  }
}

/**
 * A left edge of 14 and a width of `width - 28` leave 14 free on the right too. `overflow` on the
 * block clips the pressed colour of a choice to the round corners.
 */
const actionSheetStyle = makeStyles(({ width }) => ({
  mask: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(56,56,56,0.8)" },
  sheet: {
    position: "absolute",
    left: 14,
    bottom: under(),
    width: width - 28,
    height: HEIGHT,
    justifyContent: "space-between",
  },
  block: { borderRadius: 15, overflow: "hidden", backgroundColor: "white" },
  title: { height: 42, lineHeight: 42, fontSize: 14, color: colours.grey, textAlign: "center" },
  choice: {
    height: 52,
    justifyContent: "center",
    alignItems: "center",
    borderTopWidth: 0.5,
    borderColor: colours.line,
  },
  pressed: { backgroundColor: colours.pressed },
  choiceText: { fontSize: 17, color: colours.green },
  cancel: {
    height: 52,
    justifyContent: "center",
    alignItems: "center",
    borderRadius: 15,
    backgroundColor: "white",
  },
  cancelText: { fontSize: 17, color: colours.greyDeep },
}));

/*
 * Draws a bar that opens and closes a grid of digits, and hands a tapped digit to the caller as
 * text. `show` turns the arrow and tells screen readers the state, while the animated height does
 * the visible sliding; `toggle` moves both together.
 */
import { useRef, useState } from "react";
import { Animated, Easing, Image, Text, View } from "react-native";
import { makeStyles } from "../../../common/perDevice";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { AIoTIRControlStyle as ir } from "../../../common/styles/AIoTIRControlStyle";
import { Touch } from "../../../common/Touch";
import arrow from "../../images/sheetDown.png";

/** In reading order; the blank cells are no keys. */
const padNumbers = ["1", "2", "3", "4", "5", "6", "7", "8", "9", "", "0", ""];

/** The channel numbers, which slide up from the foot of the screen. */
export function NumberPad({ onPress }: { onPress(digit: string): void }) {
  const [show, setShow] = useState(false);
  // Kept in a ref, so that the redraw after `setShow` goes on with the same value and the slide
  // isn't cut off.
  const height = useRef(new Animated.Value(0)).current;
  const toggle = () => {
    setShow(!show);
    // `show` still has its old value here: false means the pad was closed, so the height runs to
    // its full size. The native driver can't animate a height.
    Animated.timing(height, {
      toValue: show ? 0 : ir.tvNumberPad.height,
      duration: 100,
      easing: Easing.linear,
      useNativeDriver: false,
    }).start();
  };
  // The digits stay mounted while closed; a height of 0 clips them, and `aria-hidden` keeps them
  // from screen readers.
  return (
    <View>
      <Touch accessibilityState={{ expanded: show }} style={ir.tvNumberPadTopBg} onPress={toggle}>
        <View style={ir.tvNumberPadTopBgColor} />
        <View style={ir.tvNumberPadTopBgSub}>
          <Text style={styles.title}>数字键盘</Text>
          <Image source={arrow} style={[styles.arrow, !show && styles.up]} />
        </View>
        <View style={ir.tvNumberPadTopBgColor} />
      </Touch>
      <Animated.View style={[styles.cells, { height }]} aria-hidden={!show}>
        {padNumbers.map((digit, place) =>
          digit ? (
            <Touch key={digit} style={ir.padTextBg} onPress={() => onPress(digit)}>
              <Text style={ir.padText}>{digit}</Text>
            </Touch>
          ) : (
            <View key={`blank ${place}`} style={[ir.padTextBg, styles.blank]} />
          ),
        )}
      </Animated.View>
      <View style={styles.safeArea} />
    </View>
  );
}

const styles = makeStyles(() => {
  // Borrowed from the bar, so that the blank cells and the strip at the bottom match it.
  const { backgroundColor } = ir.tvNumberPadTopBgSub;
  return {
    title: { fontSize: 14, color: ir.padText.color },
    arrow: { width: 20, height: 20, marginLeft: 5 },
    up: { transform: [{ rotate: "180deg" }] },
    cells: { flexDirection: "row", flexWrap: "wrap", overflow: "hidden" },
    blank: { backgroundColor },
    safeArea: { height: ScreenUtil.getTabbarSafeHeight(), backgroundColor },
  };
});

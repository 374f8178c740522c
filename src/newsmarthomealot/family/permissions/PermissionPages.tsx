/*
 * Shows two pages in a pager under a row of titles. Control runs one way: a tap on a title only
 * turns the pager, and the pager's reported position then moves the line and picks the current
 * title. Swiping and tapping therefore end in the same state.
 */
import { type ReactElement, useRef, useState } from "react";
import { Animated, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import { Pager } from "../../../common/tabs/Pager";
import { device } from "../../../phone/device";

interface Props {
  pages: { title: string; page: ReactElement }[];
}

/** From one title to the next, and the length of the line under them. */
const STEP = 121;
/**
 * The row is 301 wide and centres two titles of 121, so their middles lie at 90 and 211. The line,
 * 60 long, starts at 60 or 181 and is thus centred under them. A third title would break this sum.
 */
const LINE = 60;

/** Two pages side by side. The line under their titles follows the finger. */
export function PermissionPages({ pages }: Props) {
  const { width } = device();
  const pager = useRef<Pager>(null);
  // The initialiser runs once, so the same animated value lasts through later renders.
  const [offset] = useState(() => new Animated.Value(0));
  const [current, setCurrent] = useState(0);
  const left = offset.interpolate({ inputRange: [0, width], outputRange: [LINE, LINE + STEP] });
  const follow = (x: number) => {
    // Moves the line without a render. `setCurrent` causes one only when the rounded page changes:
    // at a width of 375, x = 180 still gives page 0 and x = 190 gives page 1.
    offset.setValue(x);
    setCurrent(Math.round(x / width));
  };
  return (
    <>
      <View accessibilityRole="tablist" style={styles.titles}>
        {pages.map(({ title }, place) => (
          <Touch
            key={title}
            accessibilityRole="tab"
            accessibilityState={{ selected: place === current }}
            style={styles.title}
            onPress={() => pager.current?.turnTo(place)}
          >
            <Text style={[styles.text, place === current && styles.currentText]}>{title}</Text>
          </Touch>
        ))}
        <Animated.View style={[styles.line, { transform: [{ translateX: left }] }]} />
      </View>
      <Pager ref={pager} pages={pages.map(({ page }) => page)} onMove={follow} />
    </>
  );
}

const styles = StyleSheet.create({
  titles: {
    width: LINE + STEP + 2 * LINE,
    height: 44,
    flexDirection: "row",
    justifyContent: "center",
    alignSelf: "center",
  },
  title: { width: STEP, justifyContent: "center", alignItems: "center" },
  text: { fontSize: 15, color: colours.greyDeep },
  currentText: { color: colours.green },
  line: { position: "absolute", left: 0, bottom: 0, width: LINE, height: 3, backgroundColor: colours.green },
});

/*
 * Draws the years as a row of chips that scrolls sideways and reports a tap by the index of its
 * year. The choice itself comes in through `selected`. The chosen chip alone listens for its
 * layout, and scrolls the row to itself when that is known.
 */
import { useRef } from "react";
import { type LayoutChangeEvent, ScrollView, StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";

interface Props {
  years: readonly (number | string)[];
  selected: number;
  onSelect(index: number): unknown;
}

/** The years to choose from. The one chosen at first is in sight, also as the last of many. */
export function YearChips({ years, selected, onSelect }: Props) {
  const bar = useRef<ScrollView>(null);
  // `layout.x` counts from the start of the row's content, so taking off the margin leaves the
  // chip 15 from the left edge: one at 415 scrolls to 400, and the first, at 15, to 0.
  const show = ({ nativeEvent }: LayoutChangeEvent) =>
    bar.current?.scrollTo({ x: nativeEvent.layout.x - MARGIN, animated: false });
  return (
    <ScrollView
      ref={bar}
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      style={styles.bar}
      contentContainerStyle={styles.chips}
    >
      {years.map((year, index) => {
        // Compared by index, which is also the key, so a year that came twice would still be two
        // chips.
        const chosen = index === selected;
        return (
          <Touch
            key={index}
            accessibilityRole="tab"
            accessibilityState={{ selected: chosen }}
            style={[styles.chip, chosen && styles.chosen]}
            onLayout={chosen ? show : undefined}
            onPress={() => onSelect(index)}
          >
            <Text style={[styles.year, chosen && styles.chosenYear]}>{year}年</Text>
          </Touch>
        );
      })}
    </ScrollView>
  );
}

/**
 * The row's side padding and the scroll in `show` share this, so that the first chip rests at 0.
 * It must stand above `styles`, which reads it while the module loads.
 */
const MARGIN = 15;

/**
 * A horizontal `ScrollView` would otherwise grow into the free height of the page. Without
 * growing, the bar is as high as its chips and their padding: 32 + 10 + 10 = 52.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0, backgroundColor: "white" },
  chips: { gap: 10, paddingHorizontal: MARGIN, paddingVertical: 10 },
  chip: {
    height: 32,
    justifyContent: "center",
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: colours.groundSoft,
  },
  chosen: { backgroundColor: colours.greenSoft },
  year: { fontSize: 14, color: colours.greyDeep },
  chosenYear: { color: colours.greenDeep },
});

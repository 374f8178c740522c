/*
 * Draws a row of numbered circles joined by lines, coloured up to the current step. Each step
 * draws its own half of the line on either side of its circle, so neighbouring halves meet to form
 * one. It keeps no state: everything follows from comparing a step's place with `current`.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";

interface Props {
  /**
   * The labels are also the React keys, so they have to differ.
   */
  steps: readonly string[];
  /**
   * Counted from 0, while the circles and the spoken label count from 1.
   */
  current: number;
}

/** How far the resident has come. */
export const StepIndicator = ({ steps, current }: Props) => (
  <View style={styles.steps}>
    {steps.map((label, place) => {
      // The left half and the circle use `<=`, the right half `<`. With `current` 1 of three
      // steps, both lines of the first gap are green and both of the second are grey.
      const isReached = place <= current;
      // The halves at the outer ends are transparent instead of left out: they still take up room,
      // which keeps the first and last circles centred over their labels.
      return (
        <View
          key={label}
          accessible
          accessibilityLabel={`${place + 1}，${label}${place === current ? "，当前步骤" : ""}`}
          style={styles.step}
        >
          <View style={styles.track}>
            <View style={[styles.line, isReached && styles.reached, place === 0 && styles.none]} />
            <Text style={[styles.number, isReached && styles.reached]}>{place + 1}</Text>
            <View
              style={[
                styles.line,
                place < current && styles.reached,
                place === steps.length - 1 && styles.none,
              ]}
            />
          </View>
          <Text style={[styles.label, place === current && styles.currentLabel]}>{label}</Text>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  steps: { flexDirection: "row", paddingVertical: 15, backgroundColor: "white" },
  step: { flex: 1, alignItems: "center", gap: 8 },
  track: { alignSelf: "stretch", flexDirection: "row", alignItems: "center" },
  line: { flex: 1, height: 2, backgroundColor: colours.greySoft },
  none: { opacity: 0 },
  number: {
    width: 24,
    height: 24,
    borderRadius: 12,
    overflow: "hidden",
    fontSize: 13,
    lineHeight: 24,
    color: "white",
    textAlign: "center",
    backgroundColor: colours.greySoft,
  },
  reached: { backgroundColor: colours.green },
  label: { fontSize: 13, color: colours.grey },
  currentLabel: { color: colours.green },
});

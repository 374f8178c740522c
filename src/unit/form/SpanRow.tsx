import { observer } from "mobx-react";
import { StyleSheet, Text } from "react-native";
import { colours } from "../../common/colours";
import { FormRow } from "../../common/rows/FormRow";
import { Touch } from "../../common/Touch";
import type { SpanEnd, TimeSpan } from "./TimeSpan";

interface Props {
  label: string;
  span: TimeSpan;
  /** What the two boxes are for, for those who can't see them. */
  names: Record<SpanEnd, string>;
  written(time: Date): string;
  onPress(which: SpanEnd): unknown;
}

/** A row of a form with a box for the beginning and one for the end. */
export const SpanRow = observer(function SpanRow({ label, span, names, written, onPress }: Props) {
  const box = (which: SpanEnd) => {
    const time = span[which];
    const text = time && written(time);
    return (
      <Touch
        accessibilityLabel={names[which]}
        accessibilityValue={{ text }}
        style={styles.box}
        onPress={() => onPress(which)}
      >
        <Text style={styles.time}>{text}</Text>
      </Touch>
    );
  };
  return (
    <FormRow required label={label}>
      {box("begin")}
      <Text style={styles.until}>至</Text>
      {box("end")}
    </FormRow>
  );
});

const styles = StyleSheet.create({
  box: {
    flex: 1,
    minHeight: 34,
    justifyContent: "center",
    padding: 2,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: colours.line,
  },
  time: { fontSize: 13, color: colours.greyDeep, textAlign: "center" },
  until: { fontSize: 14, color: colours.ink },
});

/*
 * Lets the resident set a time of day and the weekdays on which it repeats. The component holds no
 * state: wheels and day buttons call the `TimeChoice` they are given, and as an observer it
 * renders anew when observable values that it read there change. Rows passed as children sit
 * between the wheels and the weekdays.
 */
import { observer } from "mobx-react";
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { HourMinutePicker } from "../../../common/pickers/HourMinutePicker";
import { RowLine } from "../../../common/rows/RowLine";
import { Touch } from "../../../common/Touch";
import type { TimeChoice } from "./TimeChoice";

interface Props {
  /**
   * Belongs to the parent, which can read the chosen time and days from the same object.
   */
  choice: TimeChoice;
  /** Rows between the wheels and the weekdays. */
  children?: ReactNode;
}

/** The wheels for a time of day, and under them the weekdays to choose from. */
export const TimeArea = observer(function TimeArea({ choice, children }: Props) {
  // The wheels get `setHour` and `setMinutes` as bare functions, so these must work without being
  // called on `choice`.
  return (
    <View>
      <View style={styles.picker}>
        <HourMinutePicker
          defaultHour={choice.h}
          defaultMinutes={choice.m}
          onHourSelected={choice.setHour}
          onMinutesSelected={choice.setMinutes}
        />
      </View>
      {children}
      <View style={styles.repeat}>
        <Text style={styles.text}>重复：{choice.summary}</Text>
      </View>
      <RowLine />
      <View style={styles.week}>
        {choice.timingWeeks.map(({ id, name, isChosen }) => (
          <Touch
            key={id}
            accessibilityRole="checkbox"
            accessibilityState={{ checked: isChosen }}
            accessibilityLabel={`周${name}`}
            style={[styles.day, isChosen && styles.chosen]}
            onPress={() => choice.toggleDay(id)}
          >
            <Text style={[styles.dayText, isChosen && styles.chosenText]}>{name}</Text>
          </Touch>
        ))}
      </View>
    </View>
  );
});

const styles = makeStyles(({ width }) => {
  // Seven days and six gaps of 10 fill the row but for 20: a width of 375 gives 295 / 7, about 42
  // each, and 295 + 60 = 355 in all. A change to the gap needs a change to the 80.
  const day = (width - 80) / 7;
  return {
    picker: { height: 220, overflow: "hidden" },
    repeat: {
      height: 44,
      marginTop: 10,
      paddingHorizontal: 15,
      justifyContent: "center",
      backgroundColor: "white",
    },
    text: { fontSize: 16, color: colours.ink },
    week: {
      height: 60,
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "center",
      gap: 10,
      backgroundColor: "white",
    },
    day: {
      width: day,
      height: day,
      borderRadius: 20,
      borderWidth: 1,
      borderColor: colours.line,
      alignItems: "center",
      justifyContent: "center",
    },
    chosen: { borderColor: colours.green, backgroundColor: colours.green },
    dayText: { fontSize: 16, color: colours.grey },
    chosenText: { color: "white" },
  };
});

/*
 * Draws one row of the automation log, with the heading at the left and an arrow at the right. The
 * entry is converted for display while rendering, but a press hands on the entry as it came, not
 * the converted copy.
 */
import { observer } from "mobx-react";
import { Image, StyleSheet, View } from "react-native";
import { Touch } from "../../../common/Touch";
import arrowRight from "../../images/close_more.png";
import { type AutomationLogEntry, dailyRecordModel } from "./AutomationLogRecord";
import { LogHeading } from "./LogHeading";

interface Props {
  entry: AutomationLogEntry;
  /**
   * Passed on to the heading, which then sets the time above the name instead of both in one
   * sentence.
   */
  ofLinkage: boolean;
  onPress(entry: AutomationLogEntry): void;
}

export const AutomationLogRow = observer(function AutomationLogRow({ entry, ofLinkage, onPress }: Props) {
  return (
    <Touch style={styles.row} onPress={() => onPress(entry)}>
      <View style={styles.texts}>
        <LogHeading record={dailyRecordModel(entry)} ofLinkage={ofLinkage} />
      </View>
      <Image source={arrowRight} style={styles.arrow} />
    </Touch>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 15,
    paddingVertical: 10,
    backgroundColor: "white",
  },
  texts: { flex: 1, marginRight: 10 },
  arrow: { width: 8, height: 14 },
});

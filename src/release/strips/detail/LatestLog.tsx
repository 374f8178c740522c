/*
 * Draws the log section of the detail page: a heading, one cell for each entry in the order given,
 * then a button that leads to the whole log. It holds no state; the page hands in the entries and
 * decides what the button opens.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import type { Navigation } from "../../../common/Navigation";
import { releaseStyle } from "../../../common/styles/releaseStyle";
import { Touch } from "../../../common/Touch";
import { ReleaseLogCell } from "../log/ReleaseLogCell";
import type { ReleaseStripLog } from "../ReleaseStrip";

interface Props {
  /**
   * Undefined counts as an empty list; then the heading stands alone, without button or end strip.
   * The last entry is found by its place: of three, the one at place 2.
   */
  entries?: ReleaseStripLog[];
  navigation: Pick<Navigation, "navigate">;
  /**
   * Runs on a tap on the button, which needs at least one entry to show.
   */
  onOpenAll(): void;
}

/** The latest of a strip's log, and the way to the rest. */
export const LatestLog = ({ entries = [], navigation, onOpenAll }: Props) => (
  <View style={releaseStyle.detailMainContainer}>
    <View style={styles.head}>
      <View style={releaseStyle.checkHeadInnerView} />
      <Text style={releaseStyle.middleText}>放行日志</Text>
    </View>
    <View style={releaseStyle.detailSeparatorLine} />
    {entries.map((entry, place) => (
      <ReleaseLogCell
        key={entry.id}
        entry={entry}
        navigation={navigation}
        last={place === entries.length - 1}
      />
    ))}
    {entries.length > 0 && (
      <>
        <Touch style={styles.all} onPress={onOpenAll}>
          <Text style={styles.allText}>查看全部</Text>
        </Touch>
        <View style={styles.end} />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  head: { height: 47, flexDirection: "row", alignItems: "center", paddingLeft: 15 },
  all: {
    height: 44,
    justifyContent: "center",
    alignItems: "center",
    borderTopWidth: 1,
    borderColor: colours.lineFaint,
  },
  allText: { fontSize: 14, color: colours.green },
  end: { height: 15, backgroundColor: colours.pressed },
});

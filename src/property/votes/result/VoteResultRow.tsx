/*
 * Shows an option's title, bar and count in a row, green in title and count if the resident chose
 * it.
 */
import { Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { communityVoteStyle } from "../communityVoteStyle";
import type { VoteOption } from "../VoteInfo";

interface Props {
  /** The votes of the option that has the most. */
  maxCount: number;
  rowData: VoteOption;
}

/** An option's votes, as a number and as a bar beside the others. */
export function VoteResultRow({ maxCount, rowData }: Props) {
  const { title, voteCount, selected } = rowData;
  const green = selected && communityVoteStyle.chosen;
  // The leading option fills its track: 3 votes beside a most of 4 give 75%. Without any votes, 0
  // / 0 would be NaN.
  const share = maxCount > 0 ? (voteCount / maxCount) * 100 : 0;
  return (
    <View style={styles.row}>
      <Text style={[styles.title, green]}>{title}</Text>
      <View style={styles.track}>
        <View testID="bar" style={[styles.bar, { width: `${share}%` }]} />
      </View>
      <Text style={[styles.count, green]}>{voteCount}票</Text>
    </View>
  );
}

/**
 * Padding (30), title (70) and two gaps (20) take 120 of the width, so a track of width - 195
 * leaves 75 for the count: at 375, the track has 180.
 */
const styles = makeStyles(({ width }) => ({
  row: {
    flexDirection: "row",
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 15,
    columnGap: 10,
    alignItems: "center",
    backgroundColor: "white",
  },
  title: { width: 70, fontSize: 14, color: colours.ink },
  track: { width: width - 195, height: 5, borderRadius: 2.5, backgroundColor: colours.lineSoft },
  bar: { height: 5, borderRadius: 2.5, backgroundColor: colours.green },
  count: { flex: 1, fontSize: 14, color: colours.grey },
}));

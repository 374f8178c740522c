/*
 * Draws one row of a vote's options. While the vote shows choices, the title sits inside a
 * ChoiceMark and a tap goes to selectOption on the shared VoteInfo; otherwise the title stands
 * alone. A separate button at the end of the row hands the option back to the screen, which opens
 * its description. Being an observer, the row is drawn again when observable values it has read
 * change.
 */
import { observer } from "mobx-react";
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import arrow from "../../../images/close_more.png";
import { communityVoteStyle } from "../communityVoteStyle";
import radio from "../images/community_vote_radio.png";
import tick from "../images/icon_check.png";
import type { VoteInfo, VoteOption } from "../VoteInfo";
import { ChoiceMark } from "./ChoiceMark";

interface Props {
  voteInfo: VoteInfo;
  rowData: VoteOption;
  clickDetailButton(option: VoteOption): void;
}

/** An option of a vote: chosen here, or shown with its count. */
export const VoteOptionCell = observer(function VoteOptionCell(props: Props) {
  const { voteInfo, rowData, clickDetailButton } = props;
  // False when the option isn't selected, which React Native skips in a style array, leaving the
  // grey or ink colour of the base style.
  const green = rowData.selected && communityVoteStyle.chosen;
  // Built once and placed in either branch below, so the title and count look the same with and
  // without a mark.
  const name = (
    <Text numberOfLines={3} style={[styles.title, green]}>
      {rowData.title}
      {voteInfo.showsCounts && <Text style={[styles.count, green]}>({rowData.voteCount}票)</Text>}
    </Text>
  );
  // The details button stands beside the ChoiceMark, not inside it, so opening a description
  // doesn't change the choice. Options marked sys don't get the button.
  return (
    <View style={styles.row}>
      {voteInfo.showsChoice ? (
        <ChoiceMark
          option={rowData}
          chosen={voteInfo.takesSeveral ? tick : radio}
          onPress={voteInfo.isAwaited ? () => voteInfo.selectOption(rowData) : undefined}
        >
          {name}
        </ChoiceMark>
      ) : (
        name
      )}
      {voteInfo.voteEnableOption && !rowData.sys && voteInfo.hasDescriptions && (
        <Touch
          accessibilityLabel={`${rowData.title}详情`}
          style={styles.more}
          onPress={() => clickDetailButton(rowData)}
        >
          <Text style={styles.moreText}>详情</Text>
          <Image source={arrow} style={styles.arrow} />
        </Touch>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    minHeight: 50,
    paddingLeft: 15,
    alignItems: "stretch",
    borderBottomWidth: 0.5,
    borderBottomColor: colours.line,
    backgroundColor: "white",
  },
  title: {
    flex: 1,
    alignSelf: "center",
    marginVertical: 10,
    marginRight: 15,
    fontSize: 16,
    color: colours.ink,
  },
  count: { fontSize: 14, color: colours.grey },
  more: { flexDirection: "row", alignItems: "center", paddingHorizontal: 15 },
  moreText: { marginRight: 6, fontSize: 14, color: colours.grey },
  arrow: { width: 10, height: 15 },
});

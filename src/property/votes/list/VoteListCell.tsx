/*
 * Draws a vote as a card that opens it when touched: title, summary, facts and a picture of its
 * status in the corner. The status, brought to text first, picks both the corner and whether the
 * progress is shown. The whole row is handed back to onOpen, so the opener has the id and the
 * status at hand.
 */
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import { communityVoteStyle } from "../communityVoteStyle";
import cancelled from "../images/community_vote_cancel.png";
import date from "../images/community_vote_date.png";
import ready from "../images/community_vote_ready.png";
import scope from "../images/community_vote_scope.png";
import open from "../images/community_vote_start.png";
import ended from "../images/community_vote_stop.png";
import { type VoteListRow, VoteStatus } from "../VoteRecord";
import { VoteCellItem } from "./VoteCellItem";

const corners = {
  [VoteStatus.ready]: { picture: ready, name: "未开始" },
  [VoteStatus.open]: { picture: open, name: "投票中" },
  [VoteStatus.cancelled]: { picture: cancelled, name: "已取消" },
  [VoteStatus.ended]: { picture: ended, name: "已结束" },
};

interface Props {
  rowData: VoteListRow;
  onOpen(vote: VoteListRow): void;
}

/** A vote in the list. */
export function VoteListCell({ rowData, onOpen }: Props) {
  // VoteStatus holds texts and is compared strictly, so a status sent as the number 2 has to
  // become "2" first.
  const status = String(rowData.status);
  // A status without a corner of its own gets the picture and the name of an ended vote.
  const corner = corners[status as keyof typeof corners] ?? corners[VoteStatus.ended];
  const hasProgress = status === VoteStatus.open || status === VoteStatus.ended;
  return (
    <Touch onPress={() => onOpen(rowData)}>
      <View style={communityVoteStyle.band} />
      <View style={styles.card}>
        <Text numberOfLines={1} style={styles.title}>
          {rowData.title}
        </Text>
        <Text numberOfLines={2} style={styles.summary}>
          {rowData.subTitle}
        </Text>
        <View style={styles.facts}>
          <VoteCellItem itemImage={date} itemTitle="开始时间" itemContent={rowData.beginTime} />
          <VoteCellItem itemImage={date} itemTitle="结束时间" itemContent={rowData.endTime} />
          <VoteCellItem itemImage={scope} itemTitle="投票范围" itemContent={rowData.scope} />
          {hasProgress && (
            <VoteCellItem itemImage={scope} itemTitle="投票进展" itemContent={rowData.progress} isGreen />
          )}
        </View>
        <Image source={corner.picture} accessibilityLabel={corner.name} style={styles.corner} />
      </View>
    </Touch>
  );
}

const line = { borderBottomWidth: 0.5, borderBottomColor: colours.line };

/**
 * The corner is laid over the card and takes no room in the row, so the title's right padding of
 * 49 keeps long titles clear of its 44, with 5 to spare.
 */
const styles = StyleSheet.create({
  card: { paddingLeft: 15, backgroundColor: "white" },
  title: { ...line, paddingRight: 49, fontSize: 16, lineHeight: 44, color: colours.ink },
  summary: {
    ...line,
    paddingVertical: 10,
    paddingRight: 15,
    fontSize: 14,
    lineHeight: 20,
    color: colours.greyDeep,
  },
  facts: { paddingVertical: 7, paddingRight: 15 },
  corner: { position: "absolute", top: 0, right: 0, width: 44, height: 44 },
});

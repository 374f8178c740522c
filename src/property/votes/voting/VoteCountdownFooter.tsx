/*
 * Picks what stands under a vote by its status: a countdown before it begins, a plain notice once
 * it is cancelled, and otherwise a button. The button doesn't act itself but calls onClick, while
 * the countdown gets refreshData and the beginning time.
 */
import { observer } from "mobx-react";
import { Image, StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../common/Touch";
import { communityVoteStyle } from "../communityVoteStyle";
import ballotBox from "../images/community_vote_vote.png";
import { VoteCountdown } from "../VoteCountdown";
import type { VoteInfo } from "../VoteInfo";
import { VoteStatus } from "../VoteRecord";

interface Props {
  voteInfo: VoteInfo;
  onClick(): unknown;
  refreshData(): Promise<void>;
}

/** The bar under a vote: how long until it begins, then the way to vote, then to the result. */
export const VoteCountdownFooter = observer(function VoteCountdownFooter(props: Props) {
  const { voteInfo, onClick, refreshData } = props;
  const { voteStatus, voteBeginTime, isAwaited } = voteInfo;
  const { bar, barText, chosen } = communityVoteStyle;
  if (voteStatus === VoteStatus.ready)
    return (
      <View style={bar}>
        <VoteCountdown
          label="距离投票开始："
          voteInfo={voteInfo}
          until={voteBeginTime}
          refreshData={refreshData}
        />
      </View>
    );
  if (voteStatus === VoteStatus.cancelled)
    return (
      <View style={bar}>
        <Text style={barText}>投票已取消</Text>
      </View>
    );
  // One button serves both voting and looking at the result. Its words follow isAwaited, which is
  // also what _onClick in CommunityDetailPage branches on, so the two have to stay in step.
  return (
    <Touch style={bar} onPress={onClick}>
      <Image source={ballotBox} style={styles.picture} />
      <Text style={[barText, chosen]}>{isAwaited ? "提交投票" : "查看投票结果"}</Text>
    </Touch>
  );
});

const styles = StyleSheet.create({ picture: { width: 20, height: 20, marginRight: 8 } });

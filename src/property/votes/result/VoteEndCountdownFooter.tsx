import { Text, View } from "react-native";
import { communityVoteStyle } from "../communityVoteStyle";
import { VoteCountdown } from "../VoteCountdown";
import type { VoteInfo } from "../VoteInfo";
import { VoteStatus } from "../VoteRecord";

interface Props {
  voteInfo: VoteInfo;
  refreshData(): Promise<void>;
}

/** The bar under a result: how long the vote goes on, or that it has ended. */
export const VoteEndCountdownFooter = ({ voteInfo, refreshData }: Props) => (
  <View style={communityVoteStyle.bar}>
    {voteInfo.voteStatus === VoteStatus.open && (
      <VoteCountdown
        label="距离投票结束："
        voteInfo={voteInfo}
        until={voteInfo.voteEndTime}
        once
        refreshData={refreshData}
      />
    )}
    {voteInfo.voteStatus === VoteStatus.ended && <Text style={communityVoteStyle.barText}>投票已结束</Text>}
  </View>
);

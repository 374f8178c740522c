/*
 * Loads a vote when the page mounts and shows its statistics, a bar for each option and a footer.
 * The footer's countdown gets the same load, so when the time is up the page asks again and the
 * new VoteInfo redraws all parts together.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { LoadedView } from "../../../common/views/LoadedView";
import { loadedVote, type VoteParams } from "../askVotes";
import { communityVoteStyle } from "../communityVoteStyle";
import type { VoteInfo } from "../VoteInfo";
import { VoteEndCountdownFooter } from "./VoteEndCountdownFooter";
import { VoteResultRow } from "./VoteResultRow";
import { VoteStatistics } from "./VoteStatistics";

/** How a vote stands, or has ended. */
export class CommunityResult extends CommunityBasePage<VoteParams> {
  override titleLabel = { title: "投票结果" };
  protected override pageStyle = communityVoteStyle.page;
  private readonly vote = loadedVote(this);

  override componentDidMount(): void {
    super.componentDidMount();
    this.vote.load();
  }

  override renderView(): ReactNode {
    return <LoadedView of={this.vote}>{vote => this.renderResult(vote)}</LoadedView>;
  }

  private renderResult(vote: VoteInfo): ReactNode {
    // The 0 keeps a vote without options from giving -Infinity; counts of 3 and 8 give 8. All
    // options count here, spoilt papers too, as they have a row as well, though nobody can choose
    // them.
    const maxCount = Math.max(0, ...vote.voteOptions.map(({ voteCount }) => voteCount));
    return (
      <>
        <ScrollView style={styles.body}>
          <View style={communityVoteStyle.band} />
          <VoteStatistics voteInfo={vote} />
          <View style={communityVoteStyle.band} />
          {vote.voteOptions.map(option => (
            <VoteResultRow key={option.id} maxCount={maxCount} rowData={option} />
          ))}
          <View style={communityVoteStyle.closingBand} />
        </ScrollView>
        <VoteEndCountdownFooter voteInfo={vote} refreshData={this.vote.load} />
      </>
    );
  }
}

const styles = StyleSheet.create({ body: { flex: 1 } });

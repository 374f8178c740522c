/*
 * Loads one vote when the screen mounts and shows its text, its options and a footer. Choosing
 * happens in the option cells, directly on the VoteInfo; the footer's press comes back to
 * _onClick, which leads either to the result or towards a ballot. A ballot passes fixed stages:
 * the owner check where the vote demands it, a valid choice, the resident's agreement, a fresh
 * look at the vote, and only then the request. The loaded vote is shared with the description
 * screen, and it gets newer content through load and take.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { log } from "../../../common/log";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { type Answer, fromHost } from "../../../common/Requests";
import { LoadedView } from "../../../common/views/LoadedView";
import { CommunityVoteManager } from "../../../host/CommunityVoteManager";
import { askVotes, loadedVote, requestVote, type VoteParams } from "../askVotes";
import { communityVoteStyle } from "../communityVoteStyle";
import type { VoteInfo, VoteOption } from "../VoteInfo";
import { CommunityDetailView } from "./CommunityDetailView";
import { VoteCountdownFooter } from "./VoteCountdownFooter";
import { VoteOptionCell } from "./VoteOptionCell";

const CHANGED = "投票内容已变更，请重新选择";

/** A vote: what it is about, its options, and the resident's ballot. */
export class CommunityDetailPage extends CommunityBasePage<VoteParams> {
  override titleLabel = { title: "投票详情" };
  protected override pageStyle = communityVoteStyle.page;
  private readonly vote = loadedVote(this);

  override componentDidMount(): void {
    super.componentDidMount();
    this.vote.load();
  }

  /**
   * Each stage returns early, so a later one can count on those before it. The ballot is read only
   * after the owner check has been awaited, and it holds either a wrong to show or a question with
   * the ids to send.
   */
  private async _onClick(vote: VoteInfo): Promise<void> {
    if (!vote.isAwaited) {
      this.openScreen("CommunityResult", { title: "投票结果", status: vote.voteStatus });
      return;
    }
    if (vote.voteOwnerOnly && !(await this.isOwner())) {
      if (await this.agrees("请您先完成业主身份验证")) CommunityVoteManager.jumpToAuthHouse();
      return;
    }
    const { ballot } = vote;
    if ("wrong" in ballot) this.showToast(ballot.wrong);
    else if (await this.agrees(ballot.question)) await this._submitVote(vote, ballot.voteOptionIds);
  }

  private async isOwner(): Promise<boolean> {
    // The host answers through a callback; fromHost turns that into something that can be awaited,
    // and waitFor waits for it.
    const asked = fromHost(answer => CommunityVoteManager.isOwnerIdentifier({}, answer), { as: "text" });
    const { result } = await this.waitFor(asked);
    // String() lets the number 1 and the text "1" both count as an owner; any other answer, a
    // missing one included, does not.
    return String(result) === "1";
  }

  private async agrees(text: string): Promise<boolean> {
    const agreed = await this.asks({ title: "", text });
    if (!agreed) log("cancel");
    return agreed;
  }

  private async _submitVote(vote: VoteInfo, voteOptionIds: string): Promise<void> {
    const { xid, id, refreshList } = this.params;
    // A message may have opened the vote of another estate than the host shows.
    const { unitId = this.params.unitId } = vote.record;
    // The call starts the fresh look at once, so submit receives a request that is already under
    // way. The ids were fixed before the question was asked.
    const request = this.ifUnchanged(vote, () => askVotes("dovote", { xid, id, unitId, voteOptionIds }));
    const voted = await this.submit(request, {
      done: () => vote.markCast(),
      reload: () => refreshList?.(),
      lookAgain: () => this.lookAgain(),
    });
    // After a vote has gone through, the screen is filled again from the server instead of relying
    // on markCast alone.
    if (voted) await this.waitFor(this.vote.load());
  }

  /** Nobody votes for what they haven't read: the office may have changed the vote since it was opened. */
  private async ifUnchanged(vote: VoteInfo, send: () => Promise<Answer<unknown>>): Promise<Answer<unknown>> {
    // A failed look is returned as the answer and nothing is sent. An answer without data can't be
    // compared, so the vote is sent. A different question puts the new vote on the screen and
    // returns a refusal in the shape of a failed request, so submit needs no special case.
    const answer = await requestVote(this.params);
    if (!answer.ok) return answer;
    if (!answer.data || answer.data.question === vote.question) return send();
    this.vote.take(answer.data);
    return { ok: false, reply: { code: "changed", desc: CHANGED }, desc: CHANGED };
  }

  /**
   * The vote may have been stored, and only the answer lost, or it may have ended. While it still awaits the resident, they
   * keep their choice.
   */
  private async lookAgain(): Promise<void> {
    const answer = await requestVote(this.params);
    // Nothing is touched if the look fails, brings no data or finds the vote still awaited, since
    // taking the new data would replace the options the resident has marked.
    if (!answer.ok || !answer.data || answer.data.isAwaited) return;
    // While the screen is open, the list hears of another status by itself.
    if (answer.data.voteSelected || this.life.closed) this.params.refreshList?.();
    this.vote.take(answer.data);
  }

  private readonly _clickDetailButton = (option: VoteOption): void => {
    // indexOf compares by identity, so the option has to be one of the objects in this vote's own
    // choices, as those handed to the cells are.
    const selectIndex = this.vote.data?.choices.indexOf(option);
    this.openScreen("CommunityDescription", { selectIndex, vote: this.vote });
  };

  override renderView(): ReactNode {
    return <LoadedView of={this.vote}>{vote => this.renderVote(vote)}</LoadedView>;
  }

  private renderVote(vote: VoteInfo): ReactNode {
    const { band, closingBand } = communityVoteStyle;
    return (
      <>
        <ScrollView style={styles.body}>
          <Text style={styles.title}>{vote.voteTitle}</Text>
          {vote.voteDetail ? <CommunityDetailView page={this} html={vote.voteDetail} /> : null}
          <View style={band} />
          {vote.choices.map(option => (
            <VoteOptionCell
              key={option.id}
              voteInfo={vote}
              rowData={option}
              clickDetailButton={this._clickDetailButton}
            />
          ))}
          {vote.choices.length > 0 && <View style={closingBand} />}
        </ScrollView>
        <VoteCountdownFooter
          voteInfo={vote}
          onClick={() => this._onClick(vote)}
          refreshData={this.vote.load}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  title: {
    paddingVertical: 12,
    paddingHorizontal: 15,
    fontSize: 18,
    color: colours.ink,
    backgroundColor: "white",
  },
});

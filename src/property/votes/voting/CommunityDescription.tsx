/*
 * Shows one option of a vote at a time: its description, its title with a mark or a count, and a
 * bar that steps to the option before or after it. The vote belongs to the screen that opened this
 * one, and everything is read through params.vote.data at the time of use, never from a kept copy.
 * The only state of its own is the index, which starts at the tapped option and which the step
 * buttons change.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import type { Loaded } from "../../../common/Loaded";
import type { Params } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { Touch } from "../../../common/Touch";
import { communityVoteStyle } from "../communityVoteStyle";
import tick from "../images/icon_check.png";
import type { VoteInfo, VoteOption } from "../VoteInfo";
import { ChoiceMark } from "./ChoiceMark";
import { CommunityDetailView } from "./CommunityDetailView";

interface Opening extends Params {
  selectIndex: number;
  /** The opener's, so that a choice shows there, and the vote's beginning here. */
  vote: Pick<Loaded<VoteInfo>, "data">;
}

/** The descriptions of a vote's options, such as candidates, one at a time. */
export class CommunityDescription extends CommunityBasePage<Opening, { index: number }> {
  protected override pageStyle = communityVoteStyle.page;
  /**
   * Read from the params once, when the page is created; afterwards only the step buttons move it.
   */
  override state = { index: this.params.selectIndex };

  protected override bar() {
    return { titleLabel: { title: this.choices[this.state.index]?.title ?? "" } };
  }

  /**
   * An empty list stands in until the vote has data, so the title, the option and the bar need no
   * check of their own.
   */
  private get choices(): VoteOption[] {
    return this.params.vote.data?.choices ?? [];
  }

  /** Agreeing or abstaining, which stands last, has nothing to describe. */
  private get last(): number {
    // With five options of which the last is marked sys, 5 - 2 = 3 is the last index that can be
    // reached, the fourth option. Without such a mark it is 4. An empty list gives -1, which keeps
    // the forward step disabled.
    return this.choices.length - (this.choices.at(-1)?.sys ? 2 : 1);
  }

  override renderView(): ReactNode {
    const { index } = this.state;
    const vote = this.params.vote.data;
    // Undefined while there is no data or the index lies outside the list; the page then shows
    // only the band and the bar.
    const option = this.choices[index];
    return (
      <>
        <ScrollView style={styles.body}>
          {option?.detail ? <CommunityDetailView page={this} html={option.detail} /> : null}
          <View style={communityVoteStyle.band} />
          {vote && option && <View style={styles.option}>{this.renderOption(vote, option)}</View>}
        </ScrollView>
        <View style={communityVoteStyle.bar}>
          {this.renderStep("上一个", index - 1, index > 0)}
          <View style={styles.divider} />
          {this.renderStep("下一个", index + 1, index < this.last)}
        </View>
      </>
    );
  }

  private renderOption(vote: VoteInfo, option: VoteOption): ReactNode {
    const green = option.selected && communityVoteStyle.chosen;
    if (!vote.showsChoice)
      return (
        <Text numberOfLines={3} style={styles.title}>
          {option.title}
          {vote.showsCounts && (
            <Text style={[styles.count, green]}>
              {"  "}( {option.voteCount}票 )
            </Text>
          )}
        </Text>
      );
    // Without onPress the mark still shows the choice but can't be tapped, which is what a vote
    // that isn't awaited needs.
    return (
      <ChoiceMark
        option={option}
        chosen={tick}
        onPress={vote.isAwaited ? () => vote.flip(option) : undefined}
      >
        <Text numberOfLines={5} style={[styles.title, green]}>
          {option.title}
        </Text>
      </ChoiceMark>
    );
  }

  /**
   * The index isn't clamped here: at index 0 the step back aims at -1, and only leads being false
   * keeps it from being taken.
   */
  private renderStep(text: string, index: number, leads: boolean): ReactNode {
    return (
      <Touch style={styles.step} disabled={!leads} onPress={() => this.setState({ index })}>
        <Text style={[communityVoteStyle.barText, leads && communityVoteStyle.chosen]}>{text}</Text>
      </Touch>
    );
  }
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  option: {
    flexDirection: "row",
    minHeight: 50,
    padding: 15,
    alignItems: "center",
    backgroundColor: "white",
  },
  title: { flex: 1, fontSize: 16, color: colours.ink },
  count: { fontSize: 14, color: colours.grey },
  step: { flex: 1, height: 50, justifyContent: "center", alignItems: "center" },
  divider: { width: 0.5, height: 50, backgroundColor: colours.line },
});

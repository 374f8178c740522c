/*
 * Lets the applicant withdraw a strip for one of the reasons that the server lists. The reasons
 * load after the page has opened, and the choice is kept as a place in that list, next to the free
 * text for the last one. `withdraw` turns the place into the server's `typeId` and sends it
 * through `ReadStrip`, which holds it back if the strip has changed since it was read.
 * `ChangedStrip` then shows the new state above the reasons.
 */
import { action, observable } from "mobx";
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { colours } from "../../common/colours";
import { Loaded } from "../../common/Loaded";
import { AboveKeyboard } from "../../common/layers/AboveKeyboard";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { listed } from "../../common/replies";
import { RowLine } from "../../common/rows/RowLine";
import { releaseStyle } from "../../common/styles/releaseStyle";
import { Touch } from "../../common/Touch";
import { LongTextInput } from "../../common/textInput/LongTextInput";
import { FormScroll } from "../../common/views/FormScroll";
import { LoadedView } from "../../common/views/LoadedView";
import { askStrips } from "../strips/askStrips";
import type { Code } from "../strips/ReleaseStrip";
import { ChangedStrip } from "./ChangedStrip";
import { CommonStateButton } from "./CommonStateButton";
import { ReadStrip } from "./ReadStrip";
import { type StripFormParams, sendAboutStrip } from "./sendAboutStrip";

/** The server's reasons for taking back a strip, among those for complaints. */
const WITHDRAWAL = "8";
/**
 * Serves both as the limit of the input and as the total in the counter, so the two can't drift
 * apart.
 */
const LONGEST = 150;

interface WithdrawReason {
  typeId: Code;
  remark: string;
}

interface RevokeParams extends StripFormParams {
  xid?: string;
  /** The strip. */
  releaseId?: Code;
  getNewStatus?(): void;
}

/** The applicant takes a strip back, and says why. */
export class ReleaseRevoke extends CommunityBasePage<RevokeParams> {
  override titleLabel = { title: "撤回放行条" };
  /**
   * `load` runs `requestReasons`, and a refusal is told to the resident. `LoadedView` draws from
   * this same object, and `withdraw` reads its `data`.
   */
  private readonly reasons = new Loaded(
    () => this.requestReasons(),
    refused => this.tell(refused),
  );
  private readonly strip = new ReadStrip(this.params.xid, this.params.strip);
  /** The place of the chosen reason, and what the resident adds to the last one. */
  private readonly answer = observable({ chosen: 0, other: "" });
  /**
   * Merges only the fields it is given: `{ chosen: 2 }` leaves `other` alone, so text already
   * typed survives a change of reason. The action wraps the assignment so that observers see it as
   * one change.
   */
  private readonly write = action((changes: Partial<typeof this.answer>) => {
    Object.assign(this.answer, changes);
  });

  override componentDidMount(): void {
    super.componentDidMount();
    // Passed without a call: `afterOpening` decides when the request starts.
    this.afterOpening(this.reasons.load);
  }

  private requestReasons() {
    const parameters = { xid: this.params.xid, complaintType: WITHDRAWAL };
    return this.waitFor(listed(askStrips<WithdrawReason[]>("complaint/type", parameters)));
  }

  private readonly withdraw = async (): Promise<void> => {
    const { xid, releaseId, getNewStatus } = this.params;
    const { chosen, other } = this.answer;
    // `chosen` counts from 0, so 2 sends the `typeId` of the third reason and not the number 2
    // itself. Where the list hasn't loaded or is empty there is no entry to read, and 1 is sent.
    const withdrawType = this.reasons.data?.[chosen]?.typeId ?? 1;
    const parameters = { xid, id: releaseId, withdrawType, withdrawOther: other };
    // The request is wrapped in a function because `ifUnchanged` first fetches the strip and calls
    // this only if it still matches. As in `ReleaseCheck`, no change is passed: a withdrawal
    // doesn't rewrite the strip's words.
    const request = this.strip.ifUnchanged(() => askStrips("releasescrip/withdraw", parameters));
    await sendAboutStrip(this, request, () => getNewStatus?.());
  };

  override renderView(): ReactNode {
    return (
      <AboveKeyboard>
        <View style={styles.body}>
          <LoadedView of={this.reasons}>{reasons => this.renderReasons(reasons)}</LoadedView>
        </View>
        <ActionButton text="撤回" style={styles.button} onPress={this.withdraw} />
        <View style={releaseStyle.extraView} />
      </AboveKeyboard>
    );
  }

  /**
   * Runs with the loaded list. The check mark in a row is disabled, so the choice is made by the
   * row's own press handler alone.
   */
  private renderReasons(reasons: WithdrawReason[]): ReactNode {
    const { chosen, other } = this.answer;
    // The last reason is the one that takes free text, whatever its `typeId`, so the order of the
    // server's list matters. With four reasons `last` is 3: places 0 to 2 get a line below them,
    // and choosing 3 shows the input. With a single reason `last` is 0, which is chosen from the
    // start, so the input shows at once. An empty list gives -1 and no input.
    const last = reasons.length - 1;
    return (
      <FormScroll>
        <ChangedStrip of={this.strip} navigation={this.props.navigation} />
        <Text style={styles.head}>您撤回放行条的原因是：</Text>
        {reasons.map(({ typeId, remark }, place) => (
          <Touch
            key={typeId}
            accessibilityRole="radio"
            accessibilityState={{ checked: place === chosen }}
            style={styles.row}
            onPress={() => this.write({ chosen: place })}
          >
            <View style={styles.reason}>
              <Text style={styles.remark}>{remark}</Text>
              {/* A tap on it is one on the row. */}
              <CommonStateButton enabled={false} selected={place === chosen} />
            </View>
            {place < last && <RowLine start={15} />}
          </Touch>
        ))}
        {chosen === last && (
          <View style={styles.other}>
            <LongTextInput
              value={other}
              placeholder="请描述具体的原因"
              maxLength={LONGEST}
              onChangeText={text => this.write({ other: text })}
            />
            <Text style={styles.count}>{`${other.length}/${LONGEST}`}</Text>
          </View>
        )}
      </FormScroll>
    );
  }
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  head: { padding: 15, fontSize: 14, color: colours.greyDeep },
  row: { backgroundColor: "white" },
  reason: { minHeight: 50, flexDirection: "row", alignItems: "center", gap: 10, paddingHorizontal: 15 },
  remark: { flex: 1, paddingVertical: 10, fontSize: 16, color: colours.ink },
  other: { marginTop: 10, backgroundColor: "white" },
  count: { padding: 15, paddingTop: 0, fontSize: 12, color: colours.grey, textAlign: "right" },
  button: { height: 48, borderRadius: 0 },
});

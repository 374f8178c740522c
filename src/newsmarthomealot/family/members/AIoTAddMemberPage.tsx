/*
 * Takes an account or a name, searches for it and lists the people found; a tap on one opens the
 * detail page, where the invitation is sent. The state decides what stands under the field: while
 * `found` is undefined it is the next button and the help link, afterwards the result. The store
 * serves only for the search request, and the answer is kept in the page's own state.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { ActionButton } from "../../../common/buttons/ActionButton";
import { colours } from "../../../common/colours";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { listFrom } from "../../../common/replies";
import { TextInputRow } from "../../../common/rows/TextInputRow";
import { Touch } from "../../../common/Touch";
import magnifier from "../../images/ic_search_gray.png";
import type { InvitationParams } from "./AIoTMemberDetailPage";
import { FoundPersonRow } from "./FoundPersonRow";
import type { GroupMember } from "./GroupMember";
import { GroupMemberStore } from "./GroupMemberStore";

interface State {
  text: string;
  /** Who was found for this text; nothing before it was searched for. */
  found?: GroupMember[];
}

/** Finds a person to invite into a family group, by their account or name. */
export class AIoTAddMemberPage extends AIoTBasePage<InvitationParams, State> {
  override titleLabel = { title: "添加成员" };
  override bottomLine = { hidden: true };
  override state: State = { text: "" };
  private readonly store = new GroupMemberStore();

  /**
   * Clearing `found` in the same update as the text keeps old results from standing under a text
   * they don't belong to, and brings the next button back.
   */
  private readonly write = (text: string): void => this.setState({ text, found: undefined });

  /**
   * Holds on to the text that was sent and compares it after the wait, since typing can go on
   * meanwhile. If "anna" was sent and the field now reads "annab", the answer is dropped, whether
   * it succeeded or failed. An empty text sends nothing.
   */
  private readonly search = async (): Promise<void> => {
    const { text } = this.state;
    if (!text) return;
    const answer = await this.waitFor(this.store.searchMember(text), false);
    // Whoever was found for another text isn't the one who is meant.
    if (text !== this.state.text) return;
    // An empty list is still truthy, so the view then says that there is no such user instead of
    // going back to the next button.
    if (answer.ok) this.setState({ found: listFrom(answer.data) });
    else this.tell(answer);
  };

  private readonly open = (user: GroupMember): void => this.openScreen("AIoTMemberDetailPage", { user });

  override renderView(): ReactNode {
    const { text, found } = this.state;
    return (
      <View style={styles.page}>
        <View style={styles.band}>
          <TextInputRow
            textInputValue={text}
            placeholder="请填写TA的Tessel社区帐号/昵称"
            maxLength={15}
            leftImg={magnifier}
            enableLineTop={false}
            enableLineBottom={false}
            textInputFontSize={14}
            textInputStyle={styles.text}
            style={styles.field}
            onChangeText={this.write}
            onClearText={() => this.write("")}
            onSubmitEditing={this.search}
          />
        </View>
        {found ? this.renderFound(found) : this.renderNext()}
      </View>
    );
  }

  /**
   * `keyboardShouldPersistTaps` lets the first tap on a row reach it while the keyboard is up; by
   * default that tap would only close the keyboard.
   */
  private renderFound(found: GroupMember[]): ReactNode {
    if (found.length === 0) return <Text style={styles.nobody}>无此用户信息</Text>;
    return (
      <ScrollView keyboardDismissMode="on-drag" keyboardShouldPersistTaps="handled">
        {found.map(person => (
          <FoundPersonRow key={person.userId} person={person} onPress={this.open} />
        ))}
      </ScrollView>
    );
  }

  private renderNext(): ReactNode {
    return (
      <View style={styles.next}>
        {/* Without its promise: a corrected text can be searched for while the first answer is awaited. */}
        <ActionButton text="下一步" onPress={() => void this.search()} />
        <Touch style={styles.help} onPress={() => this.openScreen("CheckAccountHelpPage")}>
          <Text style={styles.helpText}>在哪里查看帐号?</Text>
        </Touch>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  band: { padding: 10, backgroundColor: colours.groundSoft },
  field: { height: 40, borderRadius: 4, backgroundColor: "white" },
  text: { textAlign: "left" },
  nobody: { marginTop: 40, textAlign: "center", fontSize: 14, color: colours.grey },
  next: { marginTop: 40, marginHorizontal: 15 },
  help: { alignSelf: "center", marginTop: 10, padding: 8 },
  helpText: { fontSize: 13, color: colours.grey },
});

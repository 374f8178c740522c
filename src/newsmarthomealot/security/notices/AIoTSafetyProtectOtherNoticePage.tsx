/*
 * Shows the user's paged messages, marks one as read when its row is pressed, and sends the answer
 * to an invitation. The view model holds the list and changes its entries; this page adds the
 * toasts and tells the rest of the app when the user has joined a family group. An answer that
 * fails leads to a second look at the log, since the server may have accepted it all the same.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { PagedListView } from "../../../common/lists/PagedListView";
import { oneAtATime } from "../../../common/oneAtATime";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { RowLine } from "../../../common/rows/RowLine";
import { CommonNoDataView } from "../../../common/views/CommonNoDataView";
import { events, HomeChange } from "../../../host/events";
import noMessage from "../../images/message_icon_nodata.png";
import { AIoTSafetyProtectMessageItem } from "./AIoTSafetyProtectMessageItem";
import { AIoTSecurityOtherNoticeVM } from "./AIoTSecurityOtherNoticeVM";
import { isAccepted, type MessageLogItem } from "./MessageLogItem";

/** The notice centre's second tab: the smart home's messages to the user, and invitations to answer. */
export class AIoTSafetyProtectOtherNoticePage extends AIoTBasePage {
  protected override pageStyle = styles.page;
  private readonly vm = new AIoTSecurityOtherNoticeVM();

  override componentDidMount(): void {
    super.componentDidMount();
    this.vm.otherMessages.reload();
  }

  private readonly _rowOnPress = (entry: MessageLogItem): Promise<void> => this.vm.read(entry);
  /**
   * The answer field is set further down, so it has to be read at the press; naming it directly in
   * this initialiser would give undefined.
   */
  private readonly _rowReceiveOnPress = (entry: MessageLogItem): void => this.answer(entry, true);
  private readonly _rowRejectOnPress = (entry: MessageLogItem): void => this.answer(entry, false);

  /** One answer at a time: the other button would send the opposite after it. */
  private readonly answer = oneAtATime(async (entry: MessageLogItem, agreed: boolean) => {
    const joined = () => events.emit("updateMain", HomeChange.families);
    // Already resolved, so there is something to wait for even when no second look was started.
    let reading = Promise.resolve();
    const answered = await this.submit(this.vm.replyInvite(entry, agreed), {
      text: agreed ? "加入家庭组失败" : "拒绝邀请失败",
      // Only joining changes the user's families; a refusal sends no event.
      done: () => agreed && joined(),
      // The invitation may have been withdrawn, or the answer have arrived and its reply been lost.
      lookAgain: () => {
        // The read request ends before the reload starts, and the reload brings new records in
        // place of the old ones.
        reading = this.vm.read(entry).then(this.vm.otherMessages.reload);
        reading.then(() => {
          // Looked up again by id, because the entry that was pressed may no longer be the one in
          // the list. If the answer had arrived after all, its state is now 1 and the event is
          // still sent; if the entry is gone, nothing is.
          const now = this.vm.entry(entry.messageId);
          if (agreed && now && isAccepted(now)) joined();
        });
      },
    });
    // Success is told here, while the words for a failure went along with the request above.
    if (answered) this.showToast(agreed ? "加入家庭组成功" : "已拒绝邀请");
    else await this.waitFor(reading, false);
  });

  /** The notice centre draws the title bar and answers the back key. */
  override navigationView(): ReactNode {
    return null;
  }

  override onBackAndroid(): boolean {
    return false;
  }

  override renderView(): ReactNode {
    const { otherMessages } = this.vm;
    return (
      <PagedListView
        list={otherMessages}
        row={entry => (
          <AIoTSafetyProtectMessageItem
            data={entry}
            onPress={this._rowOnPress}
            receiveOnPress={this._rowReceiveOnPress}
            rejectOnPress={this._rowRejectOnPress}
          />
        )}
        keyExtractor={({ messageId }) => messageId}
        ItemSeparatorComponent={InsetLine}
        empty={<CommonNoDataView imageuRL={noMessage} startText="当前没有任何通知" backgroundColor="white" />}
        end="没有更多消息～"
      />
    );
  }
}

const InsetLine = () => <RowLine start={15} end={15} />;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: "white" } });

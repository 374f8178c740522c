import { runInAction } from "mobx";
import { OwnChanges } from "../../../common/lists/OwnChanges";
import { type Page, PagedList } from "../../../common/lists/PagedList";
import { type Answer, post } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { shared } from "../../../common/shared";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { aiotUserId } from "../../../smartHome/FB";
import { isRead, type MessageLogItem } from "./MessageLogItem";

const { GRUOP_URL, SCENE_URL } = ServiceUrlTable;

const PAGE_SIZE = 20;

interface MessageLogPage {
  content?: MessageLogItem[];
  totalPages?: number;
}

/** The user's message log, and the answers to the invitations in it. */
export class AIoTSecurityOtherNoticeVM {
  readonly otherMessages: PagedList<MessageLogItem> = new PagedList(
    page => this.requestSafeyProtectOtherNotice(page),
    { pageNum: PAGE_SIZE, key: ({ messageId }) => messageId },
  );

  private readonly changes = new OwnChanges<MessageLogItem>(({ messageId }) => messageId);

  /** The entry as the log shows it now: a reload brings a record of its own. */
  entry(messageId: string): MessageLogItem | undefined {
    return this.otherMessages.listDataSource.find(entry => entry.messageId === messageId);
  }

  /** The entry shows as read at once, whatever becomes of the request. */
  async read(entry: MessageLogItem): Promise<void> {
    if (isRead(entry)) return;
    await this.updateMessage(entry, {}, this.requestPushMessageStateAlreadyRead(entry.messageId));
  }

  async replyInvite(entry: MessageLogItem, agreed: boolean): Promise<Answer<unknown>> {
    const answer = await post(GRUOP_URL.isAgreeJoinGroup, {
      groupId: entry.groupId,
      userId: aiotUserId(),
      isAgree: agreed ? "0" : "1",
    });
    if (answer.ok) this.updateMessage(entry, { state: agreed ? 1 : 2 }, Promise.resolve(answer));
    return answer;
  }

  /** Whatever changes an entry, the user has read it. */
  private updateMessage(
    entry: MessageLogItem,
    fields: Partial<MessageLogItem>,
    request: Promise<Answer<unknown>>,
  ): Promise<unknown> {
    const change = { ...fields, readStatus: 1 };
    const shown = this.entry(entry.messageId);
    if (shown) runInAction(() => Object.assign(shown, change));
    return this.changes.hold(entry, change, request);
  }

  private async requestSafeyProtectOtherNotice(page: number): Promise<Page<MessageLogItem> | undefined> {
    const answer = await post<MessageLogPage>(SCENE_URL.getMessageLogList, {
      userId: aiotUserId(),
      // The server counts from 0.
      pageNumber: page - 1,
      pageSize: PAGE_SIZE,
    });
    if (!answer.ok) return undefined;
    const { content, totalPages = 0 } = answer.data ?? {};
    // Each entry is observable by itself, so reading one redraws one row.
    const rows = listFrom(content).map(entry => shared(this.changes.addedTo(entry)));
    return { rows, more: page < Number(totalPages) };
  }

  private requestPushMessageStateAlreadyRead(messageLogId: string): Promise<Answer<unknown>> {
    return post(SCENE_URL.pushReadStatus, { messageLogId, status: "1" });
  }
}

import { runInAction } from "mobx";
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

  /** The messages that were read here: a log from before doesn't know. */
  private readonly seen = new Set<string>();

  /** The entry as the log shows it now: a reload brings a record of its own. */
  entry(messageId: string): MessageLogItem | undefined {
    return this.otherMessages.listDataSource.find(entry => entry.messageId === messageId);
  }

  /** The entry shows as read at once, whatever becomes of the request. */
  async read(entry: MessageLogItem): Promise<void> {
    if (isRead(entry)) return;
    this.updateMessage(entry.messageId, {});
    await this.requestPushMessageStateAlreadyRead(entry.messageId);
  }

  async replyInvite({ messageId, groupId }: MessageLogItem, agreed: boolean): Promise<Answer<unknown>> {
    const answer = await post(GRUOP_URL.isAgreeJoinGroup, {
      groupId,
      userId: aiotUserId(),
      isAgree: agreed ? "0" : "1",
    });
    if (!answer.ok) return answer;
    this.updateMessage(messageId, { state: agreed ? 1 : 2 });
    // A log that is on its way may still hold the open invitation.
    if (this.otherMessages.loadingFirst) this.otherMessages.reload();
    return answer;
  }

  /** Whatever changes an entry, the user has read it. */
  private updateMessage(messageId: string, fields: Partial<MessageLogItem>): void {
    this.seen.add(messageId);
    const entry = this.entry(messageId);
    if (entry) runInAction(() => Object.assign(entry, fields, { readStatus: 1 }));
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
    const rows = listFrom(content).map(entry =>
      shared(this.seen.has(entry.messageId) ? { ...entry, readStatus: 1 } : entry),
    );
    return { rows, more: page < Number(totalPages) };
  }

  private requestPushMessageStateAlreadyRead(messageLogId: string): Promise<Answer<unknown>> {
    return post(SCENE_URL.pushReadStatus, { messageLogId, status: "1" });
  }
}

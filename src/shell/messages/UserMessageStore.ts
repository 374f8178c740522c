/*
 * Loads the resident's messages page by page and carries out reading and deleting, on the server
 * and in the list. Requests go through `ask`; those that change something go through `change`,
 * which also reports a refusal. The unread flag comes from a separate count, renewed with each
 * load of page 1 and after a successful change. Where no answer came to a deletion or to marking
 * all read, the list is loaded anew, because the server may have done it.
 */
import { observable, runInAction } from "mobx";
import { OwnChanges } from "../../common/lists/OwnChanges";
import { type Loading, PagedList } from "../../common/lists/PagedList";
import { log } from "../../common/log";
import { makeStore } from "../../common/makeStore";
import { NewestAnswer } from "../../common/NewestAnswer";
import { type Answer, askHost, isUnanswered, type Refused } from "../../common/Requests";
import { isUnread, type UserMessage } from "./UserMessage";

interface Resident {
  xid?: string;
  unitId?: string;
}

/** The resident's messages, and what can be done with them. */
export class UserMessageStore {
  /**
   * Taken from the server's count, as unread messages may lie on pages that aren't loaded yet.
   */
  hasUnReadMsg = false;
  readonly list: PagedList<UserMessage>;
  /** The messages that are being deleted, by `reqId`. */
  private readonly leaving = new Set<string>();
  private readonly unread = new NewestAnswer();
  private readonly changes = new OwnChanges<UserMessage>(({ reqId }) => reqId);

  /** `refused` tells the resident. */
  constructor(
    private readonly resident: Resident,
    private readonly refused: (answer: Refused) => void,
  ) {
    // `pageNum` is the size of a page, not its number.
    this.list = new PagedList(page => this.loadPage(page), { pageNum: 20, key: ({ reqId }) => reqId });
    makeStore(this, { plain: ["list", "resident", "refused", "leaving", "unread", "changes"] });
  }

  async countUnread(): Promise<void> {
    // Taken before the request, so that an answer overtaken by a newer one can be told apart and
    // dropped.
    const counts = this.unread.ask();
    const answer = await this.ask<{ typeB: string; totalCount: number }[]>(
      "tessel-app-api/app/msg/queryNoViewMsgCount",
      this.resident,
    );
    if (!counts(answer.ok)) return;
    if (!answer.ok) this.refused(answer);
    // A refusal or an empty answer leaves the flag as it was.
    if (!answer.ok || !answer.data?.length) return;
    // The entry of type "0" counts all kinds together. If it is missing, the total is 0 and the
    // flag goes off.
    const all = answer.data.filter(entry => String(entry.typeB) === "0").at(-1);
    runInAction(() => {
      this.hasUnReadMsg = Number(all?.totalCount ?? 0) > 0;
    });
  }

  /** Marks a message read at once; after a refusal it stays so until the list comes anew. */
  async markRead(message: UserMessage): Promise<void> {
    if (!isUnread(message)) return;
    // Must stay ahead of the first wait: the page hands the message to the host right after this
    // call.
    message.isView = "1";
    const request = this.changeState(message.reqId, "1", "0");
    // Until the request has ended, and for lists asked for before that, the own "1" outweighs an
    // older "0" from the server.
    const answer = await this.changes.hold(message, { isView: "1" }, request);
    if (answer.ok) this.countUnread();
  }

  async remove({ reqId, isView }: UserMessage): Promise<void> {
    // A second tap while the first deletion is under way sends nothing.
    if (this.leaving.has(reqId)) return;
    this.leaving.add(reqId);
    // `isView` goes back as it is, so deleting an unread message doesn't mark it read.
    const answer = await this.changeState(reqId, String(isView), "1");
    this.leaving.delete(reqId);
    if (isUnanswered(answer)) this.list.reload();
    if (!answer.ok) return;
    this.list.remove(message => message.reqId === reqId);
    // Older messages may remain on the server when the loaded ones are gone. The reload counts the
    // unread ones itself.
    if (this.list.listDataSource.length === 0) this.list.reload();
    else this.countUnread();
  }

  async markAllRead(): Promise<void> {
    if (!this.hasUnReadMsg) return;
    const answer = await this.change("tessel-msg-center/outapi/app/msg/all-status/update", {
      ...this.resident,
      typeB: "0",
      isView: "1",
    });
    if (answer.ok || isUnanswered(answer)) this.list.reload();
  }

  /**
   * The count runs beside the page and isn't awaited. A refusal is returned as a function for the
   * list to call, and an answer without a list counts as an empty page.
   */
  private async loadPage(page: number): Loading<UserMessage> {
    if (page === 1) this.countUnread();
    const answer = await this.ask<{ list?: UserMessage[] }>("tessel-app-api/app/msg/queryMsgList", {
      ...this.resident,
      pageNo: page,
      pageSize: this.list.pageNum,
      typeB: "0",
    });
    if (!answer.ok) return () => this.refused(answer);
    const messages = answer.data?.list ?? [];
    log(`messages: page ${page}, ${messages.length} entries`);
    // Each message is observable by itself, so reading one redraws one row.
    return messages.map(message => observable(this.changes.addedTo(message)));
  }

  private changeState(reqIds: string, isView: string, isDelete: string): Promise<Answer<unknown>> {
    return this.change("tessel-app-api/app/msg/updateMsgState", {
      xid: this.resident.xid,
      reqIds,
      isView,
      isDelete,
    });
  }

  /**
   * Tells the resident of the refusal, so callers look at the answer only to decide what happens
   * to the list.
   */
  private async change(requestUrl: string, parameters: object): Promise<Answer<unknown>> {
    const answer = await this.ask(requestUrl, parameters);
    if (!answer.ok) this.refused(answer);
    return answer;
  }

  /** Every request of the message centre. */
  private async ask<T>(requestUrl: string, parameters: object): Promise<Answer<T>> {
    const answer = await askHost<T>(requestUrl, parameters);
    if (!answer.ok) log(`messages: refused with ${answer.reply?.code ?? "no code"}`);
    return answer;
  }
}

import { observable, runInAction } from "mobx";
import { OwnChanges } from "../../common/lists/OwnChanges";
import { type Page, PagedList } from "../../common/lists/PagedList";
import { askHost } from "../../common/Requests";
import { listFrom } from "../../common/replies";
import type { AlarmMessage } from "./AlarmMessage";

const MESSAGES = "tessel-ecommunity-api/outapi/switchapi/app/security/msg";

/** How long a list waits for the changes before it, in milliseconds. */
const PATIENCE = 3000;

/** The resident's alarm messages. What is read or deleted changes at once, whatever the server makes of it. */
export class AlarmMessages {
  readonly list = new PagedList<AlarmMessage>(page => this.loadPage(page), { key: ({ id }) => id });
  /** Settles once the server has answered to every change so far. */
  changed: Promise<unknown> = Promise.resolve();
  private readonly changes = new OwnChanges<AlarmMessage>(({ id }) => id);

  constructor(private readonly xid: string | undefined) {}

  /** Answers whether the server has noted it. */
  read(message: AlarmMessage): Promise<boolean> {
    runInAction(() => (message.isView = "1"));
    return this.change(message, { isView: "1" });
  }

  /** The same. */
  remove(message: AlarmMessage): Promise<boolean> {
    const { list } = this;
    const isNoted = this.change(message, { isDelete: "1" });
    list.remove(({ id }) => id === message.id);
    // Nobody can scroll to the next page of an empty list.
    if (list.listDataSource.length === 0 && list.haveMoreData) list.reload();
    return isNoted;
  }

  private async change(message: AlarmMessage, what: Partial<AlarmMessage>): Promise<boolean> {
    const request = askHost(`${MESSAGES}/update`, { ids: message.id, ...what, xid: this.xid });
    const answer = this.changes.hold(message, what, request);
    this.changed = Promise.all([this.changed, answer]);
    return (await answer).ok;
  }

  private async loadPage(page: number): Promise<Page<AlarmMessage> | undefined> {
    // Where one page is counted before a deletion and the next one after it, a message is missing between them.
    await Promise.race([this.changed, new Promise(done => setTimeout(done, PATIENCE))]);
    const answer = await askHost<AlarmMessage[]>(`${MESSAGES}/list`, {
      pageNo: String(page),
      pageSize: String(this.list.pageNum),
      xid: this.xid,
    });
    if (!answer.ok) return undefined;
    const told = listFrom(answer.data);
    const messages = told.map(message => this.changes.addedTo(message));
    // Each message is observable by itself, so reading one redraws one row.
    const rows = messages.filter(({ isDelete }) => isDelete !== "1").map(message => observable(message));
    return { rows, more: told.length === this.list.pageNum };
  }
}

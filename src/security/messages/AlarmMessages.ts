import { observable, runInAction } from "mobx";
import { type Page, PagedList } from "../../common/lists/PagedList";
import { askHost } from "../../common/Requests";
import { listFrom } from "../../common/replies";
import type { AlarmMessage } from "./AlarmMessage";

const MESSAGES = "tessel-ecommunity-api/outapi/switchapi/app/security/msg";

/** How long a list waits for the changes before it, in milliseconds. */
const PATIENCE = 3000;

type Change = { isView: "1" } | { isDelete: "1" };

/** The resident's alarm messages. What is read or deleted changes at once, whatever the server makes of it. */
export class AlarmMessages {
  readonly list = new PagedList<AlarmMessage>(page => this.loadPage(page), { key: ({ id }) => id });
  /** Settles once the server has answered to every change so far. */
  changed: Promise<unknown> = Promise.resolve();
  /** What was done here, by the message's id, unless it has failed. Lists may come that don't know of it yet. */
  private readonly changes = new Map<AlarmMessage["id"], Change>();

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

  private async change({ id: ids }: AlarmMessage, what: Change): Promise<boolean> {
    this.changes.set(ids, what);
    const answer = askHost(`${MESSAGES}/update`, { ids, ...what, xid: this.xid });
    this.changed = Promise.all([this.changed, answer]);
    const { ok } = await answer;
    if (!ok && this.changes.get(ids) === what) this.changes.delete(ids);
    return ok;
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
    const rows = told.flatMap(message => {
      const change = this.changes.get(message.id);
      // Each message is observable by itself, so reading one redraws one row.
      return change && "isDelete" in change ? [] : observable({ ...message, ...change });
    });
    return { rows, more: told.length === this.list.pageNum };
  }
}

import { observable, runInAction } from "mobx";
import { PagedList } from "../../common/lists/PagedList";
import { askHost } from "../../common/Requests";
import { listFrom } from "../../common/replies";
import type { AlarmMessage } from "./AlarmMessage";

const MESSAGES = "tessel-ecommunity-api/outapi/switchapi/app/security/msg";

/** How long the server may take over a change before the list no longer waits for it, in milliseconds. */
const PATIENCE = 3000;

/** The resident's alarm messages. What is read or deleted changes at once, whatever the server makes of it. */
export class AlarmMessages {
  readonly list = new PagedList<AlarmMessage>(page => this.loadPage(page), { key: ({ id }) => id });
  /** Settles once the server should know of every change so far. */
  changed: Promise<unknown> = Promise.resolve();

  constructor(private readonly xid: string | undefined) {}

  read(message: AlarmMessage): void {
    runInAction(() => (message.isView = "1"));
    this.change(message, { isView: "1" });
  }

  remove(message: AlarmMessage): void {
    const { list } = this;
    this.change(message, { isDelete: "1" });
    list.remove(({ id }) => id === message.id);
    // Nobody can scroll to the next page of an empty list.
    if (list.listDataSource.length === 0 && list.haveMoreData) list.reload();
  }

  private change({ id: ids }: AlarmMessage, what: { isView: "1" } | { isDelete: "1" }): void {
    const answer = askHost(`${MESSAGES}/update`, { ids, ...what, xid: this.xid });
    const late = new Promise(done => setTimeout(done, PATIENCE));
    this.changed = Promise.all([this.changed, Promise.race([answer, late])]);
  }

  private async loadPage(page: number): Promise<AlarmMessage[] | undefined> {
    // A page counted before a deletion would bring the message back.
    await this.changed;
    const answer = await askHost<AlarmMessage[]>(`${MESSAGES}/list`, {
      pageNo: String(page),
      pageSize: String(this.list.pageNum),
      xid: this.xid,
    });
    // Each message is observable by itself, so reading one redraws one row.
    return answer.ok ? listFrom(answer.data).map(message => observable(message)) : undefined;
  }
}

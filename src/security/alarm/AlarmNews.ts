import { runInAction } from "mobx";
import { DateFormat } from "../../common/DateFormat";
import { makeStore } from "../../common/makeStore";
import { NewestAnswer } from "../../common/NewestAnswer";
import { askHost } from "../../common/Requests";
import type { Alarm } from "../whenAlarmed";

const COUNT = "tessel-ecommunity-api/outapi/switchapi/app/security/msg/count";

/** Alarms that the resident hasn't looked at yet. */
export class AlarmNews {
  msgCount = 0;
  /** The last alarm that came while the screen is open, until its messages have been read. */
  banner = { shown: false, name: "", time: "" };

  private readonly counts = new NewestAnswer();

  constructor(private readonly xid: string | undefined) {
    makeStore(this, { plain: ["counts"] });
  }

  /** The count stays when the server can't tell it. */
  async refreshMsgCount(): Promise<void> {
    const isNews = this.counts.ask();
    const answer = await askHost<number | string>(COUNT, { xid: this.xid, isView: 0 });
    const count = answer.ok ? Number.parseInt(String(answer.data), 10) : Number.NaN;
    if (!Number.isNaN(count) && isNews(true)) runInAction(() => (this.msgCount = count));
  }

  listenAlarm(alarm?: Alarm): void {
    if (alarm) {
      this.banner.name = alarm.title ?? "";
      this.banner.time = alarm.time ? DateFormat.formatDate(alarm.time, "yyyy-MM-dd hh:mm:ss") : "";
    }
    this.banner.shown = true;
    this.msgCount += 1;
    // It may be missing in a count that is on its way.
    this.counts.outdate();
  }

  hideBanner(): void {
    this.banner.shown = false;
  }
}

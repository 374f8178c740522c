import { runInAction } from "mobx";
import { DateFormat } from "../../common/DateFormat";
import { makeStore } from "../../common/makeStore";
import { askHost } from "../../common/Requests";
import type { Alarm } from "../whenAlarmed";

const COUNT = "tessel-ecommunity-api/outapi/switchapi/app/security/msg/count";

/** Alarms that the resident hasn't looked at yet. */
export class AlarmNews {
  msgCount = 0;
  /** The last alarm that came while the screen is open, until its messages have been read. */
  banner = { shown: false, name: "", time: "" };

  /** Counts what changes the number of messages, or asks for it. */
  private moment = 0;

  constructor(private readonly xid: string | undefined) {
    makeStore(this, { plain: ["moment"] });
  }

  /** The count stays when the server can't tell it. */
  async refreshMsgCount(): Promise<void> {
    const asked = ++this.moment;
    const answer = await askHost<number | string>(COUNT, { xid: this.xid, isView: 0 });
    // An alarm that has come since may be missing in it.
    if (asked !== this.moment) return;
    const count = answer.ok ? Number.parseInt(String(answer.data), 10) : Number.NaN;
    if (!Number.isNaN(count)) runInAction(() => (this.msgCount = count));
  }

  listenAlarm(alarm?: Alarm): void {
    if (alarm) {
      this.banner.name = alarm.title ?? "";
      this.banner.time = alarm.time ? DateFormat.formatDate(alarm.time, "yyyy-MM-dd hh:mm:ss") : "";
    }
    this.banner.shown = true;
    this.msgCount += 1;
    this.moment += 1;
  }

  hideBanner(): void {
    this.banner.shown = false;
  }
}

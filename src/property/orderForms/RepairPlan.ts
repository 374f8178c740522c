import { DateFormat } from "../../common/DateFormat";
import { Loaded } from "../../common/Loaded";
import { makeStore } from "../../common/makeStore";
import { any200, get, type Refused } from "../../common/Requests";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import type { ServiceStaff } from "../forms/ServiceStaff";

const MINUTE = 60_000;

/** When a repair is to be done, and by whom. Both are up to the resident. */
export class RepairPlan {
  appointment?: string = undefined;
  wantsWorker = false;
  worker?: ServiceStaff = undefined;
  /** When the office can first come, in epoch milliseconds. */
  readonly earliest: Loaded<number>;

  /** `refused` tells the resident. */
  constructor(refused: (answer: Refused) => void) {
    this.earliest = new Loaded(
      () => get<number>(ServiceUrlTable.URL_WY2_SERVICE.exceptTime, {}, any200),
      refused,
    );
    makeStore(this, { plain: ["earliest"], ref: ["worker"] });
  }

  /** The first time that will do now. Appointments have no seconds. While the office hasn't told, any will do. */
  first(): number {
    const earliest = Number(this.earliest.data);
    return earliest ? Math.ceil(Math.max(earliest, Date.now()) / MINUTE) * MINUTE : 0;
  }

  /** Answers why a time won't do. */
  appoint(time: Date): string | undefined {
    if (time.getTime() < this.first()) return this.tooEarly();
    this.appointment = DateFormat.formatDate(time.getTime());
    return undefined;
  }

  /** Why the chosen time won't do any more: the form may have been open since then. */
  missed(): string | undefined {
    const time = DateFormat.parserDateString(this.appointment)?.getTime();
    return time && time < Math.min(this.first(), Date.now()) ? this.tooEarly() : undefined;
  }

  private tooEarly(): string {
    return `预约时间不能小于${DateFormat.formatDate(this.first())}`;
  }

  switchWorker(wanted: boolean): void {
    this.wantsWorker = wanted;
  }

  chooseWorker(worker: ServiceStaff): void {
    this.worker = worker;
  }

  /** The order's fields for it. */
  get fields(): object {
    const { wantsWorker, worker, appointment } = this;
    return {
      ...(wantsWorker && { expectPersonName: worker?.userName, expectPersonAccount: worker?.userId }),
      ...(appointment && { startExpectDate: `${appointment}:00` }),
    };
  }
}

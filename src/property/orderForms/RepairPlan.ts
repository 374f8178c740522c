import { runInAction } from "mobx";
import { DateFormat } from "../../common/DateFormat";
import { makeStore } from "../../common/makeStore";
import { type Answer, any200, get } from "../../common/Requests";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import type { ServiceStaff } from "../forms/ServiceStaff";

const MINUTE = 60_000;

/** When a repair is to be done, and by whom. Both are up to the resident. */
export class RepairPlan {
  appointment?: string = undefined;
  wantsWorker = false;
  worker?: ServiceStaff = undefined;
  /** Epoch milliseconds: the present until the office answers. If that fails, any time will do. */
  private earliest?: number = Date.now();

  constructor() {
    makeStore(this, { ref: ["worker"] });
  }

  async loadEarliest(): Promise<Answer<number>> {
    const answer = await get<number>(ServiceUrlTable.URL_WY2_SERVICE.exceptTime, {}, any200);
    runInAction(() => {
      this.earliest = answer.ok ? Number(answer.data) || undefined : undefined;
    });
    return answer;
  }

  /** The first time that will do. Appointments have no seconds. */
  get first(): number {
    return Math.ceil((this.earliest ?? 0) / MINUTE) * MINUTE;
  }

  /** Answers why a time won't do. */
  appoint(time: Date): string | undefined {
    if (time.getTime() < this.first) return this.tooEarly(this.first);
    this.appointment = DateFormat.formatDate(time.getTime());
    return undefined;
  }

  /** Why the chosen time won't do any more: the form may have been open since then. */
  missed(): string | undefined {
    const time = DateFormat.parserDateString(this.appointment)?.getTime();
    const isOver = this.earliest !== undefined && time !== undefined && time < Date.now();
    return isOver ? this.tooEarly(Math.max(this.first, Date.now())) : undefined;
  }

  private tooEarly(first: number): string {
    return `预约时间不能小于${DateFormat.formatDate(first)}`;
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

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
    const earliest = this.first;
    if (time.getTime() < earliest) return `预约时间不能小于${DateFormat.formatDate(earliest)}`;
    this.appointment = DateFormat.formatDate(time.getTime());
    return undefined;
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

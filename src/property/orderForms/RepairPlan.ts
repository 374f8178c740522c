import { makeAutoObservable, observableRef, runInAction } from "mobx";
import { DateFormat } from "../../common/DateFormat";
import { type Answer, any200, get } from "../../common/Requests";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";

const MINUTE = 60_000;

/** Somebody of the office's staff. */
interface Worker {
  userId?: string | number;
  userName?: string;
}

/** When a repair is to be done, and by whom. Both are up to the resident. */
export class RepairPlan {
  appointment?: string = undefined;
  wantsWorker = false;
  worker?: Worker = undefined;
  /** Epoch milliseconds. Until the office has told, nobody comes in the past; where it can't tell, any time will do. */
  private earliest?: number = Date.now();

  constructor() {
    makeAutoObservable(this, { worker: observableRef }, { autoBind: true });
  }

  /** As text, in whole minutes like the appointment. */
  get earliestText(): string {
    return this.earliest ? DateFormat.formatDate(Math.ceil(this.earliest / MINUTE) * MINUTE) : "";
  }

  async loadEarliest(): Promise<Answer<number>> {
    const answer = await get<number>(ServiceUrlTable.URL_WY2_SERVICE.exceptTime, {}, any200);
    runInAction(() => {
      this.earliest = answer.ok ? Number(answer.data) : undefined;
    });
    return answer;
  }

  /** Answers whether that isn't too early. */
  appoint(time: Date): boolean {
    const text = DateFormat.formatDate(time.getTime());
    if (text < this.earliestText) return false;
    this.appointment = text;
    return true;
  }

  switchWorker(wanted: boolean): void {
    this.wantsWorker = wanted;
  }

  chooseWorker(worker: Worker): void {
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

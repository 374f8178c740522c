import { makeAutoObservable } from "mobx";
import { post } from "../../../../common/Requests";
import { ServiceUrlTable } from "../../../../shell/network/ServiceUrlTable";
import { aiotUserId } from "../FB";

/** Whether the estate's security service runs for a family group. */
export class SecurityServiceStore {
  /** 0 or "0" while it runs. */
  isRunning: number | string = 1;
  /** Of the last question. Until one is asked the service counts as not running. */
  state: "asking" | "known" | "failed" = "known";

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** `done` follows in any case. */
  async getIsRunning(groupId: string, done?: () => void): Promise<void> {
    this.state = "asking";
    const answer = await post<{ runningStatus: number | string }>(ServiceUrlTable.GRUOP_URL.findIsRunning, {
      userId: aiotUserId(),
      groupId,
    });
    this.take(answer.ok ? answer.data?.runningStatus : undefined);
    done?.();
  }

  private take(status?: number | string): void {
    this.state = status === undefined ? "failed" : "known";
    if (status !== undefined) this.isRunning = status;
  }
}

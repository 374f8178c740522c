import { runInAction } from "mobx";
import { makeStore } from "../../../common/makeStore";
import { NewestAnswer } from "../../../common/NewestAnswer";
import { type Answer, isUnanswered, post } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { aiotUserId, FB } from "../../../smartHome/FB";

const { GRUOP_URL, COMMUNITY_URL } = ServiceUrlTable;

interface Community {
  config?: { mMngTelephone?: string | null };
}

const STOPPED = 1;

/**
 * Whether the estate's security service runs for a family group, and how its property office is reached. All screens of
 * one flow share one store, so a switch made on one shows on the others at once.
 */
export class SecurityServiceStore {
  /** Of the last question. Until one is asked the service counts as not running. */
  state: "asking" | "known" | "failed" = "known";
  /** None until it is known; an office may have no number. */
  propertyInfo: { phone?: string | null } | undefined = undefined;

  private status: number | string = STOPPED;
  private groupId?: string = undefined;
  private unitId?: string = undefined;
  private readonly answers = new NewestAnswer();

  constructor() {
    makeStore(this, { plain: ["answers", "groupId", "unitId"] });
  }

  /** 0 or "0" while it runs. */
  get isRunning(): number | string {
    return this.status;
  }

  /** Known after a switch that was accepted. A reply that is still on its way tells of the time before. */
  set isRunning(status: number | string) {
    this.answers.outdate();
    this.status = status;
    this.state = "known";
  }

  get runs(): boolean {
    return String(this.status) === "0";
  }

  async getIsRunning(groupId: string): Promise<void> {
    const counts = this.answers.ask();
    const isNew = groupId !== this.groupId;
    if (isNew) this.status = STOPPED;
    // What is known of a group stays on its screens while it is asked for again.
    if (isNew || this.state === "failed") this.state = "asking";
    this.groupId = groupId;
    const body = { userId: aiotUserId(), groupId };
    const answer = await post<{ runningStatus?: number | string } | null>(GRUOP_URL.findIsRunning, body);
    if (groupId !== this.groupId || !counts(answer.ok)) return;
    runInAction(() => {
      this.state = answer.ok ? "known" : "failed";
      // A service that was never started has no state.
      if (answer.ok) this.status = answer.data?.runningStatus ?? STOPPED;
    });
  }

  /** What is known of the same community stays when it can't be asked again. */
  async getPropertyInfo(unitId: string): Promise<void> {
    if (unitId !== this.unitId) this.propertyInfo = undefined;
    this.unitId = unitId;
    const answer = await post<Community | null>(COMMUNITY_URL.queryunit, { xid: FB().xid, unitId });
    if (answer.ok && unitId === this.unitId)
      runInAction(() => (this.propertyInfo = { phone: answer.data?.config?.mMngTelephone }));
  }

  /**
   * Starts the service, or ends it. Where no answer came it may have been switched all the same, and is asked how it
   * stands.
   */
  async runService(groupId: string, runs: boolean): Promise<Answer<unknown>> {
    const body = { userId: aiotUserId(), groupId, isAllow: runs ? "0" : "1" };
    const answer = await post(GRUOP_URL.isRunService, body);
    if (answer.ok) this.isRunning = runs ? 0 : 1;
    else if (isUnanswered(answer)) this.getIsRunning(groupId);
    return answer;
  }
}

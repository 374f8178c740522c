import { runInAction } from "mobx";
import { indicate } from "../../../common/indicator";
import { LatestQuestion } from "../../../common/LatestQuestion";
import { makeStore } from "../../../common/makeStore";
import { type Answer, isUnanswered } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { AIoTManager } from "../../../host/AIoTManager";
import type { SecurityDevice } from "../sensors/SecurityDevice";
import type { AlarmStatPoint, StatType } from "./AlarmPlot";
import { FamilySecurityModel } from "./FamilySecurityModel";

const UNKNOWN = 2;

const listOf = { 1: "statDataDay", 2: "statDataWeek", 3: "statDataMonth" } as const;

/**
 * The sensors of one family group, whether they are armed, and how many alarms there were. Another group gets a store of
 * its own, so that nothing of one home can stand under the name of another.
 */
export class FamilySecurityStore {
  devices: SecurityDevice[] = [];
  devicesState: "asking" | "known" | "failed" = "asking";
  /** 1 all sensors armed, 0 none, 2 some of them or unknown. */
  isAlarm: number | string = UNKNOWN;
  statType: StatType = 1;
  isShowStatData = false;
  /** Missing until they arrive. */
  statDataDay: AlarmStatPoint[] | undefined = undefined;
  statDataWeek: AlarmStatPoint[] | undefined = undefined;
  statDataMonth: AlarmStatPoint[] | undefined = undefined;
  /** The periods whose last question failed. */
  readonly failedStats = new Set<StatType>();

  readonly homeUseModel = new FamilySecurityModel();
  private readonly lists = new LatestQuestion();
  private readonly states = new LatestQuestion();

  constructor() {
    makeStore(this, {
      plain: ["homeUseModel", "lists", "states"],
      ref: ["devices", "statDataDay", "statDataWeek", "statDataMonth"],
    });
  }

  get dataSource(): SecurityDevice[] {
    return this.devices.slice();
  }

  /** The counts of the period that is shown. */
  get statData(): AlarmStatPoint[] | undefined {
    return this[listOf[this.statType]];
  }

  async getDevices(userId: string, groupId: string): Promise<void> {
    const isLatest = this.lists.ask();
    const answer = await this.homeUseModel.securityList(userId, groupId);
    if (!isLatest()) return;
    runInAction(() => {
      this.devicesState = answer.ok ? "known" : "failed";
      if (answer.ok) this.devices = listFrom(answer.data);
    });
  }

  async getSecurityAutoState(userId: string, groupId: string): Promise<void> {
    const isLatest = this.states.ask();
    const answer = await this.homeUseModel.getSecurityAutoState(userId, groupId);
    if (isLatest()) this.setAlarm(answer.ok ? answer.data : UNKNOWN);
  }

  /** Arms all sensors with 1, disarms them with 0, unless they are so already. Others may have switched them. */
  async updateSecurityAutoState(userId: string, groupId: string, state: 0 | 1): Promise<Answer<unknown>> {
    const model = this.homeUseModel;
    // A second command must not overtake this one.
    const end = indicate(AIoTManager, true);
    const holds = (told: unknown) => String(told) === String(state);
    const now = holds(this.isAlarm) ? await model.getSecurityAutoState(userId, groupId) : undefined;
    const isDone = now?.ok && holds(now.data);
    const answer = isDone ? now : await model.updateSecurityAutoState(userId, groupId, state);
    // What is still on its way tells of the time before.
    this.states.forget();
    this.setAlarm(answer.ok ? state : UNKNOWN);
    // Some sensors may have stayed as they were, or all have been switched while only the answer got lost.
    if (answer.ok || isUnanswered(answer)) this.getSecurityAutoState(userId, groupId);
    this.getDevices(userId, groupId);
    end();
    return answer;
  }

  async getDeviceAlarmStatData(statType: StatType, groupId: string): Promise<void> {
    const answer = await this.homeUseModel.getDeviceAlarmStatData(statType, groupId);
    runInAction(() => {
      if (!answer.ok) {
        this.failedStats.add(statType);
        return;
      }
      this[listOf[statType]] = listFrom(answer.data);
      this.failedStats.delete(statType);
    });
  }

  private setAlarm(isAlarm: number | string): void {
    this.isAlarm = isAlarm;
  }
}

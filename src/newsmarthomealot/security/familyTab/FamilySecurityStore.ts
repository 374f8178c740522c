import { runInAction } from "mobx";
import { indicate } from "../../../common/indicator";
import { Loaded } from "../../../common/Loaded";
import { makeStore } from "../../../common/makeStore";
import { NewestAnswer } from "../../../common/NewestAnswer";
import { type Answer, isUnanswered } from "../../../common/Requests";
import { listed, listFrom } from "../../../common/replies";
import { AIoTManager } from "../../../host/AIoTManager";
import type { SecurityDevice } from "../sensors/SecurityDevice";
import type { AlarmStatPoint, StatType } from "./AlarmPlot";
import { FamilySecurityModel } from "./FamilySecurityModel";

const UNKNOWN = 2;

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
  readonly statData: Record<StatType, Loaded<AlarmStatPoint[]>>;

  readonly homeUseModel = new FamilySecurityModel();
  private readonly lists = new NewestAnswer();
  private readonly states = new NewestAnswer();

  constructor(groupId = "") {
    const statistics = (period: StatType) =>
      new Loaded(() => listed(this.homeUseModel.getDeviceAlarmStatData(period, groupId)));
    this.statData = { 1: statistics(1), 2: statistics(2), 3: statistics(3) };
    makeStore(this, { plain: ["statData", "homeUseModel", "lists", "states"], ref: ["devices"] });
  }

  get dataSource(): SecurityDevice[] {
    return this.devices.slice();
  }

  async getDevices(userId: string, groupId: string): Promise<void> {
    const counts = this.lists.ask();
    const answer = await this.homeUseModel.securityList(userId, groupId);
    if (!counts(answer.ok)) return;
    runInAction(() => {
      this.devicesState = answer.ok ? "known" : "failed";
      if (answer.ok) this.devices = listFrom(answer.data);
    });
  }

  async getSecurityAutoState(userId: string, groupId: string): Promise<void> {
    const counts = this.states.ask();
    const answer = await this.homeUseModel.getSecurityAutoState(userId, groupId);
    if (counts(answer.ok)) this.setAlarm(answer.ok ? answer.data : UNKNOWN);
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
    this.forget(answer.ok ? state : UNKNOWN);
    // Some sensors may have stayed as they were, or all have been switched while only the answer got lost.
    if (answer.ok || isUnanswered(answer)) this.getSecurityAutoState(userId, groupId);
    this.getDevices(userId, groupId);
    end();
    return answer;
  }

  /** Something has been armed, or disarmed. Until the sensors have told again nobody knows which of them are. */
  forget(isAlarm: number = UNKNOWN): void {
    this.lists.outdate();
    this.states.outdate();
    this.isAlarm = isAlarm;
    this.devicesState = "asking";
  }

  private setAlarm(isAlarm: number | string): void {
    this.isAlarm = isAlarm;
  }
}

import { makeStore } from "../../../common/makeStore";
import { type Answer, isUnanswered, type Refused } from "../../../common/Requests";
import { listed } from "../../../common/replies";
import { sameHouse } from "../../base/requests/sameHouse";
import { TimeChoice } from "../time/TimeChoice";
import type { DeviceTiming, FeebiTimer, TimingDevice } from "./FeebiTimer";
import { FeebiTimingModel, type NewTimer } from "./FeebiTimingModel";

export const timerActions = [
  { name: "开", data1: 1 },
  { name: "关", data1: 0 },
];
export type TimerAction = (typeof timerActions)[number];

const done: Answer<unknown> = { ok: true, data: undefined, reply: {} };

/** In our own words, whatever the gateway says. */
const failed = (desc: string): Refused => ({ ok: false, reply: { desc }, desc });

const isSame = (held: FeebiTimer, timer: NewTimer): boolean =>
  (["workMode", "h", "m", "data1"] as const).every(field => Number(held[field]) === Number(timer[field]));

const idOf = ({ timerId }: Pick<FeebiTimer, "timerId">): string => String(timerId);

/** A timer while a resident sets it: a new one of a device, or one that the device has. */
export class TimerEdit {
  readonly time: TimeChoice;
  action?: TimerAction;
  private readonly model = new FeebiTimingModel();
  private readonly isHere = sameHouse();
  /** The gateway has the old timer no more, and maybe no new one yet. */
  private isDeleted = false;
  /** The timers that there were before the gateway was first asked for the new one. */
  private before?: string[] = undefined;

  constructor(
    private readonly device: TimingDevice,
    private readonly timer?: DeviceTiming,
  ) {
    this.time = new TimeChoice(timer);
    this.action = timer && timerActions.find(({ data1 }) => data1 === Number(timer.data1));
    makeStore(this, { plain: ["time", "model", "isHere", "isDeleted", "before", "device", "timer"] });
  }

  choose(action: TimerAction): void {
    this.action = action;
  }

  /**
   * The gateway can't change a timer: the old one goes before the new one comes. Whoever is left without either has to
   * know: nothing turns the device on or off any more.
   */
  async save({ data1 }: TimerAction): Promise<Answer<unknown>> {
    // Asked first: once the old timer is gone nothing may hold up the new one.
    const held = await this.timers();
    if (!held.ok || (this.timer && !(await this.deleteOld(this.timer)))) return this.notAdded();
    const { workMode, h, m } = this.time;
    const timer = { uId: this.uId, workMode, h, m, data1 };
    return this.isHere() && (await this.add(timer, held.data)) ? done : this.notAdded();
  }

  private notAdded(): Refused {
    if (!this.isDeleted) return failed("添加失败");
    return failed(this.isHere() ? "添加失败，原定时已删除" : "房屋已切换，原定时已删除，新定时未添加");
  }

  /**
   * Without an answer the gateway's list tells: at once, or at the next try. An equal timer may have come from somebody
   * else by then, and does as well. `held` are the timers so far.
   */
  private async add(timer: NewTimer, held: readonly FeebiTimer[]): Promise<boolean> {
    this.before ??= held.map(idOf);
    const isNew = (one: FeebiTimer) => isSame(one, timer) && !this.before?.includes(idOf(one));
    if (held.some(isNew)) return true;
    const added = await this.model.addDeviceTimer(timer);
    if (!isUnanswered(added) || !this.isHere()) return added.ok;
    const now = await this.timers();
    return now.ok && now.data.some(isNew);
  }

  private timers(): Promise<Answer<FeebiTimer[]>> {
    return listed(this.model.getTimingInDevice(this.uId));
  }

  private get uId(): number | string {
    return this.timer?.uId ?? this.device.uId;
  }

  async delete(timer: DeviceTiming): Promise<Answer<unknown>> {
    return (await this.deleteOld(timer)) ? done : failed("删除失败");
  }

  private async deleteOld(timer: DeviceTiming): Promise<boolean> {
    if (!this.isDeleted && this.isHere()) this.isDeleted = (await this.model.deleteDeviceTimer(timer)).ok;
    if (this.isDeleted || !this.isHere()) return this.isDeleted;
    // The gateway refuses what is gone already: deleted elsewhere, or earlier here, though its answer was lost.
    const held = await this.timers();
    this.isDeleted = held.ok && !held.data.map(idOf).includes(idOf(timer));
    return this.isDeleted;
  }
}

import { Creation } from "../../../common/Creation";
import { makeStore } from "../../../common/makeStore";
import type { Answer, Refused } from "../../../common/Requests";
import { listed, listFrom } from "../../../common/replies";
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

/** A timer while a resident sets it: a new one of a device, or one that the device has. */
export class TimerEdit {
  readonly time: TimeChoice;
  action?: TimerAction;
  private readonly model = new FeebiTimingModel();
  /** The gateway has the old timer no more, and maybe no new one yet. */
  private isDeleted = false;
  private readonly creation: Creation<FeebiTimer>;

  constructor(
    private readonly device: TimingDevice,
    private readonly timer?: DeviceTiming,
  ) {
    this.time = new TimeChoice(timer);
    this.creation = new Creation(
      () => listed(this.model.getTimingInDevice(this.uId)),
      ({ timerId }) => timerId,
    );
    this.action = timer && timerActions.find(({ data1 }) => data1 === Number(timer.data1));
    makeStore(this, { plain: ["time", "model", "isDeleted", "creation", "device", "timer"] });
  }

  choose(action: TimerAction): void {
    this.action = action;
  }

  /**
   * The gateway can't change a timer: the old one goes before the new one comes. Whoever is left without either has to
   * know: nothing turns the device on or off any more.
   */
  async save({ data1 }: TimerAction): Promise<Answer<unknown>> {
    const isHere = sameHouse();
    if (this.timer && !(await this.delete(this.timer)).ok) return failed("添加失败");
    if (!isHere()) return failed("房屋已切换，原定时已删除，新定时未添加");
    const { workMode, h, m } = this.time;
    const wanted = { uId: this.uId, workMode, h, m, data1 };
    const added = await this.creation.make(
      async () => (isHere() ? this.model.addDeviceTimer(wanted) : failed("添加失败")),
      held => isSame(held, wanted),
    );
    if (added.ok) return added;
    return failed(this.isDeleted ? "添加失败，原定时已删除" : "添加失败");
  }

  private get uId(): number | string {
    return this.timer?.uId ?? this.device.uId;
  }

  async delete(timer: DeviceTiming): Promise<Answer<unknown>> {
    const isHere = sameHouse();
    const deleted = this.isDeleted ? done : await this.model.deleteDeviceTimer(timer);
    // The gateway refuses what is gone already: deleted elsewhere, or earlier here, though its answer was lost.
    this.isDeleted = deleted.ok || (isHere() && (await this.isGone(timer)));
    return this.isDeleted ? done : failed("删除失败");
  }

  private async isGone({ uId, timerId }: DeviceTiming): Promise<boolean> {
    const timers = await this.model.getTimingInDevice(uId);
    return timers.ok && !listFrom(timers.data).some(timer => String(timer.timerId) === String(timerId));
  }
}

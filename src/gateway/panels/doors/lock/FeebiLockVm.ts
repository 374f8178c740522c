import { makeStore } from "../../../../common/makeStore";
import { type Answer, isUnanswered } from "../../../../common/Requests";
import { whole } from "../../../../common/whole";
import type { AppEvents } from "../../../../host/events";
import { FeebiRequestCode } from "../../../base/FeebiRequestCode";
import type { FeebiDevice } from "../../../base/records";
import { sdkRequest } from "../../../base/requests/sdkRequest";

/** How long a woken lock can be opened from afar, in milliseconds. */
const AWAKE = 60_000;

/** Locks whose last order nobody has answered, until they are woken again: their doors may stand open. */
const unheard = new Set<string>();

/** A door lock of the gateway. */
export class FeebiLockVm {
  /** Somebody has woken the lock: for about a minute it can be opened from afar. */
  isControl = false;
  private wokenAt = 0;

  constructor(readonly device: FeebiDevice) {
    makeStore(this, { plain: ["device", "wokenAt"] });
  }

  /** The gateway's answer comes by an event, like all later news of the lock. */
  getLockControlState(): void {
    this.noticeSleep();
    sdkRequest(FeebiRequestCode.GET_DOORLOCK_CONTROLABLE, { device: { ...this.device } });
  }

  followLock({ uid, state }: AppEvents["onLockControlState"]): void {
    if (String(uid) !== String(this.device.uId)) return;
    this.noticeSleep();
    const isAwake = Number(state) === 1;
    if (isAwake && !this.isControl) unheard.delete(String(uid));
    this.isControl = isAwake;
    this.wokenAt = Date.now();
  }

  /** The phone may have slept when the lock fell asleep. */
  private noticeSleep(): void {
    if (Date.now() - this.wokenAt > AWAKE) this.sleep();
  }

  /** After an opening the lock has to be woken anew. */
  sleep(): void {
    this.isControl = false;
  }

  /**
   * Opens the door. The password is in this request alone. An answer without a reply leaves open whether it has opened: a
   * lock that has done so unheard refuses the next order, and a refusal that comes after a sleep may be no word of the lock.
   */
  async setDoorLockState(password: string): Promise<Answer<unknown>> {
    const { uId, snid } = whole(this.device);
    const lock = String(uId);
    const sent = Date.now();
    const command = { uId, state: 1, password, snid };
    const answer = await sdkRequest(FeebiRequestCode.SET_DOORLOCK_STATE, command);
    if (answer.ok) unheard.delete(lock);
    else if (isUnanswered(answer) || Date.now() - sent > AWAKE) unheard.add(lock);
    return answer.ok || !unheard.has(lock) ? answer : { ok: false, desc: answer.desc };
  }
}

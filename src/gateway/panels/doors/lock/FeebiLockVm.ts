import { makeStore } from "../../../../common/makeStore";
import type { Answer } from "../../../../common/Requests";
import type { AppEvents } from "../../../../host/events";
import { FeebiRequestCode } from "../../../base/FeebiRequestCode";
import type { FeebiDevice } from "../../../base/records";
import { sdkRequest } from "../../../base/requests/sdkRequest";

/** How long a woken lock can be opened from afar, in milliseconds. */
const AWAKE = 60_000;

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
    // The phone may have slept when the lock fell asleep.
    if (Date.now() - this.wokenAt > AWAKE) this.sleep();
    sdkRequest(FeebiRequestCode.GET_DOORLOCK_CONTROLABLE, { device: { ...this.device } });
  }

  followLock({ uid, state }: AppEvents["onLockControlState"]): void {
    if (String(uid) !== String(this.device.uId)) return;
    this.isControl = Number(state) === 1;
    this.wokenAt = Date.now();
  }

  /** After an opening the lock has to be woken anew. */
  sleep(): void {
    this.isControl = false;
  }

  /** Opens the door. The password is in this request alone. An answer without a reply leaves open whether it has opened. */
  setDoorLockState(password: string): Promise<Answer<unknown>> {
    const { uId, snid } = this.device;
    const command = { uId, state: 1, password, snid };
    return sdkRequest(FeebiRequestCode.SET_DOORLOCK_STATE, command);
  }
}

import { runInAction } from "mobx";
import { makeStore } from "../../../common/makeStore";
import { NewestAnswer } from "../../../common/NewestAnswer";
import type { FeebiDevice } from "../../base/records";
import { setPushOption } from "../../base/requests/pushOption";
import { askVendor, type GatewayAccount } from "../../base/requests/vendorCloud";

/** Whether the cloud of the gateway's maker sends a door lock's news to phones. */
export class PushOption {
  /** 1: it does. Nothing while nobody knows. */
  doorLockState?: number | string = undefined;
  hasFailed = false;
  private readonly answers = new NewestAnswer();

  constructor(
    private readonly device: FeebiDevice,
    private readonly gateway: GatewayAccount,
  ) {
    makeStore(this, { plain: ["answers", "device", "gateway"] });
  }

  async getSensorConditionedState(): Promise<void> {
    const counts = this.answers.ask();
    this.hasFailed = false;
    const reply = await askVendor<{ total?: number | string }>("c2/jpush.php", this.gateway, {
      uid: String(this.device.uId),
    });
    const isTold = reply?.total !== undefined;
    if (!counts(isTold)) return;
    runInAction(() => {
      this.doorLockState = reply?.total;
      this.hasFailed = !isTold;
    });
  }

  async setSensorConditioned(): Promise<void> {
    const pushoption = Number(this.doorLockState) === 0 ? 1 : 0;
    const isDone = await setPushOption(this.gateway, this.device, pushoption);
    // An answer that is still on its way may be older than the change.
    this.answers.outdate();
    // A lost one leaves open what holds now.
    if (!isDone) return this.getSensorConditionedState();
    runInAction(() => {
      this.doorLockState = pushoption;
    });
  }
}

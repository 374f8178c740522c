import { makeAutoObservable, runInAction } from "mobx";
import type { FeebiDevice } from "../../base/records";
import { decrypted, postToVendor } from "../../base/requests/vendorCloud";

/** How the cloud of the gateway's maker knows this app. */
const APP = { AppTAG: 0, AppSN: 23, AppLan: 0 };

/** A gateway's account, and its password as cipher text. */
export interface GatewayAccount {
  gatewayName: string;
  gatewayPwd: string;
}

/** Whether the cloud of the gateway's maker sends a door lock's news to phones. */
export class PushOption {
  /** 1: it does. Nothing before the cloud has told. */
  doorLockState?: number | string = undefined;
  hasFailed = false;

  constructor(
    private readonly device: FeebiDevice,
    private readonly gateway: GatewayAccount,
  ) {
    makeAutoObservable<this, "device" | "gateway">(
      this,
      { device: false, gateway: false },
      { autoBind: true },
    );
  }

  async getSensorConditionedState(): Promise<void> {
    this.hasFailed = false;
    const reply = await this.post<{ total?: number | string }>();
    runInAction(() => {
      if (reply?.total === undefined) this.hasFailed = true;
      else this.doorLockState = reply.total;
    });
  }

  async setSensorConditioned(): Promise<void> {
    const pushoption = Number(this.doorLockState) === 0 ? 1 : 0;
    const reply = await this.post<{ ErrorMsg?: string }>({ pushoption, ...APP });
    if (reply?.ErrorMsg !== "Success") return;
    runInAction(() => {
      this.doorLockState = pushoption;
    });
  }

  /** The plain password exists only while it is sent. */
  private async post<T extends object>(change: Record<string, number> = {}): Promise<T | undefined> {
    const { gatewayName: userNo, gatewayPwd } = this.gateway;
    const userPass = await decrypted(gatewayPwd);
    if (!userPass) return undefined;
    return postToVendor<T>("c2/jpush.php", { userNo, userPass, uid: String(this.device.uId), ...change });
  }
}

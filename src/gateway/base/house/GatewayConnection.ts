import { DevovuVazaroz } from "../../../host/DevovuVazaroz";
import { FB, whileLoggedIn } from "../../../smartHome/FB";
import { FeebiRequestCode } from "../FeebiRequestCode";
import { sdkRequest } from "../requests/sdkRequest";
import { decrypted } from "../requests/vendorCloud";

/** The SDK's connection to a gateway. It has one at a time, and whatever it is asked goes to that one. */
class GatewayConnection {
  private account = "";
  private opening: Promise<unknown> = Promise.resolve();

  /** Connects to the gateway of the house on screen, by its password's cipher text; answers whether it did. */
  async open(account: string, cipher: string): Promise<boolean> {
    if (account !== this.account) this.release();
    // A connection that another house has asked for must not come after this one.
    await whileLoggedIn(this.opening);
    const opening = this.connect(account, cipher);
    this.opening = opening;
    return whileLoggedIn(opening);
  }

  private async connect(account: string, cipher: string): Promise<boolean> {
    const login = FB();
    const pwd = cipher && (await decrypted(cipher));
    if (!pwd || FB() !== login) return false;
    const gateway = { houseId: "111", account, pwd };
    const { ok } = await sdkRequest(FeebiRequestCode.DEVICE_CONNECT_GATEWAY, gateway);
    if (ok && FB() === login) this.account = account;
    else this.release();
    return ok;
  }

  release(): void {
    this.account = "";
    DevovuVazaroz.clearAll();
  }
}

/** It outlives the home: one that is opened again may find the last one's connection still on its way. */
export const gatewayConnection = new GatewayConnection();

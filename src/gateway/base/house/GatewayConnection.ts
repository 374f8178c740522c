import { DevovuVazaroz } from "../../../host/DevovuVazaroz";
import { FB, whileInHouse } from "../../../smartHome/FB";
import { FeebiRequestCode } from "../FeebiRequestCode";
import { sdkRequest } from "../requests/sdkRequest";
import { decrypted } from "../requests/vendorCloud";

/** How long a house waits for the connection of the one before, in milliseconds: its gateway may never answer. */
const PATIENCE = 3000;

interface Wish {
  account: string;
  /** The connection was lost to one that another house had asked for. */
  onLost(): void;
}

const NONE: Wish = { account: "", onLost() {} };

/** The SDK's connection to a gateway. It has one at a time, and whatever it is asked goes to that one. */
class GatewayConnection {
  private wish = NONE;
  private opening: Promise<unknown> = Promise.resolve();

  /**
   * Connects to the gateway of the house on screen, by its password's cipher text; answers whether it did. A connection
   * that there is already outlives a failure.
   */
  async open(wish: Wish, cipher: string): Promise<boolean> {
    if (wish.account !== this.wish.account) this.release();
    // A connection that another house has asked for should not come after this one.
    const patience = new Promise(done => setTimeout(done, PATIENCE));
    await whileInHouse(Promise.race([this.opening, patience]));
    this.wish = wish;
    const opening = this.connect(wish.account, cipher);
    this.opening = opening;
    return whileInHouse(opening);
  }

  private async connect(account: string, cipher: string): Promise<boolean> {
    const login = FB();
    const pwd = cipher && (await decrypted(cipher));
    if (!pwd || FB() !== login) return false;
    const gateway = { houseId: "111", account, pwd };
    const { ok } = await sdkRequest(FeebiRequestCode.DEVICE_CONNECT_GATEWAY, gateway);
    const { wish } = this;
    // The SDK has turned to a gateway that nobody wants any more. Letting go of it lets go of the wanted one, too.
    if (ok && wish.account !== account) {
      this.release();
      wish.onLost();
    }
    return ok;
  }

  release(): void {
    this.wish = NONE;
    DevovuVazaroz.clearAll();
  }
}

/** It outlives the home: one that is opened again may find the last one's connection still on its way. */
export const gatewayConnection = new GatewayConnection();

import { makeStore } from "../../../common/makeStore";
import type { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { NO_REPLY, type Refused } from "../../../common/Requests";
import { shared } from "../../../common/shared";
import { events, HomeChange } from "../../../host/events";
import { random } from "../../../phone/random";
import { userInGroup } from "../../../smartHome/FB";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { AloTDevicesManageVm } from "../../devices/management/AloTDevicesManageVm";
import type { IrVirtualDevice } from "./records";
import { createRemote, deleteRemote } from "./remoteRequests";

interface Wanted {
  blaster: AIoTDeviceRecord;
  productKey: string;
  /** The brand's, where its code sets are to be tried. */
  serialNum?: string | number;
}

/**
 * The remote that a screen creates as it opens, and that only stays when the resident finishes it. Its screen shows the
 * remote and whether creating it has failed, and tells the reason.
 */
export class NewRemote {
  device?: IrVirtualDevice = undefined;
  hasFailed = false;
  private isDiscarded = false;

  constructor(
    private readonly screen: Pick<AIoTBasePage, "tell">,
    private readonly wanted: Wanted,
  ) {
    makeStore(this, { plain: ["screen", "wanted", "isDiscarded"], ref: ["device"] });
  }

  /** Answers with the remote once it exists, and with nothing when it was refused or is no longer wanted. */
  async create(): Promise<IrVirtualDevice | undefined> {
    const { blaster, productKey, serialNum } = this.wanted;
    const desc = { sn: blaster.sn, serialNum };
    this.hasFailed = false;
    const answer = await createRemote(blaster, { uuid: String(random() * 1000), productKey, desc });
    if (answer.ok) this.take(answer.data?.[0]);
    else this.fail(answer);
    return this.device;
  }

  /**
   * The resident keeps it, so far under this name. It is saved at once, because the detail page that follows saves only
   * what is changed there.
   */
  keepAs(deviceName: string): void {
    const { device } = this;
    if (!device) return;
    device.deviceName = deviceName;
    const body = { ...userInGroup(), deviceName, deviceId: device.deviceId };
    new AloTDevicesManageVm().deviceModifyName(body, () => events.emit("updateMain", HomeChange.devices));
  }

  /** The resident has left without finishing it. One that is still being created is deleted when it comes. */
  discard(): void {
    this.isDiscarded = true;
    const { device } = this;
    this.device = undefined;
    if (device) deleteRemote(device.deviceId);
  }

  private take(remote?: IrVirtualDevice): void {
    if (!remote) {
      this.fail({ ok: false, desc: NO_REPLY });
      return;
    }
    this.device = shared(remote);
    if (this.isDiscarded) this.discard();
  }

  private fail(refused: Refused): void {
    this.hasFailed = true;
    this.screen.tell(refused);
  }
}

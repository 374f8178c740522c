import { Creation } from "../../../common/Creation";
import { makeStore } from "../../../common/makeStore";
import type { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { type Answer, isUnanswered, NO_REPLY, type Refused } from "../../../common/Requests";
import { shared } from "../../../common/shared";
import { events, HomeChange } from "../../../host/events";
import { random } from "../../../phone/random";
import { userInGroup } from "../../../smartHome/FB";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { AloTDevicesManageVm } from "../../devices/management/AloTDevicesManageVm";
import type { IrVirtualDevice } from "./records";
import { askRemotes, createRemote, deleteRemote } from "./remoteRequests";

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
  private isKept = false;
  private isDiscarded = false;
  /** What a try has made of which nothing was heard. */
  private lost?: IrVirtualDevice = undefined;
  /** A tapped message may make another home current, and close the screen. */
  private readonly home = userInGroup();
  private readonly creation: Creation<IrVirtualDevice>;

  constructor(
    private readonly screen: Pick<AIoTBasePage, "tell">,
    private readonly wanted: Wanted,
  ) {
    this.creation = new Creation(
      () => askRemotes(wanted.blaster.deviceId, this.home),
      ({ deviceId }) => deviceId,
    );
    makeStore(this, {
      plain: ["screen", "wanted", "isKept", "isDiscarded", "lost", "home", "creation"],
      ref: ["device"],
    });
  }

  /** Answers with the remote once it exists, and with nothing when it was refused or is no longer wanted. */
  async create(): Promise<IrVirtualDevice | undefined> {
    this.hasFailed = false;
    const made = await this.find();
    const answer = made.ok && !made.data ? await this.make() : made;
    if (answer.ok) this.take(answer.data);
    else this.fail(answer);
    if (this.isDiscarded) this.discard();
    return this.device;
  }

  /** The one that came with an earlier try, of which nothing was heard. */
  private async find(): Promise<Answer<IrVirtualDevice | undefined>> {
    return this.lost ? { ok: true, data: this.lost, reply: {} } : this.creation.find(this.isIt);
  }

  private isIt({ productKey }: IrVirtualDevice): boolean {
    return productKey === this.wanted.productKey;
  }

  private async make(): Promise<Answer<IrVirtualDevice | undefined>> {
    const { blaster, productKey, serialNum } = this.wanted;
    const desc = { sn: blaster.sn, serialNum };
    const entry = { uuid: String(random() * 1000), productKey, desc };
    const answer = this.creation.heard(await createRemote(this.home, blaster, entry));
    if (isUnanswered(answer))
      this.creation.findAtOnce(this.isIt).then(lost => {
        this.lost = lost;
      });
    return answer.ok ? { ...answer, data: answer.data?.[0] } : answer;
  }

  /**
   * The resident keeps it, so far under this name. It is saved at once, because the detail page that follows saves only
   * what is changed there.
   */
  keepAs(deviceName: string): void {
    const { device } = this;
    if (!device) return;
    this.keep();
    device.deviceName = deviceName;
    const body = { ...this.home, deviceName, deviceId: device.deviceId };
    new AloTDevicesManageVm().deviceModifyName(body, () => events.emit("updateMain", HomeChange.devices));
  }

  keep(): void {
    this.isKept = true;
  }

  /** Its screen has closed. Unfinished, it goes; one that is still being created is deleted when it comes. */
  async discard(): Promise<void> {
    if (this.isKept) return;
    this.isDiscarded = true;
    const { device, hasFailed } = this;
    this.device = undefined;
    const lost = hasFailed ? await this.find() : undefined;
    const remote = lost?.ok ? lost.data : device;
    if (remote) deleteRemote(this.home, remote.deviceId);
  }

  private take(remote?: IrVirtualDevice): void {
    if (!remote) {
      this.fail({ ok: false, desc: NO_REPLY });
      return;
    }
    this.device = shared(remote);
  }

  private fail(refused: Refused): void {
    this.hasFailed = true;
    this.screen.tell(refused);
  }
}

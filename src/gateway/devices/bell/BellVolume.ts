import { runInAction } from "mobx";
import { indicate } from "../../../common/indicator";
import { LatestQuestion } from "../../../common/LatestQuestion";
import { makeStore } from "../../../common/makeStore";
import { NetworkManager } from "../../../host/NetworkManager";
import { isAndroid } from "../../../phone/device";
import { DoorBellModel } from "../../../smartHome/doorBell/DoorBellModel";
import type { DoorBell } from "./DoorBell";

/** The loudest of a bell's steps; the lowest is 0. */
const LOUDEST = 9;

/** How loud a door bell rings. */
export class BellVolume {
  /** The bell hasn't told it. */
  hasFailed = false;
  private isChosen = false;
  private readonly model = new DoorBellModel();
  private readonly orders = new LatestQuestion();
  private lastOrder: Promise<string | undefined> = Promise.resolve(undefined);

  constructor(
    private readonly bell: DoorBell,
    private step: number,
  ) {
    makeStore(this, { plain: ["model", "bell", "orders", "lastOrder"] });
  }

  /** In per cent. */
  get _volume(): number {
    return Math.floor((Math.min(this.step, LOUDEST) / LOUDEST) * 100);
  }

  private get access() {
    const { deviceNo = "", pwd = "", isNoEncrypt } = this.bell;
    return { deviceID: deviceNo, devicePassword: pwd, isNoEncrypt };
  }

  async getDeviceInfo(): Promise<void> {
    this.hasFailed = false;
    const volume = (await this.model.getDeviceInfo(this.access))?.data?.volume;
    // By now the resident may have chosen another one.
    if (this.isChosen) return;
    runInAction(() => {
      this.hasFailed = volume === undefined;
      this.step = volume ?? this.step;
    });
  }

  /** Shows the step at a place of the slider, from 0 to 1. */
  choose(place: number): void {
    this.isChosen = true;
    this.hasFailed = false;
    this.step = Math.round(LOUDEST * place);
  }

  /**
   * One order after the other: a slow one would undo what has been chosen since. Only the latest waits its turn. Answers
   * with what keeps the bell from hearing it, in the resident's words.
   */
  setDoorBellVolume(): Promise<string | undefined> {
    const isLatest = this.orders.ask();
    this.lastOrder = this.lastOrder.then(() => (isLatest() ? this.send() : undefined));
    return this.lastOrder;
  }

  /** Sends what has been chosen by the time that the bell is known to be there. Whether it takes it isn't told. */
  private async send(): Promise<string | undefined> {
    const end = indicate(NetworkManager);
    const refusal = await this.offlineText();
    if (!refusal) await this.model.setDoorBellVolume({ ...this.access, volume: this.step });
    end();
    return refusal;
  }

  /** Only an iPhone asks the bell itself. */
  private async offlineText(): Promise<string | undefined> {
    const { deviceNo = "", nNetState } = this.bell;
    const offline = "门铃已离线，修改失败";
    if (isAndroid()) return Number(nNetState) < 0 ? offline : undefined;
    const reply = await this.model.getDoorBellOnlineState(deviceNo);
    if (!reply) return "修改失败";
    return Number.parseInt(String(reply.data?.onlineState), 10) === 0 ? offline : undefined;
  }
}

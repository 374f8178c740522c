import { makeAutoObservable, runInAction } from "mobx";
import { indicate } from "../../../../common/indicator";
import { NetworkManager } from "../../../../host/NetworkManager";
import { DoorBellModel } from "../../../../newsmarthomealot/devices/doorBell/DoorBellModel";
import { isAndroid } from "../../../../phone/device";
import type { DoorBell } from "./DoorBell";

/** The loudest of a bell's steps; the lowest is 0. */
const LOUDEST = 9;

const toast = (desc: string): void => NetworkManager.logErrorMsg({ desc });

/** How loud a door bell rings. */
export class BellVolume {
  /** The bell hasn't told it. */
  hasFailed = false;
  private isChosen = false;
  private readonly model = new DoorBellModel();

  constructor(
    private readonly bell: DoorBell,
    private step: number,
  ) {
    makeAutoObservable<this, "model" | "bell">(this, { model: false, bell: false }, { autoBind: true });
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
    const volume = await new Promise<number | undefined>(told =>
      this.model.getDeviceInfo(
        this.access,
        ({ data }) => told(data?.volume),
        () => told(undefined),
      ),
    );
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

  /** Sends what has been chosen by the time that the bell is known to be there. Whether it takes it isn't told. */
  async setDoorBellVolume(): Promise<void> {
    const end = indicate(NetworkManager);
    const refusal = await this.offlineText();
    const order = { ...this.access, volume: this.step };
    if (!refusal) await new Promise<unknown>(done => this.model.setDoorBellVolume(order, done, done));
    // The indicator's end could take a toast along.
    end();
    if (refusal) toast(refusal);
  }

  /** Only an iPhone asks the bell itself. */
  private async offlineText(): Promise<string | undefined> {
    const { deviceNo = "", nNetState } = this.bell;
    const offline = "门铃已离线，修改失败";
    if (isAndroid()) return Number(nNetState) < 0 ? offline : undefined;
    return new Promise(told =>
      this.model.getDoorBellOnlineState(
        { deviceId: deviceNo },
        state => told(Number.parseInt(String(state?.onlineState), 10) === 0 ? offline : undefined),
        () => told("修改失败"),
      ),
    );
  }
}

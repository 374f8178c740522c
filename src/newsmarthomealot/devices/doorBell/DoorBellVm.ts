import { makeAutoObservable, observableRef } from "mobx";
import type { BasePage } from "../../../common/pages/BasePage";
import { isAndroid } from "../../../phone/device";
import { type DoorBellLanRecord, DoorBellModel, type NewPassword } from "./DoorBellModel";

type Body<Operation extends keyof DoorBellModel> = Parameters<DoorBellModel[Operation]>[0];

/** The first search shows for this long after its answer. */
const RESULT_DELAY = 5000;
/** The loudest of a bell's steps; the lowest is 0. */
const LOUDEST = 9;

/** The wired door bells around, for the screen that uses them. Nothing changes once that has closed. */
export class DoorBellVm {
  _deviceList: DoorBellLanRecord[] = [];
  /** The searching view shows: on either platform at first, later on Android alone. */
  isAndroidSearch = true;
  /** In per cent. */
  _volume = 0;

  private readonly model = new DoorBellModel();

  constructor(private readonly screen: Pick<BasePage, "life" | "showLoading" | "hideLoading">) {
    makeAutoObservable<this, "model" | "screen">(
      this,
      { _deviceList: observableRef, model: false, screen: false },
      { autoBind: true },
    );
  }

  get deviceDataSource(): DoorBellLanRecord[] {
    return [...this._deviceList];
  }

  setAndroidSearch(shown: boolean): void {
    this.isAndroidSearch = shown;
  }

  getDoorBellList(): void {
    if (!isAndroid() && !this.isAndroidSearch) this.screen.showLoading();
    this._deviceList = [];
    const found = (bells?: DoorBellLanRecord[]) =>
      this.screen.life.after(RESULT_DELAY, () => {
        this.setAndroidSearch(false);
        this.take(bells);
      });
    this.model.getDoorBellList({}, found, () => found());
  }

  refreshBellList(): void {
    if (!isAndroid()) this.screen.showLoading();
    this.model.refreshDoorBellList({}, this.take, () => this.take());
  }

  addDoorBell(parameters: NewPassword, onSuccess: (added: NewPassword) => void, onFailure: () => void): void {
    this.screen.showLoading();
    this.model.addDoorBell(
      parameters,
      added => {
        this.screen.hideLoading();
        onSuccess(added);
      },
      () => {
        this.screen.hideLoading();
        onFailure();
      },
    );
  }

  createVirtualDev(...request: Parameters<DoorBellModel["createVirtualDev"]>): Promise<void> {
    return this.model.createVirtualDev(...request);
  }

  getDeviceInfo(parameters: Body<"getDeviceInfo">): void {
    this.model.getDeviceInfo(
      parameters,
      ({ data }) => {
        if (data?.volume !== undefined) this._volume = Math.floor((data.volume / LOUDEST) * 100);
      },
      () => {},
    );
  }

  setDoorBellVolume(parameters: Body<"setDoorBellVolume">): void {
    const { hideLoading } = this.screen;
    this.model.setDoorBellVolume(parameters, hideLoading, hideLoading);
  }

  getOnlineState(parameters: Body<"getDoorBellOnlineState">): void {
    this.model.getDoorBellOnlineState(parameters);
  }

  deviceSendToServer(parameters: object): void {
    this.model.deviceSendToServer(
      parameters,
      () => {},
      () => {},
    );
  }

  /** Ends a search. One that failed leaves the list as it is. */
  private take(bells?: DoorBellLanRecord[]): void {
    this.screen.hideLoading();
    if (Array.isArray(bells)) this._deviceList = bells;
  }
}

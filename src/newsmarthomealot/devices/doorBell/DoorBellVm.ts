import { makeAutoObservable, observableRef } from "mobx";
import type { BasePage } from "../../../common/pages/BasePage";
import { isAndroid } from "../../../phone/device";
import type { BellRegistration } from "./bellRegistration";
import {
  type AddedBell,
  type DoorBellLanRecord,
  DoorBellModel,
  MINUTE,
  type NewPassword,
} from "./DoorBellModel";

interface FirstSearch {
  /** Whether the searching view shows from the start. */
  isShown: boolean;
  /** How long it shows after the answer, in milliseconds. */
  resultDelay: number;
}

/** The wired door bells around, for the screen that uses them. Nothing changes once that has closed. */
export class DoorBellVm {
  _deviceList: DoorBellLanRecord[] = [];
  /** The searching view shows; after the first search on Android alone. */
  isAndroidSearch: boolean;
  /** A search is under way. */
  _loadingFlag = true;
  /** The last search has failed, so that nobody knows which bells there are. */
  hasFailed = false;

  private readonly model = new DoorBellModel();

  constructor(
    private readonly screen: Pick<BasePage, "life" | "showLoading" | "hideLoading">,
    private readonly first: FirstSearch = { isShown: true, resultDelay: 5000 },
  ) {
    this.isAndroidSearch = first.isShown;
    makeAutoObservable<this, "model" | "screen" | "first">(
      this,
      { _deviceList: observableRef, model: false, screen: false, first: false },
      { autoBind: true },
    );
  }

  get deviceDataSource(): DoorBellLanRecord[] {
    return [...this._deviceList];
  }

  get showEmptyMsg(): boolean {
    return this._deviceList.length === 0 && !this._loadingFlag;
  }

  setAndroidSearch(shown: boolean): void {
    this.isAndroidSearch = shown;
    this._loadingFlag = shown;
  }

  getDoorBellList(): void {
    if (!this.isAndroidSearch) this.screen.showLoading();
    // The searching view ends after a minute, and bells that turn up later are listed all the same.
    const limit = this.isAndroidSearch ? 5 * MINUTE : MINUTE;
    this._deviceList = [];
    this._loadingFlag = true;
    const end = (hasFailed: boolean, bells?: DoorBellLanRecord[]) =>
      this.screen.life.after(this.first.resultDelay, () => {
        this.setAndroidSearch(false);
        this.take(hasFailed, bells);
      });
    this.model.getDoorBellList(
      {},
      bells => end(false, bells),
      () => end(true),
      limit,
    );
  }

  refreshBellList(): void {
    if (isAndroid()) this.setAndroidSearch(true);
    else this.screen.showLoading();
    this._loadingFlag = true;
    this.model.refreshDoorBellList(
      {},
      bells => this.take(false, bells),
      () => this.take(true),
    );
  }

  /** Gives a bell a new password. Answers the one that it has now, or nothing when it refuses. */
  addDoorBell(parameters: NewPassword): Promise<AddedBell | undefined> {
    return new Promise(done => this.model.addDoorBell(parameters, done, () => done(undefined)));
  }

  createVirtualDev(body: BellRegistration) {
    return this.model.createVirtualDev(body);
  }

  /** Answers whether the server of the gateway smart home has registered the bell. */
  deviceSendToServer(parameters: object): Promise<boolean> {
    return new Promise(done =>
      this.model.deviceSendToServer(
        parameters,
        () => done(true),
        () => done(false),
      ),
    );
  }

  /** Ends a search. One that failed leaves the list as it is. */
  private take(hasFailed: boolean, bells?: DoorBellLanRecord[]): void {
    this.screen.hideLoading();
    this._loadingFlag = false;
    this.hasFailed = hasFailed;
    if (Array.isArray(bells)) this._deviceList = bells;
  }
}

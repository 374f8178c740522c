import { makeStore } from "../../common/makeStore";
import type { BasePage } from "../../common/pages/BasePage";
import type { ServerReply } from "../../common/Requests";
import { isAndroid } from "../../phone/device";
import { type DoorBellLanRecord, DoorBellModel, MINUTE } from "./DoorBellModel";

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

  readonly model = new DoorBellModel();

  constructor(
    private readonly screen: Pick<BasePage, "life" | "showLoading" | "hideLoading">,
    private readonly first: FirstSearch = { isShown: true, resultDelay: 5000 },
  ) {
    this.isAndroidSearch = first.isShown;
    makeStore(this, { plain: ["model", "screen", "first"], ref: ["_deviceList"] });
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

  async getDoorBellList(): Promise<void> {
    if (!this.isAndroidSearch) this.screen.showLoading();
    // The searching view ends after a minute, and bells that turn up later are listed all the same.
    const limit = this.isAndroidSearch ? 5 * MINUTE : MINUTE;
    this._deviceList = [];
    this._loadingFlag = true;
    const reply = await this.model.getDoorBellList(limit);
    this.screen.life.after(this.first.resultDelay, () => {
      this.setAndroidSearch(false);
      this.take(reply);
    });
  }

  async refreshBellList(): Promise<void> {
    if (isAndroid()) this.setAndroidSearch(true);
    else this.screen.showLoading();
    this._loadingFlag = true;
    this.take(await this.model.refreshDoorBellList());
  }

  /** Ends a search. One that failed leaves the list as it is. */
  private take(reply?: ServerReply<DoorBellLanRecord[]>): void {
    this.screen.hideLoading();
    this._loadingFlag = false;
    this.hasFailed = !reply;
    if (Array.isArray(reply?.data)) this._deviceList = reply.data;
  }
}

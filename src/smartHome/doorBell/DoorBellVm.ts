import { makeStore } from "../../common/makeStore";
import { type Counts, NewestAnswer } from "../../common/NewestAnswer";
import type { BasePage } from "../../common/pages/BasePage";
import type { ServerReply } from "../../common/Requests";
import { ScreenUtil } from "../../common/ScreenUtil";
import { isAndroid } from "../../phone/device";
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

  readonly model = new DoorBellModel();
  private readonly searches = new NewestAnswer();
  /** Of each bell that was to be added here: its password, and what the SDK told once the bell had taken it. */
  private readonly tries = new Map<string, { password: string; added?: AddedBell }>();

  constructor(
    private readonly screen: Pick<BasePage, "life" | "showLoading" | "hideLoading">,
    private readonly first: FirstSearch = { isShown: true, resultDelay: 5000 },
  ) {
    this.isAndroidSearch = first.isShown;
    makeStore(this, {
      plain: ["model", "searches", "tries", "screen", "first"],
      ref: ["_deviceList"],
    });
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

  hasTried({ deviceId }: DoorBellLanRecord): boolean {
    return this.tries.has(deviceId);
  }

  /**
   * Gives a bell its password, which is the same in each try: an earlier one may have registered the bell with it, though
   * nobody heard of that. A bell that has taken it refuses any more, unless it was reset.
   */
  async addDoorBell(bell: Omit<NewPassword, "password">): Promise<AddedBell | undefined> {
    const latest = this.tries.get(bell.deviceId) ?? { password: ScreenUtil.rndNum(9) };
    this.tries.set(bell.deviceId, latest);
    latest.added = (await this.model.addDoorBell({ ...bell, password: latest.password })) ?? latest.added;
    return latest.added;
  }

  async getDoorBellList(): Promise<void> {
    if (!this.isAndroidSearch) this.screen.showLoading();
    // The searching view ends after a minute, and bells that turn up later are listed all the same.
    const limit = this.isAndroidSearch ? 5 * MINUTE : MINUTE;
    this._deviceList = [];
    this._loadingFlag = true;
    const counts = this.searches.ask();
    const reply = await this.model.getDoorBellList(limit);
    this.screen.life.after(this.first.resultDelay, () => {
      this.setAndroidSearch(false);
      this.take(reply, counts);
    });
  }

  async refreshBellList(): Promise<void> {
    if (isAndroid()) this.setAndroidSearch(true);
    else this.screen.showLoading();
    this._loadingFlag = true;
    const counts = this.searches.ask();
    this.take(await this.model.refreshDoorBellList(), counts);
  }

  /** Ends a search. One that failed leaves the list as it is. */
  private take(reply: ServerReply<DoorBellLanRecord[]> | undefined, counts: Counts): void {
    if (!counts(Boolean(reply))) return;
    this.screen.hideLoading();
    this._loadingFlag = false;
    this.hasFailed = !reply;
    if (Array.isArray(reply?.data)) this._deviceList = reply.data;
  }
}

import { LocalStore, stored } from "../../../common/LocalStore";
import { makeStore } from "../../../common/makeStore";
import { NewestAnswer } from "../../../common/NewestAnswer";
import { fromHost } from "../../../common/Requests";
import { AIoTManager } from "../../../host/AIoTManager";
import type { HostBaseInfo } from "../../../host/HostBaseInfo";
import { type HouseRecord, isCertified } from "../../../host/HouseRecord";
import { FB } from "../../../smartHome/FB";
import { HomeInitBean } from "./HomeInitBean";

/** The house, or the typed name, after which a first family group is called. */
export interface LocalGroup {
  groupId?: string;
  groupName?: string;
}

/** What the smart home knows at its start: the host's user, their houses, and the flags of first use. */
export class HomeInitStore {
  readonly initBean = new HomeInitBean();
  /** The first start has ended, well or not; until then the home shows nothing. */
  isInitCompelete = false;
  /** The host has told who uses the phone, or that nobody is logged in. */
  isUserKnown = false;
  isAgreePlan = false;
  currentLocalGroup: LocalGroup = {};
  /** The certified houses among those that make the first family groups … */
  currentLocalGroupList: HouseRecord[] = [];
  /** … and among all of the account's, for binding a house later. */
  currentAuthHouseList: HouseRecord[] = [];
  private readonly answers = new NewestAnswer();

  constructor() {
    makeStore(this, {
      plain: ["initBean", "answers"],
      ref: ["currentLocalGroup"],
      shallow: ["currentLocalGroupList", "currentAuthHouseList"],
    });
  }

  /** What the certified houses may call the first family group. One without building and room has its community's name. */
  get localGroups(): LocalGroup[] {
    return this.currentLocalGroupList.map(({ groupId, groupName, unit_name }) => ({
      groupId,
      groupName: groupName || unit_name,
    }));
  }

  /** Asks the host who uses the phone; answers whether it has told. */
  async getBaseInfo(): Promise<boolean> {
    const counts = this.answers.ask();
    const { error, result } = await fromHost(answer => AIoTManager.getInitInfo({}, answer));
    if (!error && counts(true)) this.take((result ?? {}) as HostBaseInfo);
    return !error;
  }

  setCurrentLocalGroup(group: LocalGroup): void {
    this.currentLocalGroup = group;
  }

  setAgreePlan(agreed: boolean): void {
    this.isAgreePlan = agreed;
  }

  /** Ends the first start. */
  completeInit(): void {
    this.isInitCompelete = true;
  }

  /** Nobody is logged in: there is nothing to find out. */
  endLogin(): void {
    this.answers.outdate();
    this.isUserKnown = true;
    this.isInitCompelete = true;
  }

  /** Nothing is known of the user yet, or any more. */
  restartInit(): void {
    // A host that is still logging in may answer late that nobody is there.
    this.answers.outdate();
    this.isInitCompelete = false;
    this.isUserKnown = false;
  }

  private take(info: HostBaseInfo): void {
    this.isUserKnown = true;
    this.initBean.take(info);
    const { cityName, communityName, xid, userPhone } = info;
    Object.assign(FB(), { xid, userPhone });
    if (cityName && communityName) FB().communityInfo = { cityName, communityName };

    this.currentAuthHouseList = (info.allHouseList ?? []).filter(isCertified).map(asLocalHouse);
    this.initBean.houseList = this.initBean.houseList.map(asLocalHouse);
    this.currentLocalGroupList = this.initBean.houseList.filter(isCertified);
    this.initBean.isIdentify = this.currentLocalGroupList.length > 0;
    // Without a certified house, a name that was typed in stays.
    this.currentLocalGroup = this.localGroups.at(0) ?? this.currentLocalGroup;
    this.readFlags();
  }

  /** The stored flags land after the listener has heard; the views follow them. */
  private readFlags(): void {
    LocalStore.inquireData<boolean>("isFirst", value => this.takeFirstOpen(stored(value)));
    LocalStore.inquireData<string>("currentLocalId", value => this.chooseHouse(stored(value)));
    LocalStore.inquireData<boolean>("isAgreePlan", value => this.setAgreePlan(stored(value) ?? false));
  }

  private takeFirstOpen(first: boolean | null): void {
    if (first !== null) this.initBean.isFirstOpen = first;
  }

  private chooseHouse(roomCode: string | null): void {
    const chosen = this.localGroups.find(({ groupId }) => groupId === roomCode);
    if (chosen) this.currentLocalGroup = chosen;
  }
}

/** A house with the name and the id that it lends to a family group. */
const asLocalHouse = (house: HouseRecord): HouseRecord => ({
  ...house,
  groupName: [house.building_name, house.room_name].join(""),
  groupId: house.rid,
});

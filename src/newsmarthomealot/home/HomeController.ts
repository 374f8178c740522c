import { runInAction } from "mobx";
import { indicate } from "../../common/indicator";
import { LocalStore } from "../../common/LocalStore";
import { isUnanswered, post } from "../../common/Requests";
import { AIoTManager } from "../../host/AIoTManager";
import { events, HomeChange } from "../../host/events";
import type { HouseRecord } from "../../host/HouseRecord";
import { VarnuUserType } from "../../host/VarnuUserType";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { aiotUserId, currentGroupId, userInGroup, whileLoggedIn } from "../../smartHome/FB";
import type { FamilyGroupRecord } from "../../smartHome/records";
import { HomeDeviceStore } from "../base/devices/HomeDeviceStore";
import { FamilyGroupStore } from "../base/family/FamilyGroupStore";
import type { SceneItem } from "../base/SceneItem";
import { HomeInitStore } from "../base/start/HomeInitStore";
import { SceneListStore } from "../scenes/SceneListStore";
import { GroupLoad } from "./GroupLoad";
import { HomeGuideStore } from "./HomeGuideStore";
import { HomeIndicator } from "./HomeIndicator";

/** The way to the home's data, for the home and for the views that it shows. */
export class HomeController {
  readonly initVm = new HomeInitStore();
  readonly homeDeviceVm = new HomeDeviceStore();
  readonly groupVm = new FamilyGroupStore();
  readonly sceneVm = new SceneListStore();
  readonly showGuide = new HomeGuideStore();
  readonly indicator = new HomeIndicator();

  /** What belongs to the current family group. */
  readonly loads = {
    devices: new GroupLoad(this.groupVm, (userId, groupId) => {
      const enters = this.homeDeviceVm.enterGroup(groupId);
      const load = this.homeDeviceVm.getDevices(userId, groupId);
      // Without them a member finds no "添加". The devices are asked for again and again.
      if (!this.groupVm.hasRights) this.loads.rights.join();
      if (enters) {
        this.sceneVm.clearAll();
        // Until then the home is empty.
        this.indicator.standFor(load);
      }
      return load;
    }),
    rooms: new GroupLoad(this.groupVm, (userId, groupId) => this.homeDeviceVm.getFamilyRoom(userId, groupId)),
    scenes: new GroupLoad(this.groupVm, (userId, familyGroup) =>
      this.sceneVm.getAllScene({ userId, familyGroup }),
    ),
    rights: new GroupLoad(this.groupVm, (userId, groupId) =>
      this.groupVm.findMorePermissionInGroup(userId, groupId),
    ),
  };

  /** Finds the smart home's user for the host's; answers whether a reply came. */
  getUserId(): Promise<boolean> {
    return this.groupVm.inquireUserId(this.initVm.initBean.userId ?? "");
  }

  /** Learns whether the user's smart home is frozen. */
  getForbid(): Promise<void> {
    return this.groupVm.inquireIsForbid(this.initVm.initBean.userId ?? "");
  }

  /** Answers whether the groups arrived. `onLost` runs when the current one is gone for the user. */
  getAllGroupList(onLost: () => void): Promise<boolean> {
    return this.groupVm.getAllHomeGroupList(aiotUserId(), onLost);
  }

  /** Without a current group nothing is asked. */
  async getDeviceCount(): Promise<void> {
    if (this.getCurrentGroup()) await this.homeDeviceVm.getDeviceCount(aiotUserId(), currentGroupId());
  }

  getAllScene(): Promise<void> {
    return this.loads.scenes.join();
  }

  /** Answers whether the service has agreed, as below. */
  async controlScene({ automaticId }: SceneItem): Promise<boolean> {
    if (!this.getCurrentGroup()) return false;
    const answer = await this.sceneVm.homeSceneModel.controlScene({ ...userInGroup(), automaticId });
    // The scene has switched devices.
    if (answer.ok || isUnanswered(answer)) this.loads.devices.renew();
    // Somebody else may have deleted what was refused.
    if (!answer.ok) this.loads.scenes.renew();
    return answer.ok;
  }

  async setLinkageState({ automaticId }: SceneItem, automaticState: number): Promise<boolean> {
    const body = { ...userInGroup(), automaticIds: [automaticId], automaticState };
    if (!this.getCurrentGroup()) return false;
    const answer = await this.sceneVm.homeSceneModel.setLinkageState(body);
    if (answer.ok) {
      this.sceneVm.outdate();
      this.loads.scenes.correct();
    } else this.loads.scenes.renew();
    return answer.ok;
  }

  inquireNoticeNumber(): void {
    this.groupVm.inquireNoticeNumber(aiotUserId());
  }

  /** `isAgree` 0 accepts, 1 refuses. Answers whether that has reached the servers. */
  async inviteUser(groupId: string, isAgree: number | string): Promise<boolean> {
    const end = indicate(AIoTManager, true);
    const body = { groupId, userId: aiotUserId(), isAgree };
    const request = post(ServiceUrlTable.GRUOP_URL.isAgreeJoinGroup, body).finally(end);
    const answer = await whileLoggedIn(request);
    // Where no answer came they may have joined all the same.
    const joins = Number(isAgree) === 0 && (answer.ok || isUnanswered(answer));
    if (joins) events.emit("updateMain", HomeChange.families);
    return answer.ok;
  }

  /**
   * Creates the user's first family groups from their certified houses; answers whether that worked. `isAgree` 0 joins
   * the improvement plan.
   */
  async creatHomeGroups(name: string, isAgree: 0 | 1): Promise<boolean> {
    const created = await this.groupVm.creatHomeGroups(this.creationBody(name, isAgree));
    if (created) {
      this.keepAgreement(true);
      if (isAgree === 0) runInAction(() => (this.groupVm.isCreatSuccess = true));
    }
    return created;
  }

  /** Takes a name for the home of a user without a certified house. */
  doNext(name: string): void {
    this.keepAgreement(false);
    this.groupVm.nameHome(true);
    this.initVm.setCurrentLocalGroup({ groupId: "1", groupName: name });
  }

  clearAll(): void {
    this.groupVm.clearAll();
    this.homeDeviceVm.clearAll();
    this.sceneVm.clearAll();
  }

  getCurrentGroup(): FamilyGroupRecord | undefined {
    return this.groupVm.currentHomeGroup;
  }

  isOwner(): boolean {
    return this.groupVm.isOwner;
  }

  private keepAgreement(agreed: boolean): void {
    LocalStore.saveData("isAgreePlan", agreed);
    this.initVm.setAgreePlan(agreed);
  }

  private creationBody(name: string, isAgree: 0 | 1): object {
    const { houseList, userId, username, userPhone, icon, sex, realName, cityName } = this.initVm.initBean;
    const houses = this.initVm.currentLocalGroupList.map(house => houseItem(house, cityName));
    return {
      ...(houseList.length > 0 && { houseInfo: houses }),
      userId,
      username,
      mobile: userPhone,
      ...(icon && { icon }),
      ...(sex !== undefined && sex !== null && { sex }),
      ...(realName && { realName }),
      haveHouse: houses.length > 0 ? 0 : 1,
      origin: "0",
      isAgree,
      ...(name && { familyGroupName: name }),
    };
  }
}

const houseItem = (house: HouseRecord, cityName?: string) => ({
  room: house.groupName,
  city: cityName ?? "无",
  addressNumType: Number(house.type) === VarnuUserType.OFFICIALER ? 1 : 0,
  plot: house.unit_name,
  identity: "0",
  addressNum: house.rid,
});

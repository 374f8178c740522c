import type { ReplyCallback } from "../../common/callbacks";
import { indicate } from "../../common/indicator";
import { LocalStore } from "../../common/LocalStore";
import { AIoTManager } from "../../host/AIoTManager";
import type { HouseRecord } from "../../host/HouseRecord";
import { VarnuUserType } from "../../host/VarnuUserType";
import { SceneListStore } from "../scenes/SceneListStore";
import { HomeDeviceStore } from "./base/devices/HomeDeviceStore";
import { aiotUserId, currentGroupId, userInGroup } from "./base/FB";
import type { UserMapping } from "./base/family/FamilyGroupModel";
import { FamilyGroupStore } from "./base/family/FamilyGroupStore";
import type { DeviceControlRequest, FamilyGroupRecord, InviteRecord, NoticeCount } from "./base/records";
import type { SceneItem } from "./base/SceneItem";
import { HomeInitStore, type LocalGroup, type ResponseListener } from "./base/start/HomeInitStore";
import { GroupLoad } from "./GroupLoad";
import { HomeGuideStore } from "./HomeGuideStore";
import { HomeIndicator } from "./HomeIndicator";

type Done<T = void> = (result: T) => void;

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
      this.groupVm.findMorePermissionInGroup(() => {}, userId, groupId),
    ),
  };

  getBaseInfo(listener: ResponseListener): void {
    this.initVm.getBaseInfo(listener);
  }

  getUserId(callback: ReplyCallback<UserMapping>): void {
    this.groupVm.inquireUserId(this.initVm.initBean.userId ?? "", callback);
  }

  getForbid(callback: ReplyCallback<UserMapping>): void {
    this.groupVm.inquireIsForbid(this.initVm.initBean.userId ?? "", callback);
  }

  /** Answers the reply, or nothing when the groups didn't arrive. */
  getAllGroupList(callback: Done<object | null>): void {
    this.groupVm.getAllHomeGroupList((_, reply) => callback(reply), aiotUserId());
  }

  /** Without a current group nothing is asked, and `done` is not called. */
  async findMorePermissionInGroup(done: Done = () => {}): Promise<void> {
    if (!this.getCurrentGroup()) return;
    await this.loads.rights.join();
    done();
  }

  async getDevices(done: Done = () => {}): Promise<void> {
    await this.loads.devices.join();
    done();
  }

  async getDeviceCount(done: Done = () => {}): Promise<void> {
    if (this.getCurrentGroup()) await this.homeDeviceVm.getDeviceCount(aiotUserId(), currentGroupId());
    done();
  }

  async getFamilyRoom(done: Done = () => {}): Promise<void> {
    await this.loads.rooms.join();
    done();
  }

  async getAllScene(done: Done = () => {}): Promise<void> {
    await this.loads.scenes.join();
    done();
  }

  async controlScene({ automaticId }: SceneItem, done: Done<"success" | null | undefined>): Promise<void> {
    const run = () => this.sceneVm.homeSceneModel.controlScene({ ...userInGroup(), automaticId });
    const answer = this.getCurrentGroup() && (await run());
    // The scene has switched devices.
    if (answer?.ok) this.loads.devices.renew();
    done(answer && (answer.ok ? "success" : null));
  }

  async setLinkageState(
    { automaticId }: SceneItem,
    done: Done<"success" | null | undefined>,
    automaticState: number,
  ): Promise<void> {
    const body = { ...userInGroup(), automaticIds: [automaticId], automaticState };
    const answer = this.getCurrentGroup() && (await this.sceneVm.homeSceneModel.setLinkageState(body));
    if (answer?.ok) this.loads.scenes.correct();
    done(answer && (answer.ok ? "success" : null));
  }

  controlDevice(request: DeviceControlRequest, done?: Done<"success" | null>): void {
    this.homeDeviceVm.controlDevice(request, done);
  }

  inquireNoticeNumber(callback: ReplyCallback<NoticeCount> = () => {}): void {
    this.groupVm.inquireNoticeNumber(aiotUserId(), callback);
  }

  inquireInviteNotice(callback: ReplyCallback<InviteRecord[]> = () => {}): void {
    this.groupVm.inquireInviteNotice(aiotUserId(), callback);
  }

  /** `isAgree` 0 accepts, 1 refuses. */
  inviteUser(groupId: string, isAgree: number | string, callback: ReplyCallback<unknown>): void {
    const end = indicate(AIoTManager, true);
    this.groupVm.inviteUser(aiotUserId(), groupId, isAgree, callback).finally(end);
  }

  /** Creates the user's first family groups from their certified houses. `isAgree` 0 joins the improvement plan. */
  creatHomeGroups(name: string, isAgree: 0 | 1, done: Done<0 | -1>): void {
    this.groupVm.creatHomeGroups(this.creationBody(name, isAgree), code => {
      if (code === 0) {
        this.keepAgreement(true);
        if (isAgree === 0) this.groupVm.isCreatSuccess = true;
      } else {
        AIoTManager.logErrorMsg({ desc: "创建家庭组失败" });
      }
      done(code);
    });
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

  saveData(key: string, value: unknown): void {
    LocalStore.saveData(key, value);
  }

  setLoginState(state: unknown): void {
    this.initVm.initBean.setLoginState(Boolean(state));
  }

  setSmartPermission(value: unknown): void {
    this.initVm.initBean.setSmartPermission(Number(value) === 1);
  }

  getCurrentGroup(): FamilyGroupRecord | undefined {
    return this.groupVm.currentHomeGroup;
  }

  getCurrentLocalGroup(): LocalGroup {
    return this.initVm.currentLocalGroup;
  }

  isShowFirstPage(): boolean {
    return this.initVm.initBean.isFirstOpen;
  }

  isAgreePlan(): boolean {
    return this.initVm.isAgreePlan;
  }

  isCreatSmartHomeGruop(): boolean {
    return this.groupVm.isCreatSmartHomeFamily;
  }

  isIdentifyHouse(): boolean {
    return this.initVm.initBean.isIdentify;
  }

  isShowAddDeviceView(): boolean {
    return this.groupVm.isShowPopWindows;
  }

  setShowAddDeviceView(shown: boolean): void {
    this.groupVm.isShowPopWindows = shown;
  }

  isOwner(): boolean {
    return this.groupVm.isOwner;
  }

  isForbid(): number {
    return this.groupVm.isForbid;
  }

  getALlDeviceCount(): number {
    return this.homeDeviceVm.allDevicesCount;
  }

  getALlOffLineDeviceCount(): number {
    return this.homeDeviceVm.allDevicesoffCount;
  }

  private keepAgreement(agreed: boolean): void {
    this.saveData("isAgreePlan", agreed);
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

import { makeAutoObservable, observableShallow } from "mobx";
import { answerOf } from "../../../common/callbacks";
import { Loaded } from "../../../common/Loaded";
import type { Answer } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { shared } from "../../../common/shared";
import { AIoTDevicesManageModel } from "../../devices/management/AIoTDevicesManageModel";
import { AloTDevicesManageVm } from "../../devices/management/AloTDevicesManageVm";
import { isAllowed } from "../../home/base/isAllowed";
import type { FamilyGroupRecord } from "../../home/base/records";
import { toasting } from "../../home/base/toasts";
import { AutomationType } from "../../scenes/automation/AutomationRecord";
import { type AutomationListItem, SceneService } from "../../scenes/SceneService";
import type { GroupMember } from "../members/GroupMember";
import type { PermissionItem } from "./PermissionItem";

/** In changes 0 allows and 1 doesn't, the reverse of `auth` in lists. */
type AllowUse = 0 | 1;

/** Asks the servers for a change; `ok` runs when they have agreed. */
type Allot = (item: PermissionItem, allowUse: AllowUse, ok: () => void) => Promise<void>;

export interface PermissionSection {
  groupName: string;
  items: Loaded<PermissionItem[]>;
  allot: Allot;
}

export interface Permissions {
  groupInfo: Pick<FamilyGroupRecord, "groupId" | "groupName">;
  /** Whose rights these are. */
  member: GroupMember;
  /** The group's leader, who decides on them. */
  manager: Pick<GroupMember, "userId">;
}

/** What one member of a family group may use. */
export class MemberPermissionStore {
  readonly devices = new AloTDevicesManageVm();
  readonly model = new AIoTDevicesManageModel();
  readonly sceneModel = new SceneService();
  readonly groupData: PermissionSection[] = [
    {
      groupName: "安全防护（报警记录、设备布防/撤防）",
      items: new Loaded(() => this.requestSecurityList()),
      allot: ({ automaticIds = [] }, allowUse, ok) =>
        this.allotAutomatePermission(automaticIds, allowUse, ok),
    },
    {
      groupName: "智能场景",
      items: new Loaded(() => this.queryScenes()),
      allot: ({ automaticId = "" }, allowUse, ok) =>
        this.allotAutomatePermission([automaticId], allowUse, ok),
    },
    {
      groupName: "更多权限",
      items: new Loaded(() => this.findMorePermissionInGroup()),
      allot: (right, allowUse, ok) => this.allotMorePermission(right, allowUse, ok),
    },
  ];
  /** Changes of these wait for their answers. */
  private readonly changing = new Set<PermissionItem>();

  constructor(private readonly of: Permissions) {
    makeAutoObservable<this, "of" | "changing">(
      this,
      {
        devices: false,
        model: false,
        sceneModel: false,
        groupData: false,
        of: false,
        changing: observableShallow,
      },
      { autoBind: true },
    );
  }

  load(): void {
    this.loadDevices();
    for (const { items } of this.groupData) items.load();
  }

  /** The rooms are the leader's, the devices come with the member's rights. */
  loadDevices(): Promise<unknown> {
    const { groupInfo, manager } = this.of;
    // Another try isn't a failure yet.
    this.devices.hasFailed = false;
    const rooms = this.devices.queryGroupList({ userId: manager.userId, familyGroup: groupInfo.groupId });
    return Promise.all([rooms, this.devices.queryDeviceList(this.asMember)]);
  }

  isChanging(item: PermissionItem): boolean {
    return this.changing.has(item);
  }

  /** Allows what wasn't allowed, and the reverse. A second tap would send the same change again, so it is dropped. */
  async change(item: PermissionItem, allot: Allot): Promise<void> {
    if (this.changing.has(item)) return;
    this.changing.add(item);
    const allowUse = isAllowed(item) ? 1 : 0;
    await allot(item, allowUse, () => {
      item.auth = 1 - allowUse;
    });
    this.release(item);
  }

  private release(item: PermissionItem): void {
    this.changing.delete(item);
  }

  allotDevice({ deviceId }: PermissionItem, allowUse: AllowUse, ok: () => void): Promise<void> {
    const devicePermissions = [{ allowUse, deviceId }];
    return this.devices.setDevicePermission({ ...this.byLeader, devicePermissions }, ok);
  }

  private allotAutomatePermission(ids: string[], allowUse: AllowUse, ok: () => void): Promise<void> {
    const automatePermissions = ids.map(automateId => ({ allowUse, automateId }));
    return this.model.allotAutomatePermission({ ...this.byLeader, automatePermissions }, ok, toasting());
  }

  private allotMorePermission(right: PermissionItem, allowUse: AllowUse, ok: () => void): Promise<void> {
    const change = right.otherId === "0" ? { allowAddDevice: allowUse } : { allowAddAutomate: allowUse };
    return this.model.allotMorePermission({ ...this.byLeader, ...change }, ok, toasting());
  }

  private requestSecurityList(): Promise<Answer<PermissionItem[]>> {
    return answerOf((ok, fail) =>
      this.model.requestSecurityList<PermissionItem>(
        this.asMember,
        list => ok(itemsFrom(list)),
        msg => fail({ msg }),
      ),
    );
  }

  /** Without those that guard: a member gets them with their sensor. */
  private async queryScenes(): Promise<Answer<PermissionItem[]>> {
    const answer = await this.sceneModel.queryScenes(this.asMember);
    if (!answer.ok) return answer;
    const isOwn = ({ automaticType }: AutomationListItem) =>
      Number(automaticType) !== AutomationType.SECURITY;
    return { ...answer, data: itemsFrom(listFrom(answer.data).filter(isOwn)) };
  }
  private async findMorePermissionInGroup(): Promise<Answer<PermissionItem[]>> {
    const { groupInfo, member } = this.of;
    // Who hasn't joined yet has no such rights.
    if (Number(member.state) !== 1) return { ok: true, data: [], reply: {} };
    return answerOf((ok, fail) =>
      this.model.findMorePermissionInGroup(
        { userId: member.userId, groupId: groupInfo.groupId },
        rights => ok(rights ? rightsFrom(rights) : undefined),
        fail,
      ),
    );
  }

  private get asMember() {
    return { userId: this.of.member.userId, familyGroup: this.of.groupInfo.groupId };
  }

  private get byLeader() {
    const { groupInfo, member, manager } = this.of;
    return { userId: manager.userId, groupId: groupInfo.groupId, numberUserId: member.userId };
  }
}

const itemsFrom = (list: PermissionItem[] | null): PermissionItem[] => listFrom(list).map(shared);

const rightsFrom = (rights: { allowAddDevice: number; allowAddAutomate: number }): PermissionItem[] =>
  itemsFrom([
    { deviceName: "添加新设备", otherId: "0", auth: Number(rights.allowAddDevice) === 0 },
    { deviceName: "添加新智能场景", otherId: "1", auth: Number(rights.allowAddAutomate) === 0 },
  ]);

import { Loaded } from "../../../common/Loaded";
import { makeStore } from "../../../common/makeStore";
import { type Answer, codes, get, post, type Refused } from "../../../common/Requests";
import { listFrom, recorded } from "../../../common/replies";
import { shared } from "../../../common/shared";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import type { FamilyGroupRecord } from "../../../smartHome/records";
import { isAllowed } from "../../base/isAllowed";
import { AloTDevicesManageVm } from "../../devices/management/AloTDevicesManageVm";
import { AutomationType } from "../../scenes/automation/AutomationRecord";
import { type AutomationListItem, SceneService } from "../../scenes/SceneService";
import type { GroupMember } from "../members/GroupMember";
import type { PermissionItem } from "./PermissionItem";

const { DEVICE_URL, GRUOP_URL, SCENE_URL } = ServiceUrlTable;

/** In changes 0 allows and 1 doesn't, the reverse of `auth` in lists. */
type AllowUse = 0 | 1;

type Allot = (item: PermissionItem, allowUse: AllowUse) => Promise<Answer<unknown>>;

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
  manager: Partial<Pick<GroupMember, "userId">>;
}

/** What one member of a family group may use. */
export class MemberPermissionStore {
  /** The rooms are the leader's, the devices come with the member's rights. */
  readonly devices = new AloTDevicesManageVm(
    undefined,
    () => ({ userId: this.of.manager.userId ?? "", familyGroup: this.of.groupInfo.groupId }),
    () => this.asMember,
  );
  readonly sceneModel = new SceneService();
  readonly groupData: PermissionSection[] = [
    {
      groupName: "安全防护（报警记录、设备布防/撤防）",
      items: new Loaded(() => this.querySensors()),
      allot: ({ automaticIds = [] }, allowUse) => this.allotAutomations(automaticIds, allowUse),
    },
    {
      groupName: "智能场景",
      items: new Loaded(() => this.queryScenes()),
      allot: ({ automaticId = "" }, allowUse) => this.allotAutomations([automaticId], allowUse),
    },
    {
      groupName: "更多权限",
      items: new Loaded(() => this.queryRights()),
      allot: (right, allowUse) => this.allotRight(right, allowUse),
    },
  ];
  /** Changes of these wait for their answers. */
  private readonly changing = new Set<PermissionItem>();

  /** `refused` tells of a change that the servers don't take. */
  constructor(
    private readonly of: Permissions,
    private readonly refused: (answer: Refused) => void,
  ) {
    makeStore(this, {
      plain: ["devices", "sceneModel", "groupData", "of", "refused"],
      shallow: ["changing"],
    });
  }

  load(): void {
    this.devices.load();
    for (const { items } of this.groupData) items.load();
  }

  isChanging(item: PermissionItem): boolean {
    return this.changing.has(item);
  }

  /** Allows what wasn't allowed, and the reverse. A second tap would send the same change again, so it is dropped. */
  async change(item: PermissionItem, { items, allot }: Omit<PermissionSection, "groupName">): Promise<void> {
    if (this.changing.has(item)) return;
    this.changing.add(item);
    const allowUse = isAllowed(item) ? 1 : 0;
    const answer = await allot(item, allowUse);
    if (!answer.ok) this.refused(answer);
    this.finish(item, answer.ok ? 1 - allowUse : item.auth);
    // A list that is on its way is older than the change. A lost answer leaves open what holds now.
    if (answer.ok) items.outdate();
    items.lookAgain();
  }

  private finish(item: PermissionItem, auth: unknown): void {
    item.auth = auth;
    this.changing.delete(item);
  }

  allotDevice({ deviceId }: PermissionItem, allowUse: AllowUse): Promise<Answer<unknown>> {
    const devicePermissions = [{ allowUse, deviceId }];
    return post(DEVICE_URL.allotDevicePermission, { ...this.byLeader, devicePermissions });
  }

  private allotAutomations(ids: string[], allowUse: AllowUse): Promise<Answer<unknown>> {
    const automatePermissions = ids.map(automateId => ({ allowUse, automateId }));
    return post(GRUOP_URL.allotAutomatePermission, { ...this.byLeader, automatePermissions });
  }

  private allotRight({ otherId }: PermissionItem, allowUse: AllowUse): Promise<Answer<unknown>> {
    const change = otherId === "0" ? { allowAddDevice: allowUse } : { allowAddAutomate: allowUse };
    return post(GRUOP_URL.allotMorePermission, { ...this.byLeader, ...change });
  }

  /** This service answers "432" with a list, too. */
  private async querySensors(): Promise<Answer<PermissionItem[]>> {
    const answer = await post<PermissionItem[] | null>(
      SCENE_URL.securityList,
      this.asMember,
      codes("200", "432"),
    );
    return answer.ok ? { ...answer, data: itemsFrom(answer.data) } : answer;
  }

  /** Without those that guard: a member gets them with their sensor. */
  private async queryScenes(): Promise<Answer<PermissionItem[]>> {
    const answer = await this.sceneModel.queryScenes(this.asMember);
    if (!answer.ok) return answer;
    const isOwn = ({ automaticType }: AutomationListItem) =>
      Number(automaticType) !== AutomationType.SECURITY;
    return { ...answer, data: itemsFrom(listFrom(answer.data).filter(isOwn)) };
  }

  private async queryRights(): Promise<Answer<PermissionItem[]>> {
    const { groupInfo, member } = this.of;
    // Who hasn't joined yet has no such rights.
    if (Number(member.state) !== 1) return { ok: true, data: [], reply: {} };
    const query = { userId: member.userId, groupId: groupInfo.groupId };
    const answer = await recorded(get<Rights | null>(GRUOP_URL.findMorePermissionInGroup, query));
    return answer.ok ? { ...answer, data: rightsFrom(answer.data) } : answer;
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

/** What a member may add to the group: 0 allowed; 1, or nothing told, not. */
interface Rights {
  allowAddDevice: number;
  allowAddAutomate: number;
}

const rightsFrom = (rights: Partial<Rights>): PermissionItem[] =>
  itemsFrom([
    { deviceName: "添加新设备", otherId: "0", auth: String(rights.allowAddDevice) === "0" },
    { deviceName: "添加新智能场景", otherId: "1", auth: String(rights.allowAddAutomate) === "0" },
  ]);

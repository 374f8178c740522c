import { makeAutoObservable, observable, observableShallow } from "mobx";
import { AIoTManager } from "../../../host/AIoTManager";
import { events } from "../../../host/events";
import { AIoTDeviceType } from "../../home/AIoTDeviceType";
import { userInGroup } from "../../home/FB";
import type { AIoTDeviceRecord } from "../../home/records";
import { type Failed, saying, toasting } from "../settle";
import { AIoTDevicesManageModel } from "./AIoTDevicesManageModel";
import { isSameRoom, type ManagedRoom } from "./ManagedRoom";

/** A room with the devices in it. */
export interface RoomSection {
  room: ManagedRoom;
  devices: AIoTDeviceRecord[];
}

type Body<Operation extends keyof AIoTDevicesManageModel> = Parameters<AIoTDevicesManageModel[Operation]>[0];
type Done = () => void;

const defaultRooms = ["客厅", "主卧室", "次卧室", "办公室", "书房"];

/** Screens share records and change them in place, so each is observable by itself. */
const shared = <T extends object>(record: T): T => observable(record, undefined, { deep: false });
const entry = (room: ManagedRoom): ManagedRoom => shared({ ...room, selected: false });

/** The devices and rooms of the current family group while they are managed. Failures are toasted. */
export class AloTDevicesManageVm {
  deviceData: AIoTDeviceRecord[] = [];
  /** The rooms, and last the one that stands for devices in no room. */
  groupData: ManagedRoom[] = [];
  /** The rooms to choose from: the default ones first, whether they exist yet or not, and last the "+" for a new one. */
  groupDefData: ManagedRoom[] = [];
  /** The one that a screen edits. */
  device?: AIoTDeviceRecord = undefined;

  readonly model = new AIoTDevicesManageModel();

  constructor() {
    makeAutoObservable(
      this,
      {
        deviceData: observableShallow,
        groupData: observableShallow,
        groupDefData: observableShallow,
        device: false,
        model: false,
      },
      { autoBind: true },
    );
  }

  get devGroupDataSource(): RoomSection[] {
    return this.groupData.map(room => ({
      room,
      devices: this.deviceData.filter(device => belongs(device, room)),
    }));
  }

  /** Marks one room of the grid as chosen. */
  selectRoom(chosen: ManagedRoom): void {
    for (const room of this.groupDefData) room.selected = isSameRoom(room, chosen);
  }

  queryGroupList(body: Body<"requestGroupList">, ok?: Done, fail?: Failed): Promise<void> {
    return this.model.requestGroupList(
      body,
      list => {
        const rooms = (list ?? []).map(entry);
        this.groupData = [...rooms, entry({ groupName: "默认分组(待分组)" })];
        this.groupDefData = [
          ...defaultRooms.map(
            groupName => rooms.findLast(room => room.groupName === groupName) ?? entry({ groupName }),
          ),
          ...rooms.filter(({ groupName }) => !defaultRooms.includes(groupName)),
          entry({ groupName: "+" }),
        ];
        ok?.();
      },
      toasting(fail),
    );
  }

  queryDeviceList(body: Body<"requestQueryDeviceList">, ok?: Done, fail?: Failed): Promise<void> {
    return this.model.requestQueryDeviceList(
      body,
      devices => {
        this.deviceData = (devices ?? []).map(shared);
        ok?.();
      },
      toasting(fail),
    );
  }

  createDevGroup({ groupName }: { groupName: string }, ok?: Done, fail?: Failed): Promise<void> {
    return this.model.requestCreateDevGroup(
      { groupName, ...userInGroup() },
      saying("创建分组成功", ok),
      toasting(fail),
    );
  }

  updateDevGroup(body: Body<"requestUpdateDevGroup">, ok?: Done, fail?: Failed): Promise<void> {
    return this.model.requestUpdateDevGroup(
      body,
      () => ok?.(),
      reply => fail?.(reply),
    );
  }

  deleteDevGroup(body: Body<"requestDeleteDevGroup">, ok?: Done, fail?: Failed): Promise<void> {
    return this.model.requestDeleteDevGroup(body, saying("删除分组成功", ok), toasting(fail));
  }

  deviceSetGroup(body: Body<"requestDeviceSetGroup">, ok?: Done, fail?: Failed): Promise<void> {
    return this.model.requestDeviceSetGroup(body, saying("设置成功", ok), toasting(fail));
  }

  deviceModifyName(body: Body<"requestDeviceUpdateName">, ok?: Done, fail?: Failed): Promise<void> {
    return this.model.requestDeviceUpdateName(body, () => ok?.(), toasting(fail));
  }

  deviceDelete(body: Body<"requestDeviceDelete">, ok?: Done, fail?: Failed): Promise<void> {
    const isLock = this.device?.deviceType === AIoTDeviceType.ID_DOOR_LOCK;
    return this.model.requestDeviceDelete(
      body,
      () => {
        if (isLock) events.emit("kNotify_deleteWifiDoorLock");
        saying("删除成功", ok)();
      },
      reply => {
        const desc = reply.code === "02005" ? "网关离线，无法删除子设备" : reply.msg;
        AIoTManager.logErrorMsg({ desc });
        fail?.(reply);
      },
    );
  }

  setDevicePermission(body: Body<"setDevicePermission">, ok?: Done, fail?: Failed): Promise<void> {
    return this.model.setDevicePermission(body, () => ok?.(), toasting(fail));
  }

  /** A failure is neither shown nor told: whoever asks must do without the detail. */
  queryDeviceDetail(
    body: Body<"requestDeviceDetail">,
    ok?: (detail: AIoTDeviceRecord | null) => void,
  ): Promise<void> {
    return this.model.requestDeviceDetail(
      body,
      detail => ok?.(detail),
      () => {},
    );
  }
}

function belongs({ groupId, groupName }: AIoTDeviceRecord, room: ManagedRoom): boolean {
  if (!room.groupId) return !groupId || !groupName;
  return String(groupId) === String(room.groupId);
}

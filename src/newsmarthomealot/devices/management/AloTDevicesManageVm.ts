import { makeAutoObservable, observable, observableRef } from "mobx";
import type { Failed } from "../../../common/callbacks";
import { LatestQuestion } from "../../../common/LatestQuestion";
import { listFrom } from "../../../common/replies";
import { shared } from "../../../common/shared";
import { events } from "../../../host/events";
import { AIoTDeviceType } from "../../home/base/devices/AIoTDeviceType";
import { userInGroup } from "../../home/base/FB";
import type { AIoTDeviceRecord } from "../../home/base/records";
import { saying, toast, toasting } from "../../home/base/toasts";
import { AIoTDevicesManageModel } from "./AIoTDevicesManageModel";
import type { ManagedRoom } from "./ManagedRoom";

/** A room with the devices in it. */
export interface RoomSection extends ManagedRoom {
  devices: AIoTDeviceRecord[];
}

type Body<Operation extends keyof AIoTDevicesManageModel> = Parameters<AIoTDevicesManageModel[Operation]>[0];
type Done = () => void;

const defaultRooms = ["客厅", "主卧室", "次卧室", "办公室", "书房"];

/** The devices and rooms of the current family group while they are managed. Failures are toasted. */
export class AloTDevicesManageVm {
  deviceData: AIoTDeviceRecord[] = [];
  /** The devices have arrived. Until then a room without any isn't known to be empty. */
  isLoaded = false;
  /** Rooms or devices were refused. Those that had arrived before stay. */
  hasFailed = false;
  /** The rooms, and last the one that stands for devices in no room. */
  groupData: ManagedRoom[] = [];
  /**
   * The rooms to choose from: the default ones first, whether they exist yet or not, and last the "+" for a new one.
   * Each is observable by itself, so a screen can mark one as `selected`.
   */
  groupDefData: ManagedRoom[] = [];
  /** The one that a screen edits. */
  device?: AIoTDeviceRecord = undefined;

  readonly model = new AIoTDevicesManageModel();
  private readonly roomLists = new LatestQuestion();
  private readonly deviceLists = new LatestQuestion();

  constructor() {
    makeAutoObservable<this, "roomLists" | "deviceLists">(
      this,
      {
        deviceData: observableRef,
        groupData: observableRef,
        groupDefData: observableRef,
        device: false,
        model: false,
        roomLists: false,
        deviceLists: false,
      },
      { autoBind: true },
    );
  }

  /** Rooms and devices have both arrived. */
  get isComplete(): boolean {
    return this.isLoaded && this.groupData.length > 0;
  }

  get groupList(): ManagedRoom[] {
    return [...this.groupDefData];
  }

  /** The same rooms as the rows of a list. */
  get groupsDataSource(): ManagedRoom[] {
    return this.groupList;
  }

  /** The last section takes the devices in no room, and those whose room is gone or has no name. */
  get devGroupDataSource(): RoomSection[] {
    const { groupData, deviceData } = this;
    const isLost = (device: AIoTDeviceRecord): boolean =>
      !device.groupName || !groupData.some(room => standsIn(room, device));
    return groupData.map(room => ({
      ...room,
      devices: deviceData.filter(device => (room.groupId ? standsIn(room, device) : isLost(device))),
    }));
  }

  queryGroupList(body: Body<"requestGroupList">, ok?: Done, fail?: Failed): Promise<void> {
    const isLatest = this.roomLists.ask();
    return this.model.requestGroupList(
      body,
      rooms => {
        if (isLatest()) this.takeRooms(listFrom(rooms));
        ok?.();
      },
      this.refused(fail),
    );
  }

  private takeRooms(rooms: ManagedRoom[]): void {
    this.groupData = [...rooms, { groupName: "默认分组(待分组)" }];
    this.groupDefData = [
      ...defaultRooms.map(groupName => rooms.findLast(room => room.groupName === groupName) ?? { groupName }),
      ...rooms.filter(({ groupName }) => !defaultRooms.includes(groupName)),
      { groupName: "+" },
    ].map(room => observable({ ...room, selected: false }));
  }

  queryDeviceList(body: Body<"requestQueryDeviceList">, ok?: Done, fail?: Failed): Promise<void> {
    const isLatest = this.deviceLists.ask();
    return this.model.requestQueryDeviceList(
      body,
      devices => {
        if (isLatest()) {
          this.deviceData = listFrom(devices).map(shared);
          this.isLoaded = true;
        }
        ok?.();
      },
      this.refused(fail),
    );
  }

  private refused(fail?: Failed): Failed {
    return toasting(reply => {
      this.hasFailed = true;
      fail?.(reply);
    });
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
        toast(reply.code === "02005" ? "网关离线，无法删除子设备" : reply.msg);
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

const standsIn = ({ groupId }: ManagedRoom, device: AIoTDeviceRecord): boolean =>
  Boolean(groupId) && String(groupId) === String(device.groupId);

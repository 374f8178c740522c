import { Creation } from "../../../common/Creation";
import { type Failed, settle } from "../../../common/callbacks";
import { Loaded } from "../../../common/Loaded";
import { makeStore } from "../../../common/makeStore";
import { type Answer, isUnanswered, post, type Refused } from "../../../common/Requests";
import { listed } from "../../../common/replies";
import { shared } from "../../../common/shared";
import { events, HomeChange } from "../../../host/events";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { userInGroup } from "../../../smartHome/FB";
import type { AIoTDeviceRecord, RoomRecord } from "../../../smartHome/records";
import { devicesIn } from "../../base/devices/devicesIn";
import { AIoTDeviceType } from "../../base/deviceTypes/AIoTDeviceType";
import { toast, toastFailure, toastSuccess } from "../../base/toasts";
import type { DeviceMove, ManagedRoom } from "./ManagedRoom";

const { DEVICE_URL } = ServiceUrlTable;

/** Whose request it is, and for which family group. */
type InGroup = ReturnType<typeof userInGroup>;
type OfDevice = InGroup & { deviceId: string };

/** A room with the devices in it. */
interface RoomSection extends ManagedRoom {
  devices: AIoTDeviceRecord[];
}

type Done = () => void;

/** Stands for a new room. */
const ANOTHER: ManagedRoom = { groupName: "+" };
const defaultRooms = ["客厅", "主卧室", "次卧室", "办公室", "书房"];

/** The devices and rooms of the current family group while they are managed. Refused changes are toasted. */
export class AloTDevicesManageVm {
  readonly roomList: Loaded<RoomRecord[]>;
  readonly deviceList: Loaded<AIoTDeviceRecord[]>;
  /** The one that a screen edits. */
  device?: AIoTDeviceRecord = undefined;
  /** The device whose deletion got no answer. */
  private lostDeletion?: string = undefined;
  private readonly creation: Creation<ManagedRoom>;

  /** `refused` tells that a list didn't arrive. Rooms and devices may be another user's than the resident's. */
  constructor(
    refused: (answer: Refused) => void = ({ desc }) => toast(desc),
    roomsOf = userInGroup,
    devicesOf = userInGroup,
  ) {
    const askRooms = () => listed(post<RoomRecord[]>(DEVICE_URL.queryDevGroups, roomsOf()));
    const askDevices = async (): Promise<Answer<AIoTDeviceRecord[]>> => {
      const answer = await devicesIn(devicesOf());
      return answer.ok ? { ...answer, data: answer.data.map(shared) } : answer;
    };
    this.roomList = new Loaded(askRooms, refused);
    this.deviceList = new Loaded(askDevices, refused);
    this.creation = new Creation<ManagedRoom>(askRooms, ({ groupId }) => groupId);
    makeStore(this, { plain: ["roomList", "deviceList", "device", "lostDeletion", "creation"] });
  }

  /** Rooms and devices have both arrived. Until then a room without any isn't known to be empty. */
  get isComplete(): boolean {
    return Boolean(this.roomList.data && this.deviceList.data);
  }

  get hasFailed(): boolean {
    return this.roomList.hasFailed || this.deviceList.hasFailed;
  }

  async load(): Promise<void> {
    await Promise.all([this.roomList.load(), this.deviceList.load()]);
  }

  async lookAgain(): Promise<void> {
    await Promise.all([this.roomList.lookAgain(), this.deviceList.lookAgain()]);
  }

  /** The rooms to choose from: the default ones first, whether they exist yet or not, and last a new one. */
  get groupsDataSource(): ManagedRoom[] {
    const { data: rooms } = this.roomList;
    if (!rooms) return [];
    return [
      ...defaultRooms.map(groupName => rooms.findLast(room => room.groupName === groupName) ?? { groupName }),
      ...rooms.filter(({ groupName }) => !defaultRooms.includes(groupName)),
      ANOTHER,
    ];
  }

  /** The last section takes the devices in no room, and those whose room is gone or has no name. */
  get devGroupDataSource(): RoomSection[] {
    const rooms = this.roomList.data ?? [];
    const devices = this.deviceList.data ?? [];
    const isLost = (device: AIoTDeviceRecord): boolean =>
      !device.groupName || !rooms.some(room => standsIn(room, device));
    return [
      ...rooms.map(room => ({ ...room, devices: devices.filter(device => standsIn(room, device)) })),
      { groupName: "默认分组(待分组)", devices: devices.filter(isLost) },
    ];
  }

  createDevGroup({ groupName }: { groupName: string }, ok?: Done, fail?: Failed): Promise<void> {
    const request = this.creation.make(
      () => post(DEVICE_URL.createDevGroup, { groupName, ...userInGroup() }),
      room => room.groupName === groupName,
      this.roomList.data,
    );
    return settle(this.followed(request), toastSuccess("创建分组成功", ok), toastFailure(fail));
  }

  /** Tells neither its success nor a refusal: that is the caller's. */
  updateDevGroup(body: object, ok?: Done, fail?: Failed): Promise<void> {
    return settle(
      this.followed(post(DEVICE_URL.updateDevGroup, body)),
      () => ok?.(),
      reply => fail?.(reply),
    );
  }

  deleteDevGroup(body: InGroup & { groupId: string | number }, ok?: Done, fail?: Failed): Promise<void> {
    return settle(
      this.followed(post(DEVICE_URL.deleteDevGroup, body)),
      toastSuccess("删除分组成功", ok),
      toastFailure(fail),
    );
  }

  deviceSetGroup(body: DeviceMove, ok?: Done, fail?: Failed): Promise<void> {
    return settle(
      this.followed(post(DEVICE_URL.deviceSetGroup, body)),
      toastSuccess("设置成功", ok),
      toastFailure(fail),
    );
  }

  deviceModifyName(body: OfDevice & { deviceName: string }, ok?: Done, fail?: Failed): Promise<void> {
    return settle(this.followed(post(DEVICE_URL.deviceUpdateName, body)), () => ok?.(), toastFailure(fail));
  }

  deviceDelete(body: OfDevice, ok?: Done, fail?: Failed): Promise<void> {
    const isLock = this.device?.deviceType === AIoTDeviceType.ID_DOOR_LOCK;
    const deleted = () => {
      if (isLock) events.emit("kNotify_deleteWifiDoorLock");
      toastSuccess("删除成功", ok)();
    };
    return settle(this.followed(post(DEVICE_URL.deviceDelete, body)), deleted, reply => {
      toast(reply.code === "02005" ? "网关离线，无法删除子设备" : reply.msg);
      fail?.(reply);
      if (reply.code === undefined) this.lostDeletion = body.deviceId;
      // It may be gone all the same, now or since the lost try before. Nobody is held up by the question.
      if (this.lostDeletion === body.deviceId) isGone(body).then(gone => gone && deleted());
    });
  }

  /**
   * A change. Where no answer came it has perhaps been made, so the home loads anew. The lists that are shown here do so
   * after each failure: somebody else may have been faster.
   */
  private async followed(request: Promise<Answer<unknown>>): Promise<Answer<unknown>> {
    const answer = await request;
    if (isUnanswered(answer)) events.emit("updateMain", HomeChange.rooms);
    if (!answer.ok && this.roomList.data) this.roomList.lookAgain();
    if (!answer.ok && this.deviceList.data) this.deviceList.lookAgain();
    return answer;
  }

  /** A failure is neither shown nor told: whoever asks must do without the detail. */
  queryDeviceDetail(body: OfDevice, ok?: (detail: AIoTDeviceRecord | null) => void): Promise<void> {
    return settle<AIoTDeviceRecord | null>(
      post(DEVICE_URL.deviceDetail, body),
      detail => ok?.(detail),
      () => {},
    );
  }
}

async function isGone({ deviceId, ...home }: OfDevice): Promise<boolean> {
  const left = await devicesIn(home);
  return left.ok && !left.data.some(device => String(device.deviceId) === String(deviceId));
}

const standsIn = ({ groupId }: ManagedRoom, device: AIoTDeviceRecord): boolean =>
  Boolean(groupId) && String(groupId) === String(device.groupId);

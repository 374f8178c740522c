import { compareStructural } from "mobx";
import { makeStore } from "../../../common/makeStore";
import { NewestAnswer } from "../../../common/NewestAnswer";
import { type Answer, post } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { shared } from "../../../common/shared";
import { events } from "../../../host/events";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { currentGroupId } from "../../../smartHome/FB";
import type { AIoTDeviceRecord, DeviceControlRequest, RoomRecord } from "../../../smartHome/records";
import { AIoTDeviceType } from "../deviceTypes/AIoTDeviceType";
import { DeviceTypeCatalog, WIFI_LOCK_KEY } from "../deviceTypes/DeviceTypeCatalog";
import { isAllowed } from "../isAllowed";
import { sendControl } from "./controlRequest";

const { DEVICE_URL } = ServiceUrlTable;

interface DeviceCount {
  onlineCount?: number;
  offlineCount?: number;
}

const ALL = "-1";
const NO_ROOM = "0";

const allDevices = (): RoomRecord => room({ groupId: ALL, groupName: "全部" });

const room = (record: RoomRecord): RoomRecord => shared({ isSelected: false, ...record });

/** The devices and rooms of the current family group as the home shows them. */
export class HomeDeviceStore {
  devices: AIoTDeviceRecord[] = [];
  /** The group's devices have arrived. Until then an empty list doesn't tell of an empty home. */
  isLoaded = false;
  /** They didn't arrive when they were last asked for. */
  hasFailed = false;
  /** The last answer has told which sensors are armed, and none was switched since. */
  isArmingKnown = true;
  allDevicesCount = 0;
  allDevicesoffCount = 0;
  allFamilyRoom: RoomRecord[] = [allDevices()];
  /** The devices of the room that was chosen last. */
  roomDevices: AIoTDeviceRecord[] = [];

  /** Two devices without an id, to try out. */
  readonly virtualDevice: AIoTDeviceRecord[] = [
    { deviceName: "智能门锁", deviceType: AIoTDeviceType.ID_DOOR_LOCK, productKey: WIFI_LOCK_KEY },
    { deviceName: "智能彩灯", deviceType: AIoTDeviceType.ID_LIGHT_RGB_IN_LP },
  ].map(shared<AIoTDeviceRecord>);

  /** The group whose devices and rooms are held. */
  private shownGroup = "";
  private readonly deviceLists = new NewestAnswer();
  private readonly roomLists = new NewestAnswer();

  constructor() {
    makeStore(this, {
      plain: ["virtualDevice", "shownGroup", "deviceLists", "roomLists"],
      ref: ["roomDevices"],
      shallow: ["devices", "allFamilyRoom"],
    });
  }

  /** Every home has one at least, for the devices without a room. */
  get hasRooms(): boolean {
    return this.allFamilyRoom.length > 1;
  }

  /** Before another group's devices and rooms arrive, those of the group before are gone. Answers if it is another. */
  enterGroup(familyGroup: string): boolean {
    if (familyGroup === this.shownGroup) return false;
    this.clearAll();
    this.allFamilyRoom = [allDevices()];
    this.shownGroup = familyGroup;
    return true;
  }

  async getDevices(userId: string, familyGroup: string): Promise<void> {
    const counts = this.deviceLists.ask();
    const answer = await post<AIoTDeviceRecord[] | null>(DEVICE_URL.deviceList, { userId, familyGroup });
    if (familyGroup !== currentGroupId() || !counts(answer.ok)) return;
    this.takeDevices(answer);
    if (answer.ok) events.emit("getDeviceCompepete", { isDeleteDataway: false });
  }

  private takeDevices(answer: Answer<AIoTDeviceRecord[] | null>): void {
    this.hasFailed = !answer.ok;
    this.isArmingKnown = answer.ok;
    if (!answer.ok) return;
    this.devices = merged(this.devices, answer.data);
    this.isLoaded = true;
  }

  /** Sensors have been armed, or disarmed. */
  forgetArming(): void {
    this.deviceLists.outdate();
    this.isArmingKnown = false;
  }

  async getFamilyRoom(userId: string, familyGroup: string): Promise<void> {
    const counts = this.roomLists.ask();
    const answer = await post<RoomRecord[] | null>(DEVICE_URL.queryDevGroups, { userId, familyGroup });
    if (answer.ok && familyGroup === currentGroupId() && counts(true)) this.takeRooms(listFrom(answer.data));
  }

  private takeRooms(rooms: RoomRecord[]): void {
    const list = [allDevices(), ...rooms.map(room)];
    if (String(list.at(-1)?.groupId) !== NO_ROOM)
      list.push(room({ groupId: NO_ROOM, groupName: "默认分组" }));
    this.allFamilyRoom = list;
  }

  async getDeviceCount(userId: string, familyGroup: string): Promise<void> {
    const answer = await post<DeviceCount | null>(DEVICE_URL.getDevStateCount, { userId, familyGroup });
    if (familyGroup === currentGroupId()) this.takeCount((answer.ok && answer.data) || {});
  }

  private takeCount({ onlineCount = 0, offlineCount = 0 }: DeviceCount): void {
    this.allDevicesCount = onlineCount + offlineCount;
    this.allDevicesoffCount = offlineCount;
  }

  /** Takes the devices of a room into `roomDevices`. */
  getDeviceByRoom({ groupId }: Pick<RoomRecord, "groupId">): AIoTDeviceRecord[] {
    const id = String(groupId);
    const rooms = new Set(this.allFamilyRoom.map(one => String(one.groupId)));
    // Before the rooms have come nobody can say that one of them is gone.
    const isGone = (own: string): boolean => rooms.has(NO_ROOM) && !rooms.has(own);
    const inRoom = (device: AIoTDeviceRecord): boolean => {
      if (id === ALL) return true;
      const own = String(device.groupId || NO_ROOM);
      return (isGone(own) ? NO_ROOM : own) === id;
    };
    const usable = DeviceTypeCatalog.getHomeShowDeviceList(this.devices).filter(isAllowed);
    const found = usable.filter(inRoom);
    // The same records in the same order are the same list: nothing to draw again.
    const same =
      found.length === this.roomDevices.length && found.every((one, at) => one === this.roomDevices[at]);
    if (!same) this.roomDevices = found;
    return this.roomDevices;
  }

  /** Answers whether the device obeys. */
  async controlDevice(request: DeviceControlRequest): Promise<boolean> {
    const { ok } = await sendControl(request);
    // A device list that was asked for before is out of date.
    if (ok) this.deviceLists.outdate();
    return ok;
  }

  clearAll(): void {
    // What is still on its way may be for another user.
    this.deviceLists.outdate();
    this.roomLists.outdate();
    this.devices = [];
    this.isLoaded = false;
    this.hasFailed = false;
    this.roomDevices = [];
    this.allDevicesCount = 0;
    this.allDevicesoffCount = 0;
    this.allFamilyRoom = [];
    this.shownGroup = "";
  }
}

/**
 * The records of a fresh list. A device that was there before keeps its record, and only the fields that differ
 * change: a poll that brings nothing new redraws nothing.
 */
function merged(before: AIoTDeviceRecord[], list: AIoTDeviceRecord[] | null): AIoTDeviceRecord[] {
  const known = new Map(before.map(device => [device.deviceId, device]));
  return listFrom(list).map(sent => {
    const fresh = withState(sent);
    const device = known.get(fresh.deviceId);
    if (!device) return shared(fresh);
    for (const name of Object.keys({ ...device, ...fresh })) {
      if (!(name in fresh)) delete device[name];
      else if (!compareStructural(device[name], fresh[name])) device[name] = fresh[name];
    }
    return device;
  });
}

/** Works out from its status entries whether a device is online and whether it is on. */
function withState(device: AIoTDeviceRecord): AIoTDeviceRecord {
  const found = { ...device };
  for (const { statusName, statusValue } of listFrom(device.deviceStatusReturns)) {
    const value = String(statusValue);
    if (statusName === "online") found.deviceStatus = value === "false" || value === "0" ? 0 : 1;
    if (statusName === "status") found.deviceState = value === "true" ? 1 : 0;
  }
  return found;
}

import type { AutomationRecord } from "../../../src/newsmarthomealot/scenes/automation/AutomationRecord";
import { Refusal } from "../service";
import type { Alarm } from "./alarms";

/** The smart home as its servers know it. Records with a number for a yes keep the servers' habit: 0 often means yes. */
export interface SmartHome {
  users: SmartHomeUser[];
  groups: Group[];
  notices: Notice[];
  /** The newest first. */
  alarms: Alarm[];
  /** Gateways and Wi-Fi devices that can be bound, by the sign on their label or in their chip. */
  bindable: Record<string, BindableDevice>;
  /** What a gateway finds when it searches for new devices, and at which poll; null: nothing is in pairing mode. */
  pairing: { deviceType: string; atPoll: number } | null;
  search: { gatewayId: string; found: Device[] } | null;
  ratings: { userId: string; grade: string }[];
  /** For new ids. */
  lastNumber: number;
}

export interface SmartHomeUser {
  userId: string;
  /** The host's id of the same person. */
  hostUserId: string;
  username: string;
  mobile: string;
  icon?: string;
  frozen?: boolean;
  /** The last report of their phone. */
  position?: Record<string, string>;
}

export interface Group {
  groupId: string;
  groupName: string;
  /** The certified house that is bound to the group. */
  addressNum?: string;
  communityId?: string;
  plot?: string;
  room?: string;
  members: Member[];
  /** Those who haven't answered yet, with the rights that await them. */
  invited: Member[];
  rooms: { groupId: string; groupName: string }[];
  devices: Device[];
  scenes: Scene[];
}

export interface Member {
  userId: string;
  /** 0 owner, 1 member. */
  identity: 0 | 1;
  /** What a member may do: 0 allowed, 1 not. */
  allowAddDevice: number;
  allowAddAutomate: number;
  /** Devices and scenes that the owner keeps from this member. */
  withheld: string[];
}

export interface Device {
  deviceId: string;
  deviceName: string;
  deviceType: string;
  productKey: string;
  /** The room's id; none while the device is in no room. */
  room?: string;
  gatewayId?: string;
  /** A remote's infrared blaster. */
  pDeviceId?: string;
  sn?: string;
  uId?: string;
  gatewayVersion?: string;
  deployStatus?: number;
  /** The sign by which it was bound, and who did so. */
  sign?: string;
  boundBy?: string;
  /** Milliseconds since the epoch; it has no readings from before. */
  boundAt: number;
  online: boolean;
  /** The shadow: what the device reports of itself, in its own units. Commands write it, lists and panels read it. */
  state: Record<string, boolean | number>;
  /** Readings that somebody brings about, such as steam before a sensor for the air. */
  held?: Record<string, number>;
  /** When a value of the shadow last changed, for those that take their time. */
  since: Record<string, number>;
}

export interface Scene extends AutomationRecord {
  automaticId: string;
  automaticState: number;
  icon: string;
  /** The sensor that it guards; only a security automation has one. */
  deviceId?: string;
}

export interface Notice {
  messageId: string;
  userId: string;
  detail: string;
  /** The kind of the pushed message that came with it. */
  templateFlag: string;
  readStatus: 0 | 1;
  /** Of an invitation: 0 open, 1 accepted, 2 refused. */
  state?: 0 | 1 | 2;
  groupId?: string;
}

interface BindableDevice {
  deviceType: string;
  /** Where it differs from others of its type. */
  fields?: Partial<Device>;
  /** How many more attempts to bind it come too early. */
  waits: number;
}

export const nextNumber = (home: SmartHome): number => {
  home.lastNumber += 1;
  return home.lastNumber;
};

export function userOf(home: SmartHome, userId: string): SmartHomeUser {
  const user = home.users.find(known => known.userId === userId);
  if (!user) throw new Refusal("432", "用户不存在");
  return user;
}

/** Who is frozen still sees their home, and moves nothing in it. */
export function refuseFrozen(home: SmartHome, userId: string): void {
  if (userOf(home, userId).frozen) throw new Refusal("403", "您的智能家居已被冻结");
}

/** The group and the user's place in it. Nobody gets to see a group that they haven't joined. */
export function membership(
  home: SmartHome,
  userId: string,
  groupId: string,
): { group: Group; member: Member } {
  const group = home.groups.find(known => known.groupId === groupId);
  const member = group?.members.find(known => known.userId === userId);
  if (!group || !member) throw new Refusal("403", "您不是该家庭组的成员");
  return { group, member };
}

/**
 * Like `membership`, for invited people as well: the owner sees what they will be allowed to use, and asks for it in
 * their name.
 */
export function placeIn(home: SmartHome, userId: string, groupId: string): { group: Group; member: Member } {
  const group = home.groups.find(known => known.groupId === groupId);
  const member = group?.invited.find(known => known.userId === userId);
  return group && member ? { group, member } : membership(home, userId, groupId);
}

export function groupOfOwner(home: SmartHome, userId: string, groupId: string): Group {
  const { group, member } = membership(home, userId, groupId);
  if (member.identity !== 0) throw new Refusal("403", "只有家庭组的主人可以操作");
  return group;
}

/** For whoever changes devices or rooms: the owner, and members whom the owner lets. */
export function groupForDevices(home: SmartHome, userId: string, groupId: string): Group {
  const { group, member } = membership(home, userId, groupId);
  refuseFrozen(home, userId);
  if (member.identity !== 0 && member.allowAddDevice !== 0) throw new Refusal("403", "您没有管理设备的权限");
  return group;
}

export function deviceOf(group: Group, deviceId: string): Device {
  const device = group.devices.find(known => known.deviceId === deviceId);
  if (!device) throw new Refusal("404", "设备不存在");
  return device;
}

/** A device behind a gateway or a blaster that is offline can't be reached either. */
export function reachable(group: Group, device: Device): boolean {
  const carrier = device.gatewayId ?? device.pDeviceId;
  return device.online && (group.devices.find(({ deviceId }) => deviceId === carrier)?.online ?? true);
}

/** A device that the user may look at and use. */
export function usableDevice(
  home: SmartHome,
  userId: string,
  groupId: string,
  deviceId: string,
): { group: Group; device: Device } {
  const { group, member } = membership(home, userId, groupId);
  const device = deviceOf(group, deviceId);
  if (member.withheld.includes(deviceId)) throw new Refusal("403", "您没有使用该设备的权限");
  return { group, device };
}

/** The same, to tell it something. */
export function commandedDevice(home: SmartHome, userId: string, groupId: string, deviceId: string): Device {
  const { group, device } = usableDevice(home, userId, groupId, deviceId);
  refuseFrozen(home, userId);
  if (!reachable(group, device)) throw new Refusal("02004", "设备离线");
  return device;
}

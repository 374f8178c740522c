import type { AIoTDeviceRecord } from "../../../src/smartHome/records";
import { Refusal } from "../service";
import { createDevice, kindOf } from "./kinds";
import {
  type Device,
  deviceOf,
  type Group,
  type Member,
  nextNumber,
  placeIn,
  reachable,
  type SmartHome,
} from "./SmartHome";
import { reported } from "./shadow";
import { Type } from "./Type";

export function devicesFor(home: SmartHome, userId: string, groupId: string): AIoTDeviceRecord[] {
  const { group, member } = placeIn(home, userId, groupId);
  return group.devices.map(device => deviceRecord(group, member, device));
}

/** A device as lists tell it, to one member. Its reported values are texts here, and nothing says which blaster carries a remote. */
export function deviceRecord(group: Group, member: Member, device: Device): AIoTDeviceRecord {
  const { room, online: _, state: _state, pDeviceId, held, since, boundBy, boundAt, sign, ...told } = device;
  const values = { online: reachable(group, device), ...reported(device) };
  return {
    ...told,
    groupId: room,
    groupName: group.rooms.find(({ groupId }) => groupId === room)?.groupName,
    auth: member.withheld.includes(device.deviceId) ? 0 : 1,
    deviceStatusReturns: Object.entries(values).map(([statusName, value]) => ({
      statusName,
      statusValue: String(value),
    })),
  };
}

export function newRoom(home: SmartHome, group: Group, groupName: string): string {
  const name = groupName?.trim();
  if (!name) throw new Refusal("400", "请输入分组名称");
  if (group.rooms.some(room => room.groupName === name)) throw new Refusal("409", "分组名称已存在");
  const groupId = `room-new-${nextNumber(home)}`;
  group.rooms.push({ groupId, groupName: name });
  return groupId;
}

/** Without an id the room is found by its name, and created if there is none. */
export function moveDevices(
  home: SmartHome,
  group: Group,
  deviceIds: string[],
  groupId: string,
  groupName: string,
): void {
  const devices = deviceIds.map(deviceId => deviceOf(group, deviceId));
  const named = group.rooms.find(room => (groupId ? room.groupId === groupId : room.groupName === groupName));
  if (groupId && !named) throw new Refusal("404", "分组不存在");
  const room = named?.groupId ?? newRoom(home, group, groupName);
  for (const device of devices) device.room = room;
}

/** A gateway takes the devices behind it along, and can be bound again. */
export function removeDevice(home: SmartHome, group: Group, deviceId: string): void {
  const device = deviceOf(group, deviceId);
  const gateway = group.devices.find(known => known.deviceId === device.gatewayId);
  if (gateway && !gateway.online) throw new Refusal("02005", "网关离线");
  group.devices = group.devices.filter(
    other => other !== device && other.gatewayId !== deviceId && other.pDeviceId !== deviceId,
  );
  // A Wi-Fi device has left the Wi-Fi too.
  if (device.sign && device.deviceType !== Type.gateway)
    home.bindable[device.sign].waits = Number.POSITIVE_INFINITY;
}

export function bind(home: SmartHome, group: Group, userId: string, sign: string): Device {
  const bound = home.groups.flatMap(({ devices }) => devices).find(device => device.sign === sign);
  if (bound?.boundBy === userId) throw new Refusal("04023", "您已绑定过此设备");
  if (bound) {
    const owner = home.users.find(user => user.userId === bound.boundBy);
    throw new Refusal("04006", "设备已被其他用户绑定", { userPhone: owner?.mobile });
  }
  const found = home.bindable[sign];
  if (!found) throw new Refusal("04001", "设备标识无效");
  if (found.waits > 0) {
    found.waits -= 1;
    throw new Refusal("432", "设备尚未联网");
  }
  const device = createDevice(`device-new-${nextNumber(home)}`, found.deviceType, {
    ...found.fields,
    sign,
    boundBy: userId,
    boundAt: Date.now(),
  });
  group.devices.push(device);
  return device;
}

/** A new device joins a gateway of the group. */
export function joinGateway(home: SmartHome, group: Group, gatewayId: string, deviceType: string): Device {
  const fields = { gatewayId, boundAt: Date.now() };
  const device = createDevice(`device-new-${nextNumber(home)}`, deviceType, fields);
  group.devices.push(device);
  return device;
}

/** What the group's gateway has found by its poll of this number. */
export function findNewDevice(home: SmartHome, group: Group, poll: number): Device[] {
  const { search, pairing } = home;
  if (!search || !group.devices.some(({ deviceId }) => deviceId === search.gatewayId)) return [];
  if (search.found.length === 0 && pairing && poll >= pairing.atPoll)
    search.found.push(joinGateway(home, group, search.gatewayId, pairing.deviceType));
  return search.found;
}

/** Adds a remote without any codes to an infrared blaster. */
export function createRemote(
  home: SmartHome,
  group: Group,
  blasterId: string,
  productKey: string,
  room?: string,
): Device {
  if (deviceOf(group, blasterId).deviceType !== Type.infraredBlaster)
    throw new Refusal("400", "不是万能遥控器");
  const device = createDevice(`device-new-${nextNumber(home)}`, typeOf(productKey), {
    pDeviceId: blasterId,
    room,
    boundAt: Date.now(),
  });
  group.devices.push(device);
  return device;
}

/** Takes a device that needs no gateway and no Wi-Fi of its own, such as a door bell, into a group. */
export function registerVirtual(home: SmartHome, group: Group, sn: string, productKey: string): Device {
  if (home.groups.some(({ devices }) => devices.some(device => device.sn === sn)))
    throw new Refusal("431", "设备已被绑定");
  const device = createDevice(`device-new-${nextNumber(home)}`, typeOf(productKey), {
    sn,
    boundAt: Date.now(),
  });
  group.devices.push(device);
  return device;
}

function typeOf(productKey: string): string {
  const deviceType = kindOf(productKey);
  if (!deviceType) throw new Refusal("400", "产品不存在");
  return deviceType;
}

/*
 * Builds the three groups that the resident belongs to, complete with rooms, devices, members and
 * scenes, as the starting state of a lived-in home. Devices are tied together by plain ids: one
 * behind a gateway names it in `gatewayId`, a remote names its blaster in `pDeviceId`, and rooms
 * are named in the same way. Every call builds a new group, which matters because requests and the
 * larger households change groups in place.
 */
import { createDevice, LED_STRIP_KEY, WIFI_LOCK_KEY } from "../kinds";
import { COMMUNITY, gatewaySigns, memberOf, ownerOf, people, ROOM } from "../people";
import type { Device, Group, SmartHomeUser } from "../SmartHome";
import { Type } from "../Type";
import { ownScenes, parentsScenes } from "./residentScenes";

/**
 * `sign` and `boundBy` go together: when the sign is bound again, `bind` tells by `boundBy`
 * whether to answer 04023, for the same user, or 04006, for another. `fields` comes last and so
 * wins over these values.
 */
export const createGateway = (
  deviceId: string,
  sign: string,
  by: SmartHomeUser,
  fields: Partial<Device> = {},
): Device =>
  createDevice(deviceId, Type.gateway, { sign, boundBy: by.userId, gatewayVersion: "2.1.6", ...fields });

/** A device behind a gateway. */
const behind =
  (gatewayId: string) =>
  (deviceId: string, deviceType: string, deviceName: string, room?: string, fields: Partial<Device> = {}) =>
    createDevice(deviceId, deviceType, { deviceName, room, gatewayId, ...fields });

/** One remote of each kind. */
const remotes = (pDeviceId: string, room: string): Device[] => [
  createDevice("television", Type.televisionRemote, { room, pDeviceId }),
  createDevice("air-conditioner", Type.airConditionerRemote, { room, pDeviceId }),
  createDevice("fan", Type.fanRemote, { room, pDeviceId }),
  createDevice("set-top-box", Type.setTopBoxRemote, { room, pDeviceId }),
  createDevice("iptv", Type.iptvRemote, { room, pDeviceId }),
  createDevice("projector", Type.learnedRemote, { deviceName: "投影仪遥控", room, pDeviceId }),
];

const on = { status: true };

/** The resident's own home. */
export function ownGroup(): Group {
  // The names on the left take the ids by position, so both lists need the same order: "study" is
  // third in each and gives "room-study".
  const [living, bedroom, study, kitchen, balcony] = ["living", "bedroom", "study", "kitchen", "balcony"].map(
    name => `room-${name}`,
  );
  // The id must be that of a gateway in `devices` below. `reachable` takes a carrier that it can't
  // find for online, so a misspelt id would go unnoticed.
  const zigbee = behind("gateway");
  // The owner has to stay first in `members`, since invitations are sent in the name of the first
  // and news of joining goes to them. The balcony's socket can't be reached, whatever its own
  // `online` says, because its gateway is offline; for the same reason `removeDevice` refuses it
  // with 02005. The bedside socket is offline by itself.
  return {
    groupId: "group-home",
    groupName: "3栋1201",
    addressNum: COMMUNITY + ROOM,
    communityId: COMMUNITY,
    plot: "锦绣花园",
    room: "3栋1201",
    parkRuns: true,
    members: [ownerOf(people.resident), memberOf(people.partner, { allowAddDevice: 0 })],
    invited: [],
    rooms: [
      { groupId: living, groupName: "客厅" },
      { groupId: bedroom, groupName: "主卧室" },
      { groupId: study, groupName: "书房" },
      { groupId: kitchen, groupName: "厨房" },
      { groupId: balcony, groupName: "阳台" },
    ],
    devices: [
      zigbee("living-lamp", Type.colourLamp, "客厅吊灯", living, { state: on }),
      zigbee("living-curtain", Type.curtain, "客厅窗帘", living),
      zigbee("thermostat", Type.thermostat, "客厅温控", living),
      createDevice("robot", Type.robot, { deviceName: "小扫", room: living }),
      createDevice("blaster", Type.infraredBlaster, { room: living, sn: "IR-9C20E711" }),
      ...remotes("blaster", living),
      zigbee("humiture", Type.humiture, "卧室温湿度", bedroom),
      zigbee("bedroom-switch", Type.switch, "卧室顶灯", bedroom),
      zigbee("bedside-socket", Type.socket, "床头插座", bedroom, { online: false }),
      zigbee("study-lamp", Type.lamp, "书房灯带", study, { productKey: LED_STRIP_KEY }),
      zigbee("scene-switch", Type.sceneSwitch, "情景开关", study),
      zigbee("smoke", Type.smokeSensor, "厨房烟感", kitchen, { deployStatus: 1 }),
      zigbee("water", Type.waterSensor, "水槽水浸", kitchen, { deployStatus: 0 }),
      zigbee("door-sensor", Type.doorSensor, "大门门磁", undefined, { deployStatus: 1 }),
      zigbee("lock", Type.lock, "大门门锁", undefined, { deployStatus: 0 }),
      createDevice("bell", Type.doorBell, { sn: "KXT-80010001" }),
      createDevice("cat-eye", Type.catEye, { sn: "XM-ID7a21f0c9", online: false }),
      createDevice("camera", Type.camera, { deviceName: "阳台摄像头", sn: "XM-ID31be8804", room: balcony }),
      behind("balcony-gateway")("balcony-socket", Type.socket, "阳台插座", balcony),
      createGateway("gateway", gatewaySigns.own, people.resident, { room: living }),
      createGateway("balcony-gateway", gatewaySigns.ownBalcony, people.resident, {
        deviceName: "阳台网关",
        room: balcony,
        online: false,
      }),
      createDevice("wifi-lock", Type.lock, { deviceName: "后门智能锁", productKey: WIFI_LOCK_KEY }),
    ],
    scenes: ownScenes(),
  };
}

/** The resident's second home. No certified house is bound to it yet. */
export function studioGroup(): Group {
  // Other than at home, this gateway's id isn't just "gateway": ids also key alarms and
  // permissions, so they differ between the groups.
  const zigbee = behind("studio-gateway");
  // The door sensor is in no room, so lists tell it without a `groupName`.
  return {
    groupId: "group-studio",
    groupName: "工作室",
    members: [ownerOf(people.resident)],
    invited: [],
    rooms: [{ groupId: "room-studio", groupName: "画室" }],
    devices: [
      zigbee("studio-lamp", Type.lamp, "画室灯", "room-studio"),
      zigbee("studio-motion", Type.motionSensor, "画室人体感应", "room-studio"),
      zigbee("studio-door", Type.doorSensor, "工作室门磁"),
      createGateway("studio-gateway", gatewaySigns.studio, people.resident, { deviceName: "工作室网关" }),
    ],
    scenes: [],
  };
}

/** The resident is only a member here, and may not use the lock. */
export function parentsGroup(): Group {
  const zigbee = behind("parents-gateway");
  // The father comes first as the owner. The entry in `withheld` must equal the lock's `deviceId`:
  // through it the resident still finds the lock in the list, with `auth` 0, but gets a 403 on
  // using it and no notice of its alarms.
  return {
    groupId: "group-parents",
    groupName: "爸妈家",
    plot: "云溪谷",
    room: "5栋801",
    members: [ownerOf(people.father), memberOf(people.resident, { withheld: ["parents-lock"] })],
    invited: [],
    rooms: [{ groupId: "room-parents", groupName: "客厅" }],
    devices: [
      zigbee("parents-lamp", Type.colourLamp, "客厅大灯", "room-parents"),
      zigbee("parents-socket", Type.socket, "热水壶插座"),
      zigbee("parents-gas", Type.gasSensor, "可燃气体探测器", undefined, { deployStatus: 1 }),
      zigbee("parents-lock", Type.lock, "爸妈家门锁"),
      createGateway("parents-gateway", gatewaySigns.parents, people.father),
    ],
    scenes: parentsScenes(),
  };
}

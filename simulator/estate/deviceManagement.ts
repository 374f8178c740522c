/*
 * Serves the devices and rooms of a family group and takes new devices in. Requests that only read
 * find the group through `membership`, those that change something through `groupForDevices`.
 * Where a reply shows devices, `deviceRecord` makes each record from the group, the asking member
 * and the device, which is why some requests look up both group and member.
 */
import {
  bind,
  createRemote,
  deviceRecord,
  devicesFor,
  findNewDevice,
  moveDevices,
  newRoom,
  registerVirtual,
  removeDevice,
} from "./home/devices";
import { deviceOf, groupForDevices, membership, reachable } from "./home/SmartHome";
import { answering, Refusal, type Service } from "./service";

/** Devices and rooms of family groups, and the binding of new devices. */
export const deviceManagement: Service = (app, state) => {
  const { post } = answering(app, "/tessel-device-management/app");
  const home = () => state().home;

  // Without a `deviceType` the list holds the devices of every type.
  post("/device/queryDevice", ({ userId, familyGroup, deviceType }) =>
    devicesFor(home(), userId, familyGroup).filter(device => !deviceType || device.deviceType === deviceType),
  );

  post("/device/getDevStateCount", ({ userId, familyGroup }) => {
    const { group } = membership(home(), userId, familyGroup);
    const onlineCount = group.devices.filter(device => reachable(group, device)).length;
    // Offline is whatever isn't reachable, so the two counts add up to the whole group: of five
    // devices with three reachable, two are offline.
    return { onlineCount, offlineCount: group.devices.length - onlineCount };
  });

  post("/device/getDevDetail", ({ userId, familyGroup, deviceId }) => {
    const { group, member } = membership(home(), userId, familyGroup);
    const device = deviceOf(group, deviceId);
    // This `gatewayId` comes after the spread and so replaces one from the record. A device
    // without its own names its `pDeviceId` instead.
    return { ...deviceRecord(group, member, device), gatewayId: device.gatewayId ?? device.pDeviceId };
  });

  post(
    "/device/queryDevGroupList",
    ({ userId, familyGroup }) => membership(home(), userId, familyGroup).group.rooms,
  );

  post("/device/createDevGroup", ({ userId, familyGroup, groupName }) => {
    newRoom(home(), groupForDevices(home(), userId, familyGroup), groupName);
  });

  post("/device/updateDevGroup", ({ userId, familyGroup, groupId, groupName }) => {
    const room = groupForDevices(home(), userId, familyGroup).rooms.find(known => known.groupId === groupId);
    if (!room) throw new Refusal("404", "分组不存在");
    // Devices refer to their room by `groupId`, so a new name needs no change to them.
    room.groupName = groupName;
  });

  post("/device/delDevGroup", ({ userId, familyGroup, groupId }) => {
    const group = groupForDevices(home(), userId, familyGroup);
    group.rooms = group.rooms.filter(room => room.groupId !== groupId);
    // The devices of a deleted room stay in the group without a room; otherwise they would point
    // to an id that no room has.
    for (const device of group.devices) if (device.room === groupId) device.room = undefined;
  });

  post("/device/appointDevGroup", ({ userId, familyGroup, groupId, groupName, deviceIds }) => {
    moveDevices(home(), groupForDevices(home(), userId, familyGroup), deviceIds, groupId, groupName);
  });

  post("/device/updateDevName", ({ userId, familyGroup, deviceId, deviceName }) => {
    const device = deviceOf(groupForDevices(home(), userId, familyGroup), deviceId);
    // A missing name and one of blanks alone are refused. Any other is kept as sent, with the
    // spaces around it.
    if (!deviceName?.trim()) throw new Refusal("400", "请输入设备名称");
    device.deviceName = deviceName;
  });

  post("/device/delDevById", ({ userId, familyGroup, deviceId }) => {
    removeDevice(home(), groupForDevices(home(), userId, familyGroup), deviceId);
  });

  post("/device/bindGateway", ({ userId, familyGroup, deviceSign }) => {
    const group = groupForDevices(home(), userId, familyGroup);
    const device = bind(home(), group, userId, deviceSign);
    return deviceRecord(group, membership(home(), userId, familyGroup).member, device);
  });

  post("/device/updateDevicePosition", ({ userId, familyGroup, deviceId }) => {
    deviceOf(groupForDevices(home(), userId, familyGroup), deviceId);
  });

  post("/device/obtainNewDevice", ({ userId, familyGroup, requestNumber }) => {
    const group = groupForDevices(home(), userId, familyGroup);
    const { member } = membership(home(), userId, familyGroup);
    const found = findNewDevice(home(), group, requestNumber);
    // Finding nothing isn't a refusal: an empty result gives an empty list.
    return { obtainNewDeviceOverviews: found.map(device => deviceRecord(group, member, device)) };
  });

  // Remotes name the blaster that carries them; bells, cameras and cat-eyes have a serial number as their `uuid`.
  post(
    "/v1.0/device/app/virtual/createVirtualDev",
    ({ userId, familyGroup, groupId, gatewayId, devices }) => {
      const group = groupForDevices(home(), userId, familyGroup);
      const { member } = membership(home(), userId, familyGroup);
      // The annotation only gives the entries a type; nothing checks them at run time.
      const entries: { uuid: string; productKey: string }[] = devices;
      return entries
        .map(({ uuid, productKey }) =>
          gatewayId
            ? createRemote(home(), group, gatewayId, productKey, groupId ?? undefined)
            : registerVirtual(home(), group, uuid, productKey),
        )
        .map(device => deviceRecord(group, member, device));
    },
  );
};

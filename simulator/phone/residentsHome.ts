import type { LoginRecord } from "../../src/newsmarthomealot/home/base/FB";
import type { AIoTDeviceRecord } from "../../src/newsmarthomealot/home/base/records";
import { deviceRecord } from "../estate/home/devices";
import { groupRecord } from "../estate/home/families";
import { deviceOf, type Group, membership, reachable, type SmartHome } from "../estate/home/SmartHome";
import type { EstateState } from "../estate/state";
import type { LoneScreenProps, ScreenOpening } from "./LoneScreen";
import { resident } from "./resident";

// What the product knows of the resident's smart home once it has loaded it, for screens that open without the home.

export const loneScreen = (
  { home }: EstateState,
  { device, ...opening }: ScreenOpening,
): LoneScreenProps => ({
  ...opening,
  device: device === undefined ? undefined : homeDevice(home, device),
  login: loginOf(home, device),
});

const residentOf = (home: SmartHome) => home.users.find(({ hostUserId }) => hostUserId === resident.userId);

/** The home that holds the device, or else the resident's first one. */
function groupOf(home: SmartHome, deviceId?: string): Group | undefined {
  const userId = residentOf(home)?.userId;
  const groups = home.groups.filter(({ members }) => members.some(member => member.userId === userId));
  return groups.find(({ devices }) => devices.some(device => device.deviceId === deviceId)) ?? groups[0];
}

/** The login record of a resident who has opened the smart home, and in it the home that holds a device. */
function loginOf(home: SmartHome, deviceId?: string): LoginRecord {
  const aiotUserId = residentOf(home)?.userId;
  const group = groupOf(home, deviceId);
  return {
    aiotUserId,
    currentHomeGroup: group && groupRecord(group, aiotUserId ?? ""),
    xid: resident.xid,
    userPhone: resident.telephone,
  };
}

/** A device as the home hands it to a screen. */
export function homeDevice(home: SmartHome, deviceId: string): AIoTDeviceRecord {
  const userId = residentOf(home)?.userId ?? "";
  const { group, member } = membership(home, userId, groupOf(home, deviceId)?.groupId ?? "");
  const device = deviceOf(group, deviceId);
  return {
    ...deviceRecord(group, member, device),
    deviceStatus: Number(reachable(group, device)),
    ...("status" in device.state && { deviceState: Number(device.state.status) }),
  };
}

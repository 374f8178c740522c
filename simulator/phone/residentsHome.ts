import type { LoginRecord } from "../../src/smartHome/FB";
import type { AIoTDeviceRecord } from "../../src/smartHome/records";
import { deviceRecord } from "../estate/home/devices";
import { groupRecord } from "../estate/home/families";
import { deviceOf, type Group, membership, reachable, type SmartHome } from "../estate/home/SmartHome";
import type { EstateState } from "../estate/state";
import type { LoneScreenProps, ScreenOpening } from "./LoneScreen";
import { resident } from "./resident";

// What the product knows of the resident's smart home once it has loaded it, for screens that open without the home.

export function loneScreen(
  { home, gatewayHomes }: EstateState,
  { device, ...opening }: ScreenOpening,
): LoneScreenProps {
  const gateway = gatewayHomes.gatewayIn(resident.roomCode);
  gatewayHomes.connect(gateway);
  return {
    ...opening,
    device: device === undefined ? undefined : homeDevice(home, device),
    login: { ...loginOf(home, device), isAddMaster: gateway !== undefined },
  };
}

/** The resident's id there, and the home that holds a device, or else their first one. */
function residentIn(home: SmartHome, deviceId?: string): { userId?: string; group?: Group } {
  const userId = home.users.find(({ hostUserId }) => hostUserId === resident.userId)?.userId;
  const groups = home.groups.filter(({ members }) => members.some(member => member.userId === userId));
  const holds = ({ devices }: Group) => devices.some(device => device.deviceId === deviceId);
  return { userId, group: groups.find(holds) ?? groups[0] };
}

/** The login record of a resident who has opened the smart home, in the home that holds the device. */
function loginOf(home: SmartHome, deviceId?: string): LoginRecord {
  const { userId = "", group } = residentIn(home, deviceId);
  return {
    aiotUserId: userId || undefined,
    currentHomeGroup: group && groupRecord(group, userId),
    xid: resident.xid,
    userPhone: resident.telephone,
  };
}

/** A device as the home hands it to a screen. */
export function homeDevice(home: SmartHome, deviceId: string): AIoTDeviceRecord {
  const resides = residentIn(home, deviceId);
  const { group, member } = membership(home, resides.userId ?? "", resides.group?.groupId ?? "");
  const device = deviceOf(group, deviceId);
  return {
    ...deviceRecord(group, member, device),
    deviceStatus: Number(reachable(group, device)),
    ...("status" in device.state && { deviceState: Number(device.state.status) }),
  };
}

import { userInGroup } from "../../../smartHome/FB";
import type { AIoTDeviceRecord, RoomRecord } from "../../../smartHome/records";

/** A room on the management screens. One that the servers don't hold yet has no id. */
export interface ManagedRoom extends Omit<RoomRecord, "groupId"> {
  groupId?: RoomRecord["groupId"];
}

export type DeviceMove = ReturnType<typeof moveInto>;

/** Some services send ids as numbers, others as texts. */
export function isSameRoom(one: ManagedRoom, other: ManagedRoom): boolean {
  if (one.groupId || other.groupId) return String(one.groupId) === String(other.groupId);
  return one.groupName === other.groupName;
}

/** The request that moves a device into a room: by its id, or else by its name, and then it is created if need be. */
export function moveInto(room: ManagedRoom, device: AIoTDeviceRecord) {
  return {
    ...userInGroup(),
    groupName: room.groupId ? "" : room.groupName,
    groupId: room.groupId || "",
    deviceIds: [device.deviceId],
    offGroupId: device.groupId || "",
  };
}

/** The room that a device is in; empty texts where it is in none. */
export const roomOf = (device?: Partial<AIoTDeviceRecord> | null): ManagedRoom => ({
  groupName: device?.groupName || "",
  groupId: device?.groupId || "",
});

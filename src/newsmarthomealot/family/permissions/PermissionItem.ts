/** Something that a member may use, or not, as the servers list it: a device, a sensor, an automation, a right. */
export interface PermissionItem {
  /** 1 or true when the member may use it. */
  auth?: unknown;
  deviceId?: string;
  deviceType?: string;
  deviceName?: string;
  automaticId?: string;
  automaticName?: string;
  /** The automations that arm and disarm a sensor. */
  automaticIds?: string[];
  /** A right in the group: "0" to add devices, "1" to add automations. */
  otherId?: "0" | "1";
}

export const itemKey = ({ deviceId, automaticId, automaticIds, otherId }: PermissionItem): string =>
  [deviceId, automaticId, automaticIds, otherId].join();

export const itemName = ({ deviceName, automaticName }: PermissionItem): string =>
  deviceName || automaticName || "";

// What the smart home's servers send. Every screen of the smart home passes these records on.

/** A device as the device list tells it. The last two fields are the app's own. */
export interface AIoTDeviceRecord {
  /** A demonstration device has none. */
  deviceId?: string;
  deviceName: string;
  /** A code of `AIoTDeviceType`. */
  deviceType: string;
  productKey?: string;
  /** The room; none for a device that is in no room. */
  groupId?: string;
  groupName?: string;
  gatewayId?: string;
  /** A virtual remote's infrared blaster. */
  pDeviceId?: string;
  /** Cameras, cat-eyes and door bells: "KXT-" with a wired bell's number, "XM-ID" with a serial. */
  sn?: string;
  /** The id that lock events carry as `uid`. */
  uId?: string;
  /** 1 or true when the user may use the device. */
  auth?: number | boolean;
  /** Set while a sensor or lock is armed. */
  deployStatus?: number | boolean;
  /** A sensor's alarm: whether it is armed, and its name. */
  automaticState?: number | string | boolean;
  automaticName?: string;
  deviceStatusReturns?: DeviceStatusEntry[];
  /** 1 online, 0 offline; missing when the device never told. */
  deviceStatus?: number;
  /** 1 on or open, 0 off or closed; missing when the device doesn't report it. */
  deviceState?: number;
  /** Servers send more; screens name what they read. */
  [field: string]: unknown;
}

interface DeviceStatusEntry {
  statusName: string;
  statusValue: string;
}

/** A room of a family group. */
export interface RoomRecord {
  /** "-1" stands for all devices, "0" for those in no room; ids are compared loosely. */
  groupId: string | number;
  groupName: string;
  /** Chosen on the devices tab. */
  isSelected?: boolean;
  devices?: AIoTDeviceRecord[];
}

/** A command to a device. */
export interface DeviceControlRequest {
  userId: string;
  /** The family group, which other requests call `familyGroup`. */
  groupId: string;
  productKey?: string;
  controlParam: {
    deviceId?: string;
    code: string;
    /** Left out by a question for the value that `code` names. */
    state?: object;
    timestamp: number;
  };
}

/** A household that shares devices, rooms and scenes. */
export interface FamilyGroupRecord {
  groupId: string;
  groupName: string;
  /** 0 owner, 1 member. */
  identity: number;
  /** The certified house bound to the group: the community's id followed by the room code. */
  addressNum?: string;
  communityId?: string;
  numbers?: number;
  /** Here alone: the user has left it, or deleted it, and needs no word of that. */
  isLeft?: boolean;
}

export interface InviteRecord {
  groupId: string;
  groupName: string;
  username: string;
  icon?: string | null;
  plot?: string | null;
  room?: string | null;
}

/** Unread notices, and the alarms among them; some services send digits as text. */
export interface NoticeCount {
  count: number | string;
  msgAlarmCount: number | string;
}

/** Where the phone is; the numbers are texts. */
export interface LocationInfo {
  longitude?: string;
  latitude?: string;
  altitude?: string;
  address?: string;
}

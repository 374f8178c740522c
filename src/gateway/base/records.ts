/**
 * A device as the home lists it. The gateway tells of its own; cameras, door bells and virtual infrared remotes come out
 * of the host's camera list. Lists hand their records on as they are, so that a change shows wherever the device does.
 */
export interface FeebiDevice {
  /** The gateway's number of the device. */
  uId?: number | string;
  /** The device's address. Only its text counts, whatever form the host gives it. */
  IEEE?: string | number | number[];
  /** A device id of `DeviceType`; the kind of a gateway's device. */
  deviceId?: number | string;
  /** The kind of a security sensor. */
  zoneType?: number | string;
  deviceName?: string;
  /** 0: offline. */
  deviceStatus?: number | string;
  /** 1 on, 0 off. */
  deviceState?: number | string;
  /** The reading of a temperature-humidity sensor; `climateOf` unpacks it. */
  Sensordata?: number | string;
  /** A door lock's serial. */
  snid?: string;

  /** The estate server's id of a virtual remote. */
  id?: number | string;
  /** What the server knows a device by that has no `IEEE`. A remote has that of its repeater. */
  deviceNo?: string;
  /** The kind of a device that the host lists: a kind of remote, 999, or "6" and "7" for cameras. */
  deviceType?: number | string;
  /** 3: only the server knows the device. */
  srcType?: number | string;
  /** A camera's serial number, under either name. */
  sn?: string;
  serialNum?: string;
  /** Below 0: offline. */
  nNetState?: number | string;
  /** 1: a remote that learns key by key. */
  learnType?: number | string;

  /** Added by screens. */
  roomId?: number | string;
  roomName?: string;
  /** Which records the device's history shows first. */
  defaultStatus?: number;
}

/** A device in the register that the estate's server keeps of a house. */
export interface FeebiServerDevice {
  /** The text of a gateway device's `IEEE`, or the id of a camera or a door bell. */
  deviceNo: string;
  deviceName?: string;
  deviceTypeName?: string;
  /** Of a gateway's device: its device id, "_", and its zone type. */
  deviceType?: string;
  /** 0: the room that every house has. */
  roomId?: number | string;
  roomName?: string;
  /** "true" for devices of the gateway. */
  gatewayFlag?: string;
  /** "1" a gateway's device, "3" one that only the server knows. */
  srcType?: string;
}

/** A room of a house. Only a room with a room code can take devices. */
export interface FeebiServerRoom {
  id: number | string;
  name: string;
  roomCode?: string;
}

/** The room of every device that was given none. */
export const DEFAULT_ROOM = { roomId: 0, roomName: "默认房间" };

export const roomNameOf = ({ roomName }: Pick<FeebiDevice, "roomName">): string =>
  roomName || DEFAULT_ROOM.roomName;

/** A scene of the gateway, or a placeholder that only the server has: `senceID` -1, and an `id`. */
export interface FeebiScene {
  senceID: number | string;
  senceName: string;
  /** A `SenceType`. */
  senceIconPath?: number | string;
  id?: number | string;
}

/** A device of a scene, with the state that it takes. */
export interface FeebiSceneMember {
  uID?: number | string;
  deviceID?: number | string;
  zoneType?: number | string;
  /** 1 on, 0 off. */
  state: number;
  senceName?: string;
  deviceName?: string;
  /** 1: the scene comes into being with this member. */
  isEmptySence?: 0 | 1;
  IEEE?: FeebiDevice["IEEE"];
  /** Brightness, hue and saturation of a colour lamp, 0 to 255; on an iPhone the three that follow. */
  data2?: number;
  data3?: number;
  data4?: number;
  level?: number;
  color?: number;
  huesat?: number;
}

/** An alarm of a gateway, as the host tells of it. */
export interface FeebiAlarmMessage {
  /** The gateway's account. */
  From: string;
  content: string;
  /** The device's `uId`. */
  uuid: number | string;
}

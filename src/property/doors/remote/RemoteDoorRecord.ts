export const DoorStatus = { idle: "1", opening: "2", opened: "3", failed: "4" } as const;
export type DoorStatus = (typeof DoorStatus)[keyof typeof DoorStatus];

/** A door that opens from afar. */
export interface RemoteDoorRecord {
  /** Empty for a community that has no such door. */
  deviceId: string;
  deviceName: string;
  deviceType: string;
  /** For how many seconds the door may take to tell that it has opened. */
  overtime?: number;
  unitId: string;
  buildingCode: string;
  roomCode: string;
  /** The app's own field: what the tile shows. */
  doorStatus: DoorStatus;
}

import type { AIoTDeviceRecord } from "../../../smartHome/records";

/** A remote under an infrared blaster: a device of its own, which stands for one appliance. */
export interface IrVirtualDevice extends AIoTDeviceRecord {
  deviceId: string;
}

/** A key that a blaster has learned from an appliance's own remote. */
export interface IrButton {
  virId: string;
  buttonName: string;
}

/**
 * What the app reports of an appliance. Infrared has no way back, so nobody knows more than what was last pressed.
 * Temperature and mode are an air conditioner's.
 */
export interface IrPanelState {
  status?: boolean;
  /** Whole degrees Celsius. */
  temperature?: number;
  mode?: number;
}

/** A remote that is to be created. */
export interface NewRemoteEntry {
  uuid: string;
  productKey: string;
  /** The blaster's serial number, and that of the brand whose code sets are to be tried. */
  desc: { sn?: string; serialNum?: unknown };
}

/** One key of a code set, by its number there. An air conditioner wants the frame of its whole state with it. */
export interface CodeSetKey {
  serialNumber: number;
  funcode?: string;
}

/** A key press. An air conditioner's carries the whole state that it asks for. */
export interface KeyPress {
  virId?: string;
  airData?: string;
}

import { AIoTDeviceType } from "../../base/deviceTypes/AIoTDeviceType";

/** A device as a pair holds it; an empty record stands for a slot that is still free. */
export interface PairedDevice {
  deviceId?: string;
  deviceName?: string;
  deviceType?: string;
}

/** Two devices that follow each other. */
export interface DoubleControlPair {
  /** None while the pair is being added. */
  automaticId?: string;
  /** 1 running, 0 stopped. */
  automaticState?: number;
  /** In slot order; fewer than two when a device has been deleted since. */
  devList: PairedDevice[];
}

/** When a device of the pair takes a state, the other one gets this order. */
export interface TriggerDevAttr {
  statusCode: string;
  statusValue: string;
  outputOrder: string;
  orderValue: number | string;
}

/** The pair with another device in one of its slots; the first slot is 0. */
export const withDevice = (
  pair: DoubleControlPair,
  slot: number,
  device: PairedDevice,
): DoubleControlPair => ({
  ...pair,
  devList: pair.devList.map((former, place) => (place === slot ? device : former)),
});

const lamps: (string | undefined)[] = [
  AIoTDeviceType.ID_LIGHT_RGB_IN_LP,
  AIoTDeviceType.ID_LED_LIGHT,
  AIoTDeviceType.ID_SMART_LAMP,
];

const doubleControlCurtain = (device?: PairedDevice) => device?.deviceType === AIoTDeviceType.ID_CURTAIN;
const doubleControlLamp = (device?: PairedDevice) => lamps.includes(device?.deviceType);

/** The orders for on and for off. One list serves both devices; the first whose kind is known decides its form. */
export function getTriggerDevAttrs({ devList }: DoubleControlPair): TriggerDevAttr[] {
  const device = devList.find(({ deviceType }) => deviceType);
  const outputOrder = doubleControlCurtain(device) ? "OnOffStop" : "OnOff";
  const [on, off] = doubleControlLamp(device) ? ["true", "false"] : [1, 0];
  return [
    { statusCode: "status", statusValue: "true", outputOrder, orderValue: on },
    { statusCode: "status", statusValue: "false", outputOrder, orderValue: off },
  ];
}

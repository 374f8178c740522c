import { AIoTDeviceType } from "../../base/deviceTypes/AIoTDeviceType";

/** A kind of appliance, or of remote, under a blaster. */
export interface IrRemoteKind {
  /** What residents call the appliance; a learned remote can be for any. */
  word: string;
  deviceType: string;
  productKey: string;
}

/** Screens hand a kind on by its position here. */
export const irRemoteKinds: readonly IrRemoteKind[] = [
  {
    word: "空调",
    deviceType: AIoTDeviceType.ID_CUSTOM_IR_AIR,
    productKey: "e7278228cff34087bd97ea9baf1a27fy",
  },
  {
    word: "风扇",
    deviceType: AIoTDeviceType.ID_CUSTOM_IR_FAN,
    productKey: "e7278228cff34087bd97ea9baf1a27fu",
  },
  {
    word: "电视",
    deviceType: AIoTDeviceType.ID_CUSTOM_IR_TV,
    productKey: "e7278228cff34087bd97ea9baf1a27fx",
  },
  {
    word: "机顶盒",
    deviceType: AIoTDeviceType.ID_CUSTOM_IR_STB,
    productKey: "e7278228cff34087bd97ea9baf1a27fw",
  },
  {
    word: "IPTV",
    deviceType: AIoTDeviceType.ID_CUSTOM_IR_IPTV,
    productKey: "j5480547nzl53946pi14jx4xmm4x80ls",
  },
  {
    word: "",
    deviceType: AIoTDeviceType.ID_CUSTOM_IR_CONTROL,
    productKey: "e7278228cff34087bd97ea9baf1a27fz",
  },
];

const TELEVISION = 2;
const LEARNED = 5;

/** A remote whose keys are learned one by one. */
export const learnedKind = irRemoteKinds[LEARNED];

/** A kind that has brands and code sets: the television for every position that has none. */
export const matchedKind = (index?: number): IrRemoteKind =>
  (index === LEARNED ? undefined : irRemoteKinds[index ?? TELEVISION]) ?? irRemoteKinds[TELEVISION];

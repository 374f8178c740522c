import { DeviceType } from "../FeebiConstants";

/** Kinds travel as numbers or as their decimal texts. */
export type Kind = number | string | null | undefined;

/** Not a number for a missing kind: 0 is one of the switches. */
export const toNumber = (kind: Kind): number =>
  kind === undefined || kind === null || kind === "" ? Number.NaN : Number(kind);

/** Lamps of all kinds: the gateway's home has one name and one picture for them. */
export const LIGHTS: readonly number[] = [
  DeviceType.ID_NATURE_LIGHT_DIM1,
  DeviceType.ID_LIGHT_DIM,
  DeviceType.ID_NATURE_LIGHT_DIM2,
  DeviceType.ID_LIGHT_RGB_OUT_LP,
  DeviceType.ID_LIGHT_CT,
  DeviceType.ID_LIGHT_CT2,
  DeviceType.ID_LIGHT_RGB_IN_LP,
];

/** Virtual infrared remotes that this app can create and drive. */
export const OWN_REMOTES: readonly number[] = [
  DeviceType.IR_AIR,
  DeviceType.IR_TV,
  DeviceType.IR_STB,
  DeviceType.IR_CUSTOM,
];

export const REMOTES: readonly number[] = [
  ...OWN_REMOTES,
  DeviceType.IR_DVD,
  DeviceType.IR_FAN,
  DeviceType.IR_IPTV,
  DeviceType.IR_PJT,
  DeviceType.IR_LIGHT,
];

/** The same entry for each of several kinds. */
export const each = <T>(kinds: readonly number[], entry: T): Record<number, T> =>
  Object.fromEntries(kinds.map(kind => [kind, entry]));

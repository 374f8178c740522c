import type { IrPanelState } from "./records";

type AirState = IrPanelState & { temperature: number; mode: number };

/** An air conditioner's modes. */
export const AirMode = { COOL: 1, DRY: 2, FAN: 3, HEAT: 4 } as const;

/** The numbers of an air conditioner's keys; all modes share one. */
export const AirKey = { POWER: 1, MODE: 2, WARMER: 5, COOLER: 6 } as const;
export type AirKey = (typeof AirKey)[keyof typeof AirKey];

/**
 * The frame that goes with each key of an air conditioner: the whole state that it asks for, in seven bytes of
 * hexadecimal digits.
 */
export const airData = ({ status, temperature, mode }: AirState, key: AirKey): string =>
  [temperature, 1, 2, 1, status ? 1 : 0, key, mode + 1]
    .map(byte => byte.toString(16).toUpperCase().padStart(2, "0"))
    .join("");

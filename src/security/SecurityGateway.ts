import type { HouseRecord } from "../host/HouseRecord";

/** A terminal of an alarm gateway. */
export interface SecurityTerminal {
  sn: string;
  /** Its kind. */
  code: string | number;
  name: string;
  /** "1": the siren sounds for it. */
  isaomrel?: string;
}

/** A gateway as the SDK lists it. A room's current one comes first. */
export interface SecurityGateway {
  /** Other requests call it `gatewayId`. */
  sid: string;
  name: string;
  /** 0: offline. */
  status: number | string;
  /** 0: disarmed, 1: armed. Not the codes that arm and disarm. Nothing where the gateway hasn't told. */
  alarmStatus?: number | string;
  /** Whole hours, between which an armed gateway raises alarms each day. */
  alarmStartTime?: number | string | null;
  alarmEndTime?: number | string | null;
  terminal?: SecurityTerminal[] | null;
  innerIP?: string;
  macAddress?: string;
}

export const isOnline = ({ status }: SecurityGateway): boolean => Number(status) !== 0;

export const isSiren = ({ code }: Pick<SecurityTerminal, "code">): boolean => String(code) === "104";

/** How the SDK knows a room. */
export const sdkUserOf = ({ uid, rid }: HouseRecord): string => `${uid}_${rid}`;

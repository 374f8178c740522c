import { runInAction } from "mobx";

/** One alarm of a device. */
export interface AlarmRecord {
  /** Milliseconds since 1970. */
  timestamp: number | string;
  desc: string;
}

/** A sensor with its arming. Lists and screens share the record and change it in place. */
export interface SecurityDevice {
  deviceId?: string;
  deviceName?: string;
  deviceType?: string;
  /** 1 when the user may use the sensor. */
  auth?: number | string | boolean;
  /** The hidden automations that raise the sensor's alarms: it is armed while they are switched on. */
  automaticIds?: string[];
  automaticName?: string;
  automaticType?: number;
  /** 1 armed, 0 not; the home also hands on truth values. */
  automaticState?: number | string | boolean;
  /** Nobody knows whether that still holds, or whether the sensor is there at all. */
  isUnsure?: boolean;
  /** Numbers and truth values come as texts too. Missing where the sensor never told. */
  online?: unknown;
  /** In percent; missing counts as full. */
  battery?: number | string | null;
  /** The latest alarms; only sensors in a list have them, once they could be read. */
  records?: AlarmRecord[];
}

/** Whatever a sensor has told: it has perhaps been switched since. */
export const PERHAPS_ARMED = { automaticState: 1, isUnsure: true } satisfies SecurityDevice;

/** What the event `armingChanged` tells of a sensor. */
export function hearArming(sensor: SecurityDevice, changed?: SecurityDevice[]): void {
  const now = changed ? changed.find(({ deviceId }) => deviceId === sensor.deviceId) : PERHAPS_ARMED;
  if (!now) return;
  const { automaticState, isUnsure } = now;
  runInAction(() => Object.assign(sensor, { automaticState, isUnsure }));
}

export const isArmed = ({ automaticState }: SecurityDevice): boolean => Number(automaticState) === 1;

/** The sensor has told that it is away. One that never told may still be armed. */
export const isOffline = (online: unknown): boolean =>
  online !== undefined && online !== null && ["0", "false", ""].includes(String(online));

export const isOnline = (online: unknown): boolean =>
  online !== undefined && online !== null && !isOffline(online);

// What lock services and locks tell.

/** A number also where it came as a text; none for a missing or an empty value. */
export const numberOf = (value: unknown): number => (value === "" ? Number.NaN : Number(value ?? Number.NaN));

/** A yes or no, also where it came as a text. */
export const isOn = (value: unknown): boolean => Boolean(value) && value !== "0" && value !== "false";

/** How a device's state is asked for. */
export interface DeviceStateRequest {
  deviceIds: (string | undefined)[];
  gatewayId?: string;
  /** Comes back with the state; marks the replies that belong to one opening. */
  timestamp?: number;
}

export interface DeviceStateReply {
  timestamp?: number;
  deviceStates?: { state?: LockState }[];
}

interface ZigbeeLockState {
  online?: unknown;
  /** Whether the lock may be opened from afar now. */
  door_allow?: unknown;
  /** 0 and 1 opened, 2 wrong password, 3 as well while `door_allow` is off. */
  door_status?: unknown;
}

interface WifiLockState {
  online?: unknown;
  /** 1 while the lock is awake and takes commands. */
  isAllowControl?: unknown;
  /** Milliseconds before the lock sleeps. */
  SleepTime?: number;
  /** Percent. */
  battery?: number;
  /** 0 and 1 opened, 2 wrong password; missing until the lock has decided. */
  isDoorOpen?: unknown;
}

export type LockState = ZigbeeLockState & WifiLockState;

/** A fingerprint that a Wi-Fi lock knows. */
export interface WifiLockUser {
  userId: string | number;
  userName: string;
  /** Its place in the list that is shown. */
  rowIndex?: number;
}

/** What the service answers to a command for the lock's administrator. The outcome is asked for by the session. */
export interface LockSession {
  sessionId?: string;
}

/** How a session has ended. Any other answer means that the lock hasn't decided yet. */
export const LockControlResultCode = {
  userDeleted: "2",
  tempPasswordsInvalid: "3",
  tempPasswordCreated: "4",
  awaitingFinger: "5",
  failed: "6",
  passwordChanged: "8",
  passwordNotChanged: "9",
} as const;
export type LockControlResultCode = (typeof LockControlResultCode)[keyof typeof LockControlResultCode];

/** What the open button of a Wi-Fi lock shows. */
export const LockStateEnum = {
  /** Asleep, offline or out of reach. */
  sleeping: 0,
  awaked: 1,
  /** The button was held long enough; also before anything is known of the lock. */
  prepared: 2,
  requesting: 3,
  opened: 4,
} as const;
export type LockStateEnum = (typeof LockStateEnum)[keyof typeof LockStateEnum];

/** How long a temporary password serves. */
export const TempPasswordValidity = { onceInOneDay: 0, threeDays: 1 } as const;
export type TempPasswordValidity = (typeof TempPasswordValidity)[keyof typeof TempPasswordValidity];

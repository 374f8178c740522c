import type { FeebiDevice } from "../../base/records";

/** A wired door bell. The gateway's home knows it by its `deviceNo`. */
export interface DoorBell extends FeebiDevice {
  pwd?: string;
  /** The password is the plain one that the bell was given, not as the servers keep it. */
  isNoEncrypt?: boolean;
}

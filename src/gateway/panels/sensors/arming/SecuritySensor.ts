import type { FeebiDevice } from "../../../base/records";

export interface SecuritySensor extends FeebiDevice {
  /** It is armed: the resident's phone hears of its alarms. */
  isConditioned: boolean;
}

import type { FeebiDevice } from "../../../home/base/records";

export interface SecuritySensor extends FeebiDevice {
  /** It is armed: the resident's phone hears of its alarms. */
  isConditioned: boolean;
}

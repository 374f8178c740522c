import type { AIoTDeviceRecord } from "../../../../smartHome/records";

/** A gateway of the family group. */
export interface GatewayRecord extends AIoTDeviceRecord {
  /** New devices are searched through this one. */
  selected?: boolean;
}

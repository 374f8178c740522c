import type { Params } from "../../../../common/Navigation";
import type { FeebiDevice } from "../../../base/records";
import type { Happening, TaskDevice } from "../triggers";

/** What the screens that choose a device, and what it has to do, hand on to each other. */
export interface TriggerParams extends Params {
  /** The happening that counts so far, if there is one. */
  passInfo: Partial<Happening>;
  getSelectDeviceInfo(device: TaskDevice): void;
}

/** The second screen knows the device. */
export interface HappeningParams extends TriggerParams {
  deviceInfo: FeebiDevice;
}

import { listFrom } from "../../../common/replies";
import type { AIoTDeviceRecord } from "../../../smartHome/records";

/** What a device last reported under a name, as it was sent. */
export const reportedStatus = ({ deviceStatusReturns }: AIoTDeviceRecord, name: string): string | undefined =>
  listFrom(deviceStatusReturns).find(({ statusName }) => statusName === name)?.statusValue;

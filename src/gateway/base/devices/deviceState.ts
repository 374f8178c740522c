import type { FeebiDevice } from "../records";
import { FeebiUtils } from "./FeebiUtils";

/** The kind of a device, whichever list it comes from. */
export const kindOf = ({ deviceType, deviceId }: Pick<FeebiDevice, "deviceType" | "deviceId">) =>
  deviceType ?? deviceId;

/** Whether a device can't be reached. What the host lists tells so in another field than the gateway's devices. */
export const isOffline = ({ deviceNo, nNetState, deviceStatus }: FeebiDevice): boolean =>
  deviceNo ? Number.parseInt(String(nNetState), 10) < 0 : isGone(deviceStatus);

/** One that the gateway doesn't know, such as a video door bell. */
export const isServerOnly = ({ srcType }: Pick<FeebiDevice, "srcType">): boolean => Number(srcType) === 3;

/** One that tells nothing counts as there. */
const isGone = (deviceStatus: FeebiDevice["deviceStatus"]): boolean => String(deviceStatus) === "0";

/** A virtual remote can be reached when its repeater can. Without one in the list it keeps the state that it had. */
export function followRepeaters(devices: FeebiDevice[]): void {
  const repeaters = new Map(devices.filter(({ IEEE }) => IEEE).map(device => [String(device.IEEE), device]));
  for (const remote of devices) {
    if (!FeebiUtils.isFbIrControl(remote.deviceType)) continue;
    const repeater = repeaters.get(String(remote.deviceNo));
    if (repeater) remote.nNetState = isGone(repeater.deviceStatus) ? -1 : 1;
    else remote.nNetState ??= -1;
  }
}

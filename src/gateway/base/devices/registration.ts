import type { FeebiDevice } from "../records";
import { deviceKey } from "./deviceKey";
import { FeebiUtils } from "./FeebiUtils";

/**
 * What the estate's server keeps of a gateway's device. After its joining a security sensor is told by its zone type, on
 * a change of room it isn't.
 */
export const registrationOf = (device: FeebiDevice, { zoned = false } = {}) => ({
  deviceNo: deviceKey(device),
  deviceName: device.deviceName,
  deviceType: `${device.deviceId}_${device.zoneType}`,
  deviceTypeName: FeebiUtils.getDeviceType(device.deviceId, zoned ? device.zoneType : undefined),
  gatewayFlag: "true",
  srcType: "1",
});

import { aiotUserId, currentGroupId } from "../FB";
import type { AIoTDeviceRecord } from "../records";

/** The `DeviceControlRequest` that tells a device what to do. Without a state it asks for the value that `code` names. */
export const controlRequest = <State>(
  { deviceId, productKey }: AIoTDeviceRecord,
  code: string,
  state: State,
  timestamp = 0,
) => ({
  userId: aiotUserId(),
  groupId: currentGroupId(),
  productKey,
  controlParam: { code, deviceId, state, timestamp },
});

/*
 * Builds the body of a device command for the user and group current at the moment of the call,
 * and posts such bodies.
 */
import { type Answer, post } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { aiotUserId, currentGroupId } from "../../../smartHome/FB";
import type { AIoTDeviceRecord, DeviceControlRequest } from "../../../smartHome/records";

/** Tells a device what to do, or asks it something. */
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

/**
 * `T` is the caller's word for the reply's data; nothing here checks it.
 */
export const sendControl = <T>(request: DeviceControlRequest): Promise<Answer<T>> =>
  post(ServiceUrlTable.GRUOP_URL.deviceupdate, request);

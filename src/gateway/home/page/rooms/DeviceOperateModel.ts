/*
 * Builds the commands for switching a device and a door lock and sends them through `sdkRequest`,
 * each with its own default text. It changes no device itself; that is left to the caller, who
 * gets the answer.
 */
import type { Answer } from "../../../../common/Requests";
import { FeebiRequestCode } from "../../base/FeebiRequestCode";
import type { FeebiDevice } from "../../base/records";
import { sdkRequest } from "../../base/requests/sdkRequest";

/** 1 on or open, 0 off or locked. */
export type DeviceState = 0 | 1;

/** Commands that the gateway passes on to its devices. */
export class DeviceOperateModel {
  ctrlDevice(device: FeebiDevice, newState: DeviceState): Promise<Answer<unknown>> {
    // A copy goes out, so a new state set on the caller's record doesn't alter the command.
    const command = { device: { ...device }, newState };
    return sdkRequest(FeebiRequestCode.SET_DEVICE_STATE, command, { defaultText: "控制设备失败" });
  }

  switchDoorLock(device: FeebiDevice, newState: DeviceState, pwd: string): Promise<Answer<unknown>> {
    const command = { device: { ...device }, newState, pwd };
    const defaultText = newState === 1 ? "开门失败" : "关闭失败";
    return sdkRequest(FeebiRequestCode.SET_DOORLOCK_STATE, command, { defaultText });
  }
}

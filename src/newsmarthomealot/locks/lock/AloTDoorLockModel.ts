import { log } from "../../../common/log";
import { type Answer, any200, post } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import type { DeviceControlRequest } from "../../../smartHome/records";
import type { DeviceStateReply, DeviceStateRequest } from "./lockRecords";

const { DEVICE_URL, GRUOP_URL } = ServiceUrlTable;

/** Reads a lock's state, and tells a lock what to do. */
export class AloTDoorLockModel {
  /** With `diagnosed` question and answer go to the log; the poll of every second would flood it. */
  requestAcquireDeviceState(
    body: DeviceStateRequest,
    diagnosed = false,
  ): Promise<Answer<DeviceStateReply | undefined>> {
    const { acquireDeviceState } = DEVICE_URL;
    return diagnosed ? loggedPost(acquireDeviceState, body) : post(acquireDeviceState, body, any200);
  }

  requestShadowUpdate(body: DeviceControlRequest): Promise<Answer<unknown>> {
    return loggedPost(GRUOP_URL.deviceupdate, body);
  }
}

async function loggedPost<T>(address: string, body: object): Promise<Answer<T>> {
  const answer = await post<T>(address, body, any200);
  log("Door lock", { address, body, reply: answer.reply });
  return answer;
}

/*
 * Sends one request per call for a family group's devices, rooms and device counts, or for a
 * device's state or control, and hands the outcome to callbacks. Nothing is kept between calls. A
 * refused answer arrives as a callback's error, not as a rejected promise, so awaiting a method
 * only tells that its callback has run.
 */
import { log } from "../../common/log";
import { type Answer, post } from "../../common/Requests";
import { ServiceUrlTable } from "../../shell/ServiceUrlTable";
import type { AIoTDeviceRecord, DeviceControlRequest, RoomRecord } from "./records";

const { DEVICE_URL, GRUOP_URL } = ServiceUrlTable;

/** Gets the failure (a reply, or a record with a general `msg`), or else the reply's payload. */
export type DataCallback<T> = (error: object | null, data?: T | null) => void;

export interface DeviceCountReply {
  onlineCount: number;
  offlineCount: number;
}

/** The current properties of one device. */
export interface DeviceStateReply {
  deviceStates: { state: Record<string, unknown> }[];
}

/** The requests for a family group's devices and rooms, and for one device's state. */
export class HomeDeviceModel {
  async getAllDeviceList(
    userId: string,
    familyGroup: string,
    onSuccess: (devices: AIoTDeviceRecord[]) => void,
    onFailure: (error: object) => void,
  ): Promise<void> {
    // A reply without a list counts as an empty group, so `onSuccess` needs no null check. The
    // methods that go through `data` pass a missing payload on as it is.
    const answer = await post<AIoTDeviceRecord[]>(DEVICE_URL.deviceList, { userId, familyGroup });
    if (answer.ok) onSuccess(answer.data ?? []);
    else onFailure(failure(answer));
  }

  getFamilyRoom(userId: string, familyGroup: string, callback: DataCallback<RoomRecord[]>): Promise<void> {
    return data(post(DEVICE_URL.queryDevGroups, { userId, familyGroup }), callback);
  }

  getDeviceCount(
    userId: string,
    familyGroup: string,
    callback: DataCallback<DeviceCountReply>,
  ): Promise<void> {
    return data(post(DEVICE_URL.getDevStateCount, { userId, familyGroup }), callback);
  }

  getDeviceState(
    request: { gatewayId?: string; deviceIds: (string | undefined)[] },
    callback: DataCallback<DeviceStateReply>,
  ): Promise<void> {
    return data(post(DEVICE_URL.acquireDeviceState, request), callback);
  }

  async controlDeivce(request: DeviceControlRequest, callback: DataCallback<"success">): Promise<void> {
    // This skips `data`: the caller gets the fixed word "success" in place of the payload, and a
    // failure isn't logged.
    const answer = await post(GRUOP_URL.deviceupdate, request);
    if (answer.ok) callback(null, "success");
    else callback(failure(answer), null);
  }
}

async function data<T>(request: Promise<Answer<T>>, callback: DataCallback<T>): Promise<void> {
  const answer = await request;
  // A null error is the sign of success. The payload may still be null or undefined, so callers
  // must test the error first.
  if (answer.ok) {
    callback(null, answer.data);
    return;
  }
  log("服务异常:非200：", answer.reply ?? answer.desc);
  callback(failure(answer), null);
}

/**
 * Only a null or undefined reply gives way to the description: with the desc "timeout" and no
 * reply the caller gets { msg: "timeout" }.
 */
const failure = (answer: Answer<unknown> & { ok: false }): object => answer.reply ?? { msg: answer.desc };

import { log } from "../../../../common/log";
import { type Answer, post } from "../../../../common/Requests";
import { ServiceUrlTable } from "../../../../shell/network/ServiceUrlTable";
import type { AIoTDeviceRecord, DeviceControlRequest, RoomRecord } from "../records";
import { type Failed, type Found, settle } from "../settle";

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
  getAllDeviceList(
    userId: string,
    familyGroup: string,
    onSuccess: Found<AIoTDeviceRecord[] | null>,
    onFailure: Failed,
  ): Promise<void> {
    return settle(post(DEVICE_URL.deviceList, { userId, familyGroup }), onSuccess, onFailure);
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

  controlDeivce(request: DeviceControlRequest, callback: DataCallback<"success">): Promise<void> {
    return settle(
      post(GRUOP_URL.deviceupdate, request),
      () => callback(null, "success"),
      error => callback(error, null),
    );
  }
}

const data = <T>(request: Promise<Answer<T>>, callback: DataCallback<T>): Promise<void> =>
  settle(
    request,
    found => callback(null, found),
    error => {
      log("服务异常:非200：", error);
      callback(error, null);
    },
  );

/*
 * Sends each device or room operation as one POST and passes the outcome to the caller's
 * callbacks; the returned promise carries no data. The class keeps no state and puts overlapping
 * requests in no order, so a caller that can ask twice must itself drop a late reply.
 */
import {
  answerData,
  answerDone,
  type DataCallback,
  type DoneCallback,
  type Failed,
  type Found,
  settle,
} from "../../../../common/callbacks";
import { post } from "../../../../common/Requests";
import { ServiceUrlTable } from "../../../../shell/network/ServiceUrlTable";
import type { AIoTDeviceRecord, DeviceControlRequest, RoomRecord } from "../records";

/**
 * Destructuring picks by name, so the odd spelling has to match the key in the table.
 */
const { DEVICE_URL, GRUOP_URL } = ServiceUrlTable;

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
  /**
   * Takes separate callbacks for success and failure, unlike the methods below. The list can be
   * null even on success.
   */
  getAllDeviceList(
    userId: string,
    familyGroup: string,
    onSuccess: Found<AIoTDeviceRecord[] | null>,
    onFailure: Failed,
  ): Promise<void> {
    return settle(post(DEVICE_URL.deviceList, { userId, familyGroup }), onSuccess, onFailure);
  }

  getFamilyRoom(userId: string, familyGroup: string, callback: DataCallback<RoomRecord[]>): Promise<void> {
    return answerData(post(DEVICE_URL.queryDevGroups, { userId, familyGroup }), callback);
  }

  getDeviceCount(
    userId: string,
    familyGroup: string,
    callback: DataCallback<DeviceCountReply>,
  ): Promise<void> {
    return answerData(post(DEVICE_URL.getDevStateCount, { userId, familyGroup }), callback);
  }

  /**
   * The request is passed on as it comes, so ids that are undefined stay in the list.
   */
  getDeviceState(
    request: { gatewayId?: string; deviceIds: (string | undefined)[] },
    callback: DataCallback<DeviceStateReply>,
  ): Promise<void> {
    return answerData(post(DEVICE_URL.acquireDeviceState, request), callback);
  }

  /**
   * Goes to a group address, not a device one. controlRequest builds the body.
   */
  controlDeivce(request: DeviceControlRequest, callback: DoneCallback): Promise<void> {
    return answerDone(post(GRUOP_URL.deviceupdate, request), callback);
  }
}

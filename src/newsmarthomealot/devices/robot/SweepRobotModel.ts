import { type Failed, type Found, settle } from "../../../common/callbacks";
import { post } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import type { DeviceControlRequest } from "../../home/base/records";

const { DEVICE_URL } = ServiceUrlTable;

/** What a robot says of itself. */
export interface RobotState {
  /** What it does, as a code of its own. */
  state?: number;
  /** 1 for strong suction. */
  suction?: number;
  battery?: number;
}

export interface RobotReport {
  state?: RobotState | null;
  /** Since when each of its values holds, in milliseconds. */
  timestamp?: { state?: number } | null;
}

/** One value that a device reported earlier. */
export interface StatusRecord {
  statusValue: string;
}

/** Which earlier values are asked for; the times are in milliseconds. */
interface StatusRecordQuery {
  deviceId?: string;
  statusName: string;
  pageNumber: number;
  pageSize: number;
  startTime: number;
  endTime: number;
}

/** The requests about one sweeping robot. */
export class SweepRobotModel {
  requestDeviceInfo(body: object, onSuccess: Found<unknown>, onFailure: Failed): Promise<void> {
    return settle(post(DEVICE_URL.deviceDetail, body), onSuccess, onFailure);
  }

  requestDeviceState(
    body: { deviceIds: (string | undefined)[] },
    onSuccess: Found<RobotReport[] | null>,
    onFailure: Failed,
  ): Promise<void> {
    return settle(post(DEVICE_URL.thirdAcquireDeviceState, body), onSuccess, onFailure);
  }

  requestDeviceStatusRecord(
    body: StatusRecordQuery,
    onSuccess: Found<{ content?: StatusRecord[] | null } | null>,
    onFailure: Failed,
  ): Promise<void> {
    return settle(post(DEVICE_URL.queryDeviceStatusRecord, body), onSuccess, onFailure);
  }

  requestControlDevice(
    body: DeviceControlRequest,
    onSuccess: Found<unknown>,
    onFailure: Failed,
  ): Promise<void> {
    return settle(post(DEVICE_URL.searchDevices, body), onSuccess, onFailure);
  }
}

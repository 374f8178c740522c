import { settle } from "../../../common/callbacks";
import { post } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { HomeDeviceModel } from "../../home/base/devices/HomeDeviceModel";
import type { HumiturePoint } from "./HumiturePoint";

interface HistoryRequest {
  deviceId?: string;
  /** 1 for today's hours, or the number of days. */
  type: 1 | 7 | 30;
}

/** The home's requests for devices, and the one for what a sensor measured before. */
export class HumitureModel extends HomeDeviceModel {
  acquireDevicePropertyRecord(
    request: HistoryRequest,
    callback: (error: { msg: string } | null, points?: HumiturePoint[]) => void,
  ): Promise<void> {
    return settle<HumiturePoint[]>(
      post(ServiceUrlTable.DEVICE_URL.acquireDevicePropertyRecord, request),
      points => callback(null, listFrom(points)),
      callback,
    );
  }
}

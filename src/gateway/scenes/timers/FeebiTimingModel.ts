/*
 * Sends the requests about timers to the gateway and returns its answers as they come, so that a
 * refusal or a null list is the caller's to handle.
 */
import type { Answer } from "../../../common/Requests";
import { FeebiRequestCode } from "../../base/FeebiRequestCode";
import { sdkRequest } from "../../base/requests/sdkRequest";
import type { DeviceTiming, FeebiTimer, TimingDevice } from "./FeebiTimer";

export interface NewTimer {
  uId: number | string;
  workMode: number;
  h: number;
  m: number;
  data1: number;
}

/** The timers that the gateway itself keeps. It can add and delete one, but not change it. */
export class FeebiTimingModel {
  getAllTiming(): Promise<Answer<TimingDevice[] | null>> {
    return sdkRequest(FeebiRequestCode.GET_ALL_TIMERS);
  }

  getTimingInDevice(uId: number | string): Promise<Answer<FeebiTimer[] | null>> {
    return sdkRequest(FeebiRequestCode.GET_TIMING_IN_DEVICE, { uId });
  }

  /**
   * The fixed fields stand after the spread, so they hold whatever `timer` brings.
   */
  addDeviceTimer(timer: NewTimer): Promise<Answer<unknown>> {
    return sdkRequest(FeebiRequestCode.ADD_TIMER, { ...timer, s: 0, taskId: 1, data2: 0 });
  }

  /**
   * `week` and `taskType` go back under the names `workMode` and `taskId`; the rest, `timerId`
   * among it, goes as it is.
   */
  deleteDeviceTimer({ week, taskType, ...timer }: DeviceTiming): Promise<Answer<unknown>> {
    return sdkRequest(FeebiRequestCode.DELETE_TIMER, { ...timer, workMode: week, taskId: taskType });
  }
}

import type { Failed, Found } from "../../../../common/callbacks";
import { FeebiRequestCode } from "../FeebiRequestCode";
import type { FeebiDevice, FeebiServerDevice } from "../records";
import { feibitRequest } from "./feibitRequest";
import { sdkRequest } from "./sdkRequest";
import { settleList } from "./settleList";

/** Says no more than that the gateway didn't list its devices. */
type ListFailed = (code: 20001, text: "error") => void;

/** The lists of a house's devices. */
export class FeebiDeviceModel {
  getDevices(ok: Found<FeebiDevice[]>, fail: ListFailed): Promise<void> {
    return list(FeebiRequestCode.GET_ADDED_DEVICE_LIST, {}, ok, fail);
  }

  getDevicesByGroupId(groupId: number | string, ok: Found<FeebiDevice[]>, fail: ListFailed): Promise<void> {
    return list(FeebiRequestCode.GET_GROUP_DEVICES, { groupId }, ok, fail);
  }

  /** What the estate's server has in a room. */
  getRegisterByRoomId(roomId: number | string, ok: Found<FeebiServerDevice[]>, fail: Failed): Promise<void> {
    return settleList(feibitRequest<FeebiServerDevice[]>("devices", { roomId }), ok, fail);
  }
}

const list = (
  code: FeebiRequestCode,
  parameters: object,
  ok: Found<FeebiDevice[]>,
  fail: ListFailed,
): Promise<void> => settleList(sdkRequest<FeebiDevice[]>(code, parameters), ok, () => fail(20001, "error"));

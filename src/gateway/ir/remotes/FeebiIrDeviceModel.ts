import type { Answer } from "../../../common/Requests";
import { FB } from "../../../newsmarthomealot/home/base/FB";
import { feibitRequest } from "../../home/base/requests/feibitRequest";
import type { FeebiIrRemote } from "./FeebiIrRemote";

/** The virtual remotes of infrared repeaters. */
export class FeebiIrDeviceModel {
  getIrDevices(deviceNo: string): Promise<Answer<FeebiIrRemote[] | null>> {
    return feibitRequest("device/infrareds", { deviceNo }, { ids: { xid: FB().xid } });
  }
}

import { listFrom } from "../../../../common/replies";
import { FeebiUtils } from "../../../home/base/devices/FeebiUtils";
import { FeebiRequestCode } from "../../../home/base/FeebiRequestCode";
import type { FeebiDevice } from "../../../home/base/records";
import { sdkRequest } from "../../../home/base/requests/sdkRequest";

export class FeebiAlarmDeviceVm {
  /** The devices that have an alarm history; nothing when the gateway doesn't list them. */
  async getDevices(): Promise<FeebiDevice[] | undefined> {
    const answer = await sdkRequest<FeebiDevice[]>(FeebiRequestCode.GET_ADDED_DEVICE_LIST);
    return answer.ok ? FeebiUtils.getMessageShowDeviceList(listFrom(answer.data)) : undefined;
  }
}

/*
 * Supplies the list of devices whose alarm histories can be opened, waiting until the house is
 * known before it asks for them.
 */
import { PagedList } from "../../../../common/lists/PagedList";
import { listFrom } from "../../../../common/replies";
import { FB } from "../../../../newsmarthomealot/home/base/FB";
import { FeebiUtils } from "../../../home/base/devices/FeebiUtils";
import { FeebiRequestCode } from "../../../home/base/FeebiRequestCode";
import { houseKnown } from "../../../home/base/houseKnown";
import type { FeebiDevice } from "../../../home/base/records";
import { sdkRequest } from "../../../home/base/requests/sdkRequest";

/** The gateway's devices that have an alarm history. */
export class FeebiAlarmDeviceVm {
  readonly devices = new PagedList<FeebiDevice>(
    async () => {
      await houseKnown();
      // Only a definite false gives an empty list; with the flag undefined the request is still
      // made.
      return FB().isAddMaster === false ? [] : this.getDevices();
    },
    { whole: true },
  );

  private async getDevices(): Promise<FeebiDevice[] | undefined> {
    const answer = await sdkRequest<FeebiDevice[]>(FeebiRequestCode.GET_ADDED_DEVICE_LIST);
    // Undefined marks a failed request, so that it isn't taken for a house without such devices.
    return answer.ok ? FeebiUtils.getMessageShowDeviceList(listFrom(answer.data)) : undefined;
  }
}

import { type Answer, post } from "../../../common/Requests";
import { listed } from "../../../common/replies";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import type { userInGroup } from "../../../smartHome/FB";
import type { AIoTDeviceRecord } from "../../../smartHome/records";

type Home = ReturnType<typeof userInGroup>;

/** All devices that a user has in a family group, or those of one kind. */
export const devicesIn = (home: Home & { deviceType?: string }): Promise<Answer<AIoTDeviceRecord[]>> =>
  listed(post(ServiceUrlTable.DEVICE_URL.deviceList, home));

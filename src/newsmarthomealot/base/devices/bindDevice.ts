import { type Answer, post } from "../../../common/Requests";
import { shared } from "../../../common/shared";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import type { deviceFix } from "../../../smartHome/devicePlace";
import { userInGroup } from "../../../smartHome/FB";
import type { AIoTDeviceRecord } from "../../../smartHome/records";

/** Takes a device into a family group by its sign, which its QR code tells, or the device itself. */
export async function bindDevice(
  deviceSign: string,
  place: ReturnType<typeof deviceFix>,
  home = userInGroup(),
): Promise<Answer<AIoTDeviceRecord>> {
  const body = { ...home, ...place, deviceSign, dataType: 1 };
  const answer = await post<AIoTDeviceRecord>(ServiceUrlTable.DEVICE_URL.bindGateway, body);
  return answer.ok ? { ...answer, data: shared(answer.data) } : answer;
}

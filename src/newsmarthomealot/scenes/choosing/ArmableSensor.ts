import { type Answer, codes, post } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { userInGroup } from "../../../smartHome/FB";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { isAllowed } from "../../base/isAllowed";

/** A security sensor whose arming an automation may change. */
export interface ArmableSensor {
  deviceId: string;
  deviceType?: string;
  deviceName?: string;
  /** The name of its arming. */
  automaticName: string;
  automaticIds: string[];
  auth?: number | boolean;
}

/** A sensor can only be armed and disarmed. No other device has automations of its own. */
export const isSensor = (device: AIoTDeviceRecord | ArmableSensor): device is ArmableSensor =>
  Array.isArray(device.automaticIds);

/** The sensors that the user may use. "432" is how the service answers for a home without any. */
export async function askSensors(): Promise<Answer<ArmableSensor[]>> {
  const { securityList } = ServiceUrlTable.SCENE_URL;
  const answer = await post<ArmableSensor[]>(securityList, userInGroup(), codes("200", "432"));
  return answer.ok ? { ...answer, data: listFrom(answer.data).filter(isAllowed) } : answer;
}

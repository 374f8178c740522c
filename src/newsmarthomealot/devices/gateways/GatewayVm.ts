import type { Question } from "../../../common/dialogs/Questions";
import { Loaded } from "../../../common/Loaded";
import { type Answer, post, type Refused } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { userInGroup } from "../../../smartHome/FB";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { devicesIn } from "../../base/devices/devicesIn";
import { AIoTDeviceType } from "../../base/deviceTypes/AIoTDeviceType";

const { DEVICE_URL } = ServiceUrlTable;

/** What residents read where a gateway has no name. */
export const nameOf = ({ deviceName }: AIoTDeviceRecord): string => deviceName || "智能网关";

/** The servers delete a gateway, and an infrared blaster, with everything that they reach through it. */
export const deletionQuestion = (device: AIoTDeviceRecord): Question => ({
  text: `删除“${nameOf(device)}”后，它所连接的设备也会一并删除，确定删除吗？`,
  yes: "删除",
  danger: true,
});

/** The gateways of the current family group. */
export class GatewayVm {
  readonly gatewayList: Loaded<AIoTDeviceRecord[]>;

  /** `refused` tells the resident that they didn't arrive. */
  constructor(refused: (answer: Refused) => void) {
    const body = () => ({ ...userInGroup(), deviceType: AIoTDeviceType.ID_GATEWAY });
    this.gatewayList = new Loaded(() => devicesIn(body()), refused);
  }

  deleteGateway({ deviceId }: AIoTDeviceRecord): Promise<Answer<unknown>> {
    return post(DEVICE_URL.deviceDelete, { ...userInGroup(), deviceId });
  }

  async modifyGatewayName(gateway: AIoTDeviceRecord, deviceName: string): Promise<Answer<unknown>> {
    const body = { ...userInGroup(), deviceId: gateway.deviceId, deviceName };
    const answer = await post(DEVICE_URL.deviceUpdateName, body);
    if (answer.ok) gateway.deviceName = deviceName;
    return answer;
  }
}

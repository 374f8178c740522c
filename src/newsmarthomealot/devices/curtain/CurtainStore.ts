import { type CurtainCommand, CurtainControls } from "../../../smartHome/curtain/CurtainControls";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { controlRequest, sendControl } from "../../base/devices/controlRequest";
import { deviceState } from "../../base/devices/deviceState";

/** A curtain of the cloud smart home. */
export class CurtainStore extends CurtainControls {
  constructor(readonly deviceInfo: AIoTDeviceRecord) {
    super(deviceInfo);
  }

  async getCurtainsState(): Promise<void> {
    const status = (await deviceState(this.deviceInfo))?.status;
    if (status !== undefined) this.learn(Number(status) === 0 ? 1 : 0);
  }

  protected async send(status: CurtainCommand): Promise<boolean> {
    return (await sendControl(controlRequest(this.deviceInfo, "OnOffStop", { status }))).ok;
  }
}

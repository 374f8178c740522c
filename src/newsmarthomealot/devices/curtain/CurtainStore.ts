import { controlRequest } from "../../home/base/devices/controlRequest";
import { HomeDeviceModel } from "../../home/base/devices/HomeDeviceModel";
import type { AIoTDeviceRecord } from "../../home/base/records";
import { type CurtainCommand, CurtainControls } from "./CurtainControls";

/** A curtain of the cloud smart home. */
export class CurtainStore extends CurtainControls {
  private readonly model = new HomeDeviceModel();

  constructor(readonly deviceInfo: AIoTDeviceRecord) {
    super(deviceInfo);
  }

  getCurtainsState(): void {
    const { gatewayId, deviceId } = this.deviceInfo;
    this.model.getDeviceState({ gatewayId, deviceIds: [deviceId] }, (_, data) => {
      const status = data?.deviceStates?.[0]?.state?.status;
      if (status !== undefined) this.learn(Number(status) === 0 ? 1 : 0);
    });
  }

  protected send(status: CurtainCommand): Promise<boolean> {
    const request = controlRequest(this.deviceInfo, "OnOffStop", { status });
    return new Promise(obeys =>
      this.model.controlDeivce(request, (_, result) => obeys(result === "success")),
    );
  }
}

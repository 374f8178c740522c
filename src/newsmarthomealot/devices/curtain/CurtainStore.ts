import { isUnanswered } from "../../../common/Requests";
import { Curtain, type CurtainCommand, CurtainControls } from "../../../smartHome/curtain/CurtainControls";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { controlRequest, sendControl } from "../../base/devices/controlRequest";
import { deviceState } from "../../base/devices/deviceState";

/** A curtain of the cloud smart home. */
export class CurtainStore extends CurtainControls {
  constructor(readonly deviceInfo: AIoTDeviceRecord) {
    super(deviceInfo);
  }

  async getCurtainsState(): Promise<void> {
    const counts = this.positions.ask();
    const status = await this.askStatus();
    if (status !== undefined && counts(true)) this.fade(closedPart(status), 500);
  }

  private async askStatus(): Promise<number | undefined> {
    const status = (await deviceState(this.deviceInfo))?.status;
    return status === undefined ? undefined : Number(status);
  }

  protected async send(command: CurtainCommand): Promise<boolean> {
    const answer = await sendControl(controlRequest(this.deviceInfo, "OnOffStop", { status: command }));
    if (!isUnanswered(answer)) return answer.ok;
    // It may obey though no answer came. The resident has waited long enough for one.
    const late = new Promise<undefined>(done => setTimeout(done, 5000));
    const status = await Promise.race([this.askStatus(), late]);
    if (status === command) return true;
    // One that has stopped on its way only tells that it is open.
    if (status !== undefined) this.fade(closedPart(status), 500);
    return false;
  }
}

const closedPart = (status: number): number => (status === Curtain.CLOSE ? 1 : 0);

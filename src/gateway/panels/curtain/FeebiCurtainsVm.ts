import { Curtain, type CurtainCommand, CurtainControls } from "../../../smartHome/curtain/CurtainControls";
import { FeebiRequestCode } from "../../base/FeebiRequestCode";
import type { FeebiDevice } from "../../base/records";
import { sdkRequest } from "../../base/requests/sdkRequest";

/** A curtain of the gateway. */
export class FeebiCurtainsVm extends CurtainControls {
  constructor(readonly deviceInfo: FeebiDevice) {
    super(deviceInfo);
  }

  async getcurtainsState(): Promise<void> {
    const answer = await sdkRequest<number | string>(FeebiRequestCode.GET_DEVICE_STATE, this.deviceInfo);
    if (answer.ok) this.learn(closedPart(Number(answer.data)));
  }

  protected async send(newState: CurtainCommand): Promise<boolean> {
    const device = { ...this.deviceInfo };
    return (await sdkRequest(FeebiRequestCode.SET_DEVICE_STATE, { device, newState })).ok;
  }
}

/** A gateway knows no more of a curtain between its ends than that. */
function closedPart(state: number): number {
  if (state === Curtain.OPEN) return 0;
  return state === Curtain.CLOSE ? 1 : 0.5;
}

import { isUnanswered } from "../../../common/Requests";
import { whole } from "../../../common/whole";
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
    const counts = this.positions.ask();
    const state = await this.askState();
    if (state !== undefined && counts(true)) this.fade(closedPart(state), 500);
  }

  private async askState(timeLimit?: number): Promise<number | undefined> {
    const code = FeebiRequestCode.GET_DEVICE_STATE;
    const answer = await sdkRequest<number | string>(code, whole(this.deviceInfo), { timeLimit });
    return answer.ok ? Number(answer.data) : undefined;
  }

  protected async send(newState: CurtainCommand): Promise<boolean> {
    const device = { ...this.deviceInfo };
    const answer = await sdkRequest(FeebiRequestCode.SET_DEVICE_STATE, { device, newState });
    // It may obey though no answer came. The resident has waited long enough for one.
    return answer.ok || (isUnanswered(answer) && (await this.askState(5000)) === newState);
  }
}

/** A gateway knows no more of a curtain between its ends than that. */
function closedPart(state: number): number {
  if (state === Curtain.OPEN) return 0;
  return state === Curtain.CLOSE ? 1 : 0.5;
}

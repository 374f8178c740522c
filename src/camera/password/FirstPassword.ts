import type { Answer } from "../../common/Requests";
import { CatEyeXMManager } from "../../host/CatEyeXMManager";
import type { NativeSdkModule } from "../../host/NativeSdk";
import { XMRequestCode } from "../../host/XMRequestCode";
import { askCamera, UsedType } from "../askCamera";

/** The access password of a camera that has just been added. */
export class FirstPassword {
  /** What the camera may have by now: none, or one whose answer got lost. It takes another only with the right one. */
  private readonly possible = new Set([""]);

  constructor(
    private readonly module: NativeSdkModule,
    private readonly sn: string,
  ) {}

  async set(password: string): Promise<Answer<unknown>> {
    const [first, ...others] = this.possible;
    this.possible.add(password);
    let answer = await this.change(first, password);
    for (const old of others) {
      // Without any reply the next one would only keep the resident waiting as long again.
      if (answer.ok || !answer.reply) break;
      answer = await this.change(old, password);
    }
    return answer;
  }

  private change(oldPsw: string, newPsw: string): Promise<Answer<unknown>> {
    const { module, sn } = this;
    const usedType = module === CatEyeXMManager ? UsedType.cloud : UsedType.gateway;
    return askCamera(module, XMRequestCode.UPDATE_DEVICEPASSWORD, { oldPsw, newPsw, sn, usedType });
  }
}

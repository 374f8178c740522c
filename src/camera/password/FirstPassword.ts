import { type Answer, isUnanswered } from "../../common/Requests";
import { CatEyeXMManager } from "../../host/CatEyeXMManager";
import type { NativeSdkModule } from "../../host/NativeSdk";
import { XMRequestCode } from "../../host/XMRequestCode";
import { askCamera, UsedType } from "../askCamera";

/** The access password of a camera that has just been added. */
export class FirstPassword {
  /** The camera may have taken it, though nobody heard of that. Then it refuses another one without it. */
  private doubtful?: string;

  constructor(
    private readonly module: NativeSdkModule,
    private readonly sn: string,
  ) {}

  async set(password: string): Promise<Answer<unknown>> {
    const { doubtful } = this;
    const answer = await this.change("", password);
    if (isUnanswered(answer)) this.doubtful = password;
    return answer.ok || doubtful === undefined ? answer : this.change(doubtful, password);
  }

  private change(oldPsw: string, newPsw: string): Promise<Answer<unknown>> {
    const { module, sn } = this;
    const usedType = module === CatEyeXMManager ? UsedType.cloud : UsedType.gateway;
    return askCamera(module, XMRequestCode.UPDATE_DEVICEPASSWORD, { oldPsw, newPsw, sn, usedType });
  }
}

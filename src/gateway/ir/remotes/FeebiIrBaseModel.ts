import { type Accepted, type Answer, NO_REPLY, type Refused } from "../../../common/Requests";
import { FB } from "../../../smartHome/FB";
import type { FeebiRequestCode } from "../../base/FeebiRequestCode";
import { feibitRequest } from "../../base/requests/feibitRequest";
import { FAILED_HERE, sdkRequest } from "../../base/requests/sdkRequest";

/** `desc` can be shown to the resident. */
export interface IrFailure {
  code: number | string;
  desc: string;
}

export type IrAnswer<T> = Accepted<T> | (Refused & IrFailure);

/**
 * Asks the gateway or the server about infrared remotes. `text` is what the resident reads of a failure that has no words
 * of its own.
 */
export abstract class FeebiIrBaseModel {
  /** To the estate's server. `requestId` only marks the request. */
  protected async requestForNative<T = unknown>(
    requestId: FeebiRequestCode,
    ending: string,
    parameters: object,
    text: string,
  ): Promise<IrAnswer<T>> {
    const ids = { xid: FB().xid };
    return irAnswerOf(await feibitRequest<T>(ending, parameters, { ids, requestId }), text);
  }

  /** To the gateway. `timeLimit` is in milliseconds, 30 seconds unless told otherwise. */
  protected async requestForFeebi<T = unknown>(
    requestId: FeebiRequestCode,
    parameters: object,
    text = "",
    timeLimit?: number,
  ): Promise<IrAnswer<T>> {
    return irAnswerOf(await sdkRequest<T>(requestId, parameters, { timeLimit }), text);
  }
}

function irAnswerOf<T>(answer: Answer<T>, text: string): IrAnswer<T> {
  if (answer.ok) return answer;
  const desc = answer.desc === NO_REPLY ? text : answer.desc;
  // Some hosts hand a refusal of the server on as an error of their own.
  const code = answer.reply?.code ?? (answer.reply?.hostCode as string | undefined) ?? FAILED_HERE;
  return { ...answer, code, desc };
}

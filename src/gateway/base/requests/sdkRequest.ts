import { type Answer, askSdk, callBackKey, NO_REPLY } from "../../../common/Requests";
import { whole } from "../../../common/whole";
import { DevovuVazaroz } from "../../../host/DevovuVazaroz";
import type { FeebiRequestCode } from "../FeebiRequestCode";

interface Asking {
  /** What the resident is told where the gateway has no words of its own. */
  defaultText?: string;
  /** How long the gateway may take, in milliseconds. A search for new devices takes longer than the usual time. */
  timeLimit?: number;
  /** The requests about family members carry it. */
  way?: "0";
}

/** Marks what failed on the phone, before the gateway could say anything. */
export const FAILED_HERE = "201";

/** Asks the SDK of the ZigBee gateway. */
export async function sdkRequest<T>(
  requestId: FeebiRequestCode,
  parameters: object = {},
  { defaultText, timeLimit, way }: Asking = {},
): Promise<Answer<T>> {
  // A device in them goes back as the gateway has told of it; what is left out here stays out. Where the device's own
  // fields are the parameters, only its sender can tell the two apart, and gives it `whole`.
  const given = Object.entries(parameters).filter(([, value]) => value !== undefined);
  const request = {
    requestId,
    callBackKey: callBackKey(),
    parameters: whole(Object.fromEntries(given)),
    ...(way && { way }),
  };
  const answer = await askSdk<T>(DevovuVazaroz, request, timeLimit);
  if (answer.ok || !defaultText) return answer;
  const said = answer.reply?.desc;
  if (said && said !== NO_REPLY) return answer;
  return { ...answer, reply: { code: FAILED_HERE, ...answer.reply, desc: defaultText }, desc: defaultText };
}

import { log } from "../../../common/log";
import { type Answer, any200, askHost, NO_REPLY, type Refused } from "../../../common/Requests";
import { LOOK_AT_DOOR, type RefusalWording } from "../../../common/refusals";

const SERVICE = "tessel-ecommunity-api/outapi/app/remoteopen/community";

/** A request about doors, such as "dooropen/query". A refusal has a `reply` only where the server has spoken. */
export async function askDoors<T>(path: string, parameters: object, limit?: number): Promise<Answer<T>> {
  const answer = await askHost<T>(`${SERVICE}/${path}`, parameters, { way: "1", rule: () => true, limit });
  if (!answer.ok) return { ok: false, desc: answer.desc };
  const { reply } = answer;
  log(path, reply);
  return any200(reply) ? answer : { ok: false, reply, desc: reply.desc ?? NO_REPLY };
}

export const doorWording: RefusalWording = { first: "desc", lost: LOOK_AT_DOOR };

/** For what the screen itself shows when the server refuses: tells only of a server that wasn't reached. */
export const ifUnreached = ({ desc }: Refused): RefusalWording => ({ text: "", lost: desc });

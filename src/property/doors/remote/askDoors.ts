/*
 * Sends door requests through the host under one service path, and logs each reply before the
 * caller sees it, refusals included.
 */
import { log } from "../../../common/log";
import { type Answer, askHost } from "../../../common/Requests";

const SERVICE = "tessel-ecommunity-api/outapi/app/remoteopen/community";

/** A request about doors, such as "dooropen/query". */
export async function askDoors<T>(path: string, parameters: object, limit?: number): Promise<Answer<T>> {
  const answer = await askHost<T>(`${SERVICE}/${path}`, parameters, { way: "1", limit });
  log(path, answer.reply);
  return answer;
}

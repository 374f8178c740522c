/*
 * Fits the host's promise to the callback that fromHost expects. A rejected promise becomes a null
 * reply, so it ends in the same failure as a reply that isn't a list.
 */
import type { HouseRecord } from "../../host/HouseRecord";
import { NetworkManager } from "../../host/NetworkManager";
import { type Answer, fromHost, NO_REPLY } from "../Requests";
import { listFrom } from "../replies";

/** The resident's houses: all of them, or those of the current community. */
export async function askHouseList(choice: { currentUnit?: true } = {}): Promise<Answer<HouseRecord[]>> {
  const { result } = await fromHost(answer => {
    NetworkManager.fetchRoomListAsync(choice).then(
      text => answer(null, text),
      () => answer(null, null),
    );
  });
  // An empty array passes: having no houses is an answer, not a failure.
  if (!Array.isArray(result)) return { ok: false, desc: NO_REPLY };
  const data = listFrom<HouseRecord>(result);
  return { ok: true, data, reply: { data } };
}

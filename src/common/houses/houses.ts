import type { HouseRecord } from "../../host/HouseRecord";
import { NetworkManager } from "../../host/NetworkManager";
import { type Answer, fromHost, NO_REPLY, refused } from "../Requests";
import { listFrom } from "../replies";

/** The resident's houses, as the host knows them and in its order. */
export async function askHouses(): Promise<Answer<HouseRecord[]>> {
  const { error, result } = await fromHost(answer => NetworkManager.fecthRoomList({}, answer));
  if (error) return refused(error, "desc");
  const data = listFrom(result as HouseRecord[]);
  return { ok: true, data, reply: { data } };
}

/** The same through the host's other operation: all of them, or those of the current community. */
export async function askHouseList(choice: { currentUnit?: true } = {}): Promise<Answer<HouseRecord[]>> {
  const { result } = await fromHost(answer => {
    NetworkManager.fetchRoomListAsync(choice).then(
      text => answer(null, text),
      () => answer(null, null),
    );
  });
  if (!Array.isArray(result)) return { ok: false, desc: NO_REPLY };
  const data = listFrom<HouseRecord>(result);
  return { ok: true, data, reply: { data } };
}

/** Those for which a community's services can be used: its own, and any that name no community. */
export const housesIn = (unitId: string | undefined, houses: readonly HouseRecord[]): HouseRecord[] =>
  houses.filter(({ uid }) => !uid || String(uid) === String(unitId));

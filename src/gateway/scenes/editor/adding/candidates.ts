/*
 * Asks the gateway's model for devices that can be added, keeps the switchable ones that aren't
 * members yet, and loads their rooms.
 */
import { answerOf } from "../../../../common/callbacks";
import type { Answer } from "../../../../common/Requests";
import { OWN_REMOTES, toNumber } from "../../../base/devices/kinds";
import { DeviceType } from "../../../base/FeebiConstants";
import type { FeebiDevice, FeebiSceneMember } from "../../../base/records";
import { FeebiSceneModel } from "../../../base/requests/FeebiSceneModel";
import { loadRoomsOf } from "../../../base/requests/loadRoomsOf";

/** The kinds that a scene can switch. */
const JOINABLE = new Set<number>([
  DeviceType.ID_SWITCH,
  DeviceType.ID_SOCKET,
  DeviceType.ID_CURTAIN,
  DeviceType.ID_CONTROL_JZ,
  DeviceType.ID_LIGHT_RGB_IN_LP,
  DeviceType.ID_CONTROL_N,
  ...OWN_REMOTES,
]);

const model = new FeebiSceneModel();

/** The devices that may join a scene, beside those that it has. */
export async function candidates(members: readonly FeebiSceneMember[]): Promise<Answer<FeebiDevice[]>> {
  const answer = await answerOf<FeebiDevice[]>((ok, fail) =>
    model.getCanAddedToSceneDeviceList({}, ok, fail),
  );
  if (!answer.ok) return answer;
  // Members spell the key uID and devices uId. Both become strings, so 7 and "7" count as the same
  // device.
  const known = new Set(members.map(({ uID }) => String(uID)));
  const free = answer.data.filter(
    ({ deviceId, uId }) => JOINABLE.has(toNumber(deviceId)) && !known.has(String(uId)),
  );
  // Rooms are loaded after the filter, so only for the devices that remain; the answer's other
  // fields are kept.
  return { ...answer, data: await loadRoomsOf(free) };
}

import type { Params } from "../../../../common/Navigation";
import type { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import type { Refused } from "../../../../common/Requests";
import type { FeebiDevice, FeebiScene } from "../../../base/records";
import { sameHouse } from "../../../base/requests/sameHouse";
import { applyAddToEditor } from "./applyAddToEditor";
import type { FeebiSceneVm } from "./FeebiSceneVm";
import { type LampLight, sceneMember } from "./sceneMember";

/** What the editor opens the screens with that add a device to its scene. */
export interface AddingParams extends Params {
  senceVm: FeebiSceneVm;
  /** The name that the scene has on the gateway, or is to get there. */
  senceName: string;
  /** Of the placeholder that the scene is made from; else empty. */
  id?: FeebiScene["id"] | null;
}

/** The device's turn came when the home showed another house. */
const LEFT = "房屋已切换，设备未添加到场景";
const left: Refused = { ok: false, reply: { desc: LEFT }, desc: LEFT };

/**
 * For the screen that has set the device's state: adds the device to the editor's scene, and leads back to the editor,
 * past the list of devices. A refusal is told, and the screen stays.
 */
export async function addToScene(
  page: Pick<CommunityBasePage, "submit" | "closeScreen"> & { params: AddingParams },
  device: FeebiDevice,
  isOn: boolean,
  light?: LampLight,
): Promise<void> {
  const { senceVm, senceName, id } = page.params;
  const isHere = sameHouse();
  const add = async () => {
    const known = isHere() ? await senceVm.lookAgain() : left;
    if (!known.ok) return known;
    if (!isHere()) return left;
    const isEmptySence = senceVm._isEmptySence ? 1 : 0;
    const name = isEmptySence ? senceName : senceVm._latestSenceName;
    const member = sceneMember(device, isOn, { senceName: name, isEmptySence }, light);
    const answer = await senceVm.addDeviceToSence(member, id);
    const { roomId, roomName } = device;
    if (answer.ok) applyAddToEditor(senceVm, { ...member, roomId, roomName }, answer.data, id);
    return answer;
  };
  await page.submit(senceVm.inTurn(add), { done: () => page.closeScreen(2) });
}

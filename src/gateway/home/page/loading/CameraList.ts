import { callBackKey, fromHost } from "../../../../common/Requests";
import { listFrom } from "../../../../common/replies";
import { CameraXMManager } from "../../../../host/CameraXMManager";
import { XMRequestCode } from "../../../../host/XMRequestCode";
import type { FeebiDevice } from "../../../base/records";
import { houseIds } from "../../../base/requests/feibitRequest";

/** The house's cameras, door bells and virtual remotes, as the host lists them; nothing when it fails. */
export async function getCameraList(): Promise<FeebiDevice[] | undefined> {
  const house = houseIds();
  const { error, result } = await fromHost(answer => CameraXMManager.requestCameraList(house, answer));
  return error ? undefined : listFrom(result as FeebiDevice[]);
}

/** The host's camera SDK wants the resident logged in before it lists anything. */
export const loginXMAccount = async (): Promise<boolean> =>
  (await succeeds(XMRequestCode.REQUEST_XMACCOUNT)) && succeeds(XMRequestCode.LOGININ_XMACCOUNT);

async function succeeds(requestId: string): Promise<boolean> {
  const request = { requestId, callBackKey: callBackKey(), parameters: {} };
  const { error } = await fromHost(answer => CameraXMManager.request(request, answer), { as: "text" });
  return !error;
}

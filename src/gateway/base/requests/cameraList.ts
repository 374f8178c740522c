import {
  type Answer,
  any200,
  callBackKey,
  fromHost,
  refused,
  type ServerReply,
} from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { CameraXMManager } from "../../../host/CameraXMManager";
import { XMRequestCode } from "../../../host/XMRequestCode";
import type { FeebiDevice } from "../records";
import { houseIds } from "./feibitRequest";

/** The house's cameras, door bells and virtual remotes, as the host lists them. */
export function getCameraList(): Promise<Answer<FeebiDevice[]>> {
  const house = houseIds();
  return listOf(answer => CameraXMManager.requestCameraList(house, answer));
}

/** The same with all that managing them takes. This request names no house, so first the host has to turn to this one. */
export async function getManagedCameras(): Promise<Answer<FeebiDevice[]>> {
  const turned = await getCameraList();
  if (!turned.ok) return turned;
  const request = { requestId: XMRequestCode.GET_DEVLIST, callBackKey: callBackKey(), parameters: {} };
  return listOf(answer => CameraXMManager.request(request, answer));
}

async function listOf(call: Parameters<typeof fromHost>[0]): Promise<Answer<FeebiDevice[]>> {
  const { error, result } = await fromHost(call);
  // An iPhone wraps the second of the lists.
  const reply = (Array.isArray(result) ? { data: result } : result) as ServerReply<FeebiDevice[]> | null;
  const refusal = error ?? (reply?.code && !any200(reply) ? reply : undefined);
  if (refusal) return refused(refusal, "desc");
  return { ok: true, data: listFrom(reply?.data), reply: {} };
}

/** The host's camera SDK wants the resident logged in before it lists anything. */
export const loginXMAccount = async (): Promise<boolean> =>
  (await succeeds(XMRequestCode.REQUEST_XMACCOUNT)) && succeeds(XMRequestCode.LOGININ_XMACCOUNT);

async function succeeds(requestId: string): Promise<boolean> {
  const request = { requestId, callBackKey: callBackKey(), parameters: {} };
  const { error } = await fromHost(answer => CameraXMManager.request(request, answer), { as: "text" });
  return !error;
}

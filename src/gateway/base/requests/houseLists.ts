import type { Answer } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { FeebiRequestCode } from "../FeebiRequestCode";
import type { FeebiDevice, FeebiServerDevice, FeebiServerRoom } from "../records";
import { feibitRequest } from "./feibitRequest";
import { sdkRequest } from "./sdkRequest";

/** An answer that is a list: where there is nothing to list it may come without one. */
export async function asList<T>(request: Promise<Answer<T[] | null | undefined>>): Promise<Answer<T[]>> {
  const answer = await request;
  return answer.ok ? { ...answer, data: listFrom(answer.data) } : answer;
}

/** The devices of the gateway. It knows no rooms. */
export const gatewayDevices = () => asList(sdkRequest<FeebiDevice[]>(FeebiRequestCode.GET_ADDED_DEVICE_LIST));

/** What the estate's server has of the house's devices, or of those in one room. */
export const serverDevices = (room?: { roomId: FeebiServerRoom["id"] }) =>
  asList(feibitRequest<FeebiServerDevice[]>("devices", room));

export const serverRooms = () => asList(feibitRequest<FeebiServerRoom[]>("rooms"));

import { answerOf } from "../../../common/callbacks";
import { withRooms } from "../../home/base/devices/deviceKey";
import type { FeebiDevice, FeebiServerDevice } from "../../home/base/records";
import { FeebiSceneModel } from "../../home/base/requests/FeebiSceneModel";

export type Place = Pick<FeebiDevice, "roomId" | "roomName">;

const model = new FeebiSceneModel();

/** The devices with their rooms, which only the estate's server knows. Without its answer they come as they are. */
export async function placed<T extends Pick<FeebiDevice, "IEEE">>(devices: T[]): Promise<(T & Place)[]> {
  const register = await answerOf<FeebiServerDevice[]>((ok, fail) => model.getDeviceRoomInfo({}, ok, fail));
  return register.ok ? withRooms(devices, register.data) : devices;
}

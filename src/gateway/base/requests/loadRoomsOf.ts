import { withRooms } from "../devices/deviceKey";
import type { FeebiDevice } from "../records";
import { serverDevices } from "./houseLists";

export type Place = Pick<FeebiDevice, "roomId" | "roomName">;

/** The devices with their rooms, which only the estate's server knows. Without its answer they come as they are. */
export async function loadRoomsOf<T extends Pick<FeebiDevice, "IEEE">>(devices: T[]): Promise<(T & Place)[]> {
  const register = await serverDevices();
  return register.ok ? withRooms(devices, register.data) : devices;
}

import { Loaded } from "../../../common/Loaded";
import { FB } from "../../../smartHome/FB";
import { withRooms } from "../devices/deviceKey";
import type { FeebiDevice, FeebiServerDevice } from "../records";
import { serverDevices } from "./houseLists";

export type Place = Pick<FeebiDevice, "roomId" | "roomName">;

/** By the house's room code. */
const registers = new Map<string | undefined, Loaded<FeebiServerDevice[]>>();

/**
 * The devices with their rooms, which only the estate's server knows. Its last word holds where a newer one doesn't
 * come; without any the devices come as they are.
 */
export async function loadRoomsOf<T extends Pick<FeebiDevice, "IEEE">>(devices: T[]): Promise<(T & Place)[]> {
  const { roomCode } = FB();
  const register = registers.get(roomCode) ?? new Loaded(serverDevices);
  registers.set(roomCode, register);
  await register.load();
  return register.data ? withRooms(devices, register.data) : devices;
}

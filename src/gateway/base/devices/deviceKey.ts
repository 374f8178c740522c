import { DEFAULT_ROOM, type FeebiDevice, type FeebiServerDevice } from "../records";

/**
 * What the estate's server knows a device by. Cameras, door bells and virtual remotes have no address of their own; a
 * remote has its repeater's, and follows it from room to room.
 */
export const deviceKey = ({ IEEE, deviceNo }: Pick<FeebiDevice, "IEEE" | "deviceNo">): string =>
  String(IEEE || (deviceNo ?? ""));

/** Those of the devices that the server has in a room, in their order. */
export function inRoom<T extends FeebiDevice>(
  roomId: number | string,
  devices: readonly T[],
  register: readonly FeebiServerDevice[],
): T[] {
  const here = register.filter(entry => String(entry.roomId) === String(roomId));
  const keys = new Set(here.map(({ deviceNo }) => String(deviceNo)));
  return devices.filter(device => keys.has(deviceKey(device)));
}

/**
 * Copies of the devices that know their room. Where the server lists a device more than once its first entry counts, or
 * its last.
 */
export function withRooms<T extends Pick<FeebiDevice, "IEEE" | "deviceNo">>(
  devices: readonly T[],
  register: readonly FeebiServerDevice[],
  { last = false } = {},
): (T & Required<Pick<FeebiDevice, "roomId" | "roomName">>)[] {
  const entries = register.map(entry => [String(entry.deviceNo), entry] as const);
  const byKey = new Map(last ? entries : entries.reverse());
  return devices.map(device => {
    const { roomId, roomName } = byKey.get(deviceKey(device)) ?? {};
    const room = Number(roomId ?? 0) === 0 ? DEFAULT_ROOM : { roomId: roomId ?? 0, roomName: roomName ?? "" };
    return { ...device, ...room };
  });
}

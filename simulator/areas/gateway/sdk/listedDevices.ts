/*
 * Joins the cameras of a house with its register entries and gives cameras, door bells and remotes
 * in that order, each in the shape the list expects.
 */
import { DeviceType } from "../../../../src/gateway/base/FeebiConstants";
import type { Host } from "../../../host/Host";

/** What the host lists of a house besides the gateway's devices: cameras, door bells and remotes. */
export function listedDevices({ estate, doorBells }: Host, roomCode: string): object[] {
  const { cameras, gatewayHomes } = estate.state;
  const nNetState = doorBells.online ? 1 : -1;
  const { entries } = gatewayHomes.register(roomCode);
  const ofHouse = cameras.cameras.filter(({ houseId }) => houseId === roomCode);
  return [
    ...ofHouse.map(({ sn, name, reach }) => ({
      ...entries.find(({ deviceNo }) => deviceNo === sn),
      sn,
      deviceNo: sn,
      deviceName: name,
      deviceType: "6",
      nNetState: reach === "none" ? -1 : 1,
    })),
    ...entries
      .filter(entry => Number(entry.deviceType) === DeviceType.GW_DOOR_BELL)
      .map(bell => ({ ...bell, deviceType: DeviceType.GW_DOOR_BELL, srcType: 3, nNetState })),
    ...entries.filter(entry => "learnType" in entry),
  ];
}

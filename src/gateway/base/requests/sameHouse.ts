import { FB } from "../../../smartHome/FB";

/**
 * For operations of several steps: answers whether the resident is still in the house that they are in now. The SDK asks
 * whichever gateway is connected, so a step that comes later would reach that of another house.
 */
export function sameHouse(): () => boolean {
  const { xid, roomCode } = FB();
  return () => FB().xid === xid && FB().roomCode === roomCode;
}

import { isCertified } from "../../../../src/host/HouseRecord";
import { VarnuUserType } from "../../../../src/host/VarnuUserType";
import { people, RESIDENT } from "../../../estate/home/people";
import { Refusal } from "../../../estate/service";
import { houseOf } from "../../../host/houses";
import { type Person, person } from "./HomeRegister";

/** Whoever asks the server about their houses: only the resident's phone does. */
export function residentOf(xid: unknown): string {
  if (xid !== RESIDENT) throw new Refusal("500", "请重新登录");
  return people.resident.hostUserId;
}

/** Owners and officials of the estate manage a house's gateway home. */
export const manages = (roomCode: string): boolean => {
  const house = houseOf(roomCode);
  return house !== undefined && isCertified(house);
};

/** An owner belongs to the home from the start; an official has to apply like others. */
export const owns = (roomCode: string): boolean => Number(houseOf(roomCode)?.type) === VarnuUserType.OWNER;

export function checkManager(xid: unknown, roomCode: string): void {
  residentOf(xid);
  if (!manages(roomCode)) throw new Refusal("403", "您没有该房屋的管理权限");
}

/** The resident, as the manager of a house sees them. */
export const residentIn = (roomCode: string): Person =>
  person(people.resident, Number(houseOf(roomCode)?.type));

/*
 * Supplies the people who apply for, decide on and comment on release strips, each built by one
 * helper from an estate user and a role. The fixed people are constants made at load, while the
 * resident is built per house, because the role comes from that house's `type`. Who approves a
 * strip and who decides next are then picked from these by role and by step.
 */
import type { HouseRecord } from "../../../src/host/HouseRecord";
import { people } from "../../estate/home/people";
import type { SmartHomeUser } from "../../estate/home/SmartHome";
import { photoAddress } from "../../host/handset/photos";
import { type Person, Step, type StoredStrip } from "./ReleaseStrips";

/**
 * Order matters as well as equality: `told` in `stripService` treats an applicant whose `type` is
 * above `gate` as someone the manager answers for, so a new role's number decides its status text.
 */
export const Role = { tenant: 1, owner: 2, family: 3, office: 4, gate: 5, manager: 12, staff: 13 } as const;

const person = ({ hostUserId, username, mobile }: Omit<SmartHomeUser, "userId">, type: number): Person => ({
  id: hostUserId,
  name: username,
  telephone: mobile,
  type,
  icon: hostUserId === people.resident.hostUserId ? photoAddress("lin-xiao.png") : "",
});

const landlady = person({ hostUserId: "user-1011", username: "王芳", mobile: "13900003011" }, Role.owner);

export const partner = person(people.partner, Role.family);
export const neighbour = person(people.neighbour, Role.tenant);
export const mover = person({ hostUserId: "user-1014", username: "钱伟", mobile: "13900003014" }, Role.staff);
export const office = person(
  { hostUserId: "user-1012", username: "孙丽华", mobile: "13900003012" },
  Role.office,
);
export const guard = person(
  { hostUserId: "user-1013", username: "赵国庆", mobile: "13900003013" },
  Role.gate,
);

/** The resident in a house of theirs. */
export const residentIn = ({ type }: HouseRecord): Person => person(people.resident, Number(type));

/** Who approves the strips of a house: its owner, or the manager of one of the estate's own. */
export const approverOf = (house: HouseRecord): Person =>
  Number(house.type) === Role.tenant ? landlady : residentIn(house);

/** Whose turn it is with an open strip. */
export function nextToDecide({ status, owner }: StoredStrip): Person {
  // The steps aren't all checked: whatever is neither `applied` nor `ownerAgreed` ends up with the
  // guard, closed strips included, so this holds for open strips only.
  if (status === Step.applied) return owner;
  return status === Step.ownerAgreed ? office : guard;
}

import type { HouseRecord } from "../../../host/HouseRecord";
import { ReleaseStripUserType } from "../stripCodes";

const { tenant, owner, family, manager, staff } = ReleaseStripUserType;

/** Roles by the type of a house. Whoever isn't listed counts as a tenant. */
const roles: Record<string, number> = {
  2: owner,
  3: family,
  5: family,
  7: family,
  9: family,
  12: manager,
  13: staff,
};

/** The house's address as strips have it. */
export const fullAddressOf = ({ unit_name, building_name, room_name }: HouseRecord): string =>
  [unit_name, building_name, room_name].join("");

/** What the resident is to the house of a strip: a `ReleaseStripUserType`. The server knows better. */
export function viewerRole(houses: readonly HouseRecord[], fullAddress: string): number {
  const house = houses.find(one => fullAddressOf(one) === fullAddress);
  return roles[house?.type ?? 0] ?? tenant;
}

/** Whether somebody of this role approves the strips of their house. */
export const approves = (role: number): boolean => role === owner || role === manager;

import { people } from "../../estate/home/people";
import type { Group } from "../../estate/home/SmartHome";
import type { EstateState } from "../../estate/state";
import { chosen } from "../chosen";

/**
 * Something in one of the resident's homes, and how a request names this home. The partner uses the account of the home's
 * owner, who may do everything there.
 */
export function inHome<T extends object>(
  { home }: EstateState,
  recordsOf: (group: Group) => T[],
  which?: string,
) {
  const homes = home.groups.filter(({ members }) =>
    members.some(({ userId }) => userId === people.resident.userId),
  );
  const record = chosen(homes.flatMap(recordsOf), which);
  const [group] = homes.filter(one => recordsOf(one).includes(record));
  return { record, group, asked: { userId: group.members[0].userId, familyGroup: group.groupId } };
}

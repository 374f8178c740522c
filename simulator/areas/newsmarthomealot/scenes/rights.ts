import {
  type Group,
  type Member,
  membership,
  refuseFrozen,
  type Scene,
  type SmartHome,
} from "../../../estate/home/SmartHome";
import { Refusal } from "../../../estate/service";

/** What requests for one automation name. */
export interface Concerned {
  userId: string;
  familyGroup: string;
  automaticId: string;
}

/** An automation, for a member who may use it. */
export function usableAutomation(
  home: SmartHome,
  { userId, familyGroup, automaticId }: Concerned,
): { group: Group; scene: Scene } {
  const { group, member } = membership(home, userId, familyGroup);
  const scene = group.scenes.find(known => known.automaticId === automaticId);
  if (!scene) throw new Refusal("404", "场景不存在");
  if (member.withheld.includes(automaticId)) throw new Refusal("403", "您没有使用该场景的权限");
  return { group, scene };
}

/** Whoever makes, changes or deletes automations: the owner, and members whom the owner lets. */
export function authorIn(
  home: SmartHome,
  userId: string,
  familyGroup: string,
): { group: Group; member: Member } {
  const place = membership(home, userId, familyGroup);
  refuseFrozen(home, userId);
  if (place.member.identity !== 0 && place.member.allowAddAutomate !== 0)
    throw new Refusal("403", "您没有管理场景的权限");
  return place;
}

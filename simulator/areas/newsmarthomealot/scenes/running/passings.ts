import {
  AutomationType,
  ConditionType,
  type DeviceCondition,
  type TriggerCondition,
} from "../../../../../src/newsmarthomealot/scenes/automation/AutomationRecord";
import { COMMUNITY, people } from "../../../../estate/home/people";
import type { EstateState } from "../../../../estate/state";
import { isInValidTime } from "./conditions";
import { goOn } from "./goOn";
import type { Happening } from "./happenings";
import { logged, run } from "./runs";

/** Who passes a gate: a resident, or one of their cars. */
export type Passer = Pick<DeviceCondition, "mobile" | "communityId" | "carLicense">;

/** The ways through the community's gates by their numbers, first those of cars. */
const ways = ["回到停车场", "离开停车场", "离开小区", "回到小区"];

/** The resident and their cars come and go. */
export function passings(estate: EstateState): Happening[] {
  const resident = { mobile: people.resident.mobile, communityId: COMMUNITY };
  const cars = estate.communities[COMMUNITY].plates[resident.mobile] ?? [];
  return ways.flatMap((way, ioType) =>
    ioType < 2
      ? cars.map(carLicense => ({
          title: carLicense + way,
          happen: () => pass(estate, { ...resident, carLicense }, ioType),
        }))
      : [{ title: people.resident.username + way, happen: () => pass(estate, resident, ioType) }],
  );
}

/** Sets off the automations that wait for it, in homes whose owner has agreed to be told. */
function pass(estate: EstateState, passer: Passer, ioType: number): void {
  const ran = new Set<string>();
  for (const group of estate.home.groups)
    for (const scene of group.scenes) {
      const isTold =
        scene.automaticType === AutomationType.CAR_PARK ? group.parkRuns : group.entranceGuardRuns;
      const met = scene.triggerConditions.find(
        condition => isFor(condition, passer) && condition.triggerDevAttrs[0].statusValue === ioType,
      );
      if (isTold && met && isInValidTime(scene, Date.now()))
        run(estate, group, scene, ran, [logged(group, met)]);
    }
  goOn(estate, ran);
}

/** Whether a condition waits for this resident or car to pass. */
export const isFor = (condition: TriggerCondition, passer: Passer): condition is DeviceCondition =>
  condition.conditionType !== ConditionType.TIMER &&
  condition.mobile === passer.mobile &&
  condition.communityId === passer.communityId &&
  condition.carLicense === passer.carLicense;

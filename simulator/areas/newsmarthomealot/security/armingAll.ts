/*
 * Handles the guarded devices of a group as one alarm system. Both requests start from sensorsOf,
 * which counts a device as a sensor as soon as an automation guards it. Reading sums up their
 * states, and switching arms or disarms guard by guard.
 */
import { type Group, membership, refuseFrozen } from "../../../estate/home/SmartHome";
import { answering, Refusal, type Service } from "../../../estate/service";
import { arm, guardsOf } from "../scenes/running/sensorGuards";

/** Arms and disarms all sensors of a group at once, and tells whether they are. */
export const armingAll: Service = (app, state) => {
  const { post } = answering(app, "/tessel-automate-service/app/v1.0/automatic/app");

  post("/getSecurityAutoState", ({ userId, familyGroup }) => {
    const armed = sensorsOf(membership(state().home, userId, familyGroup).group).map(
      ({ deployStatus }) => deployStatus === 1,
    );
    // 0 for none armed, 1 for all, 2 for some. A group without sensors gives 0.
    if (!armed.includes(true)) return 0;
    return armed.includes(false) ? 2 : 1;
  });

  // A member switches the sensors that they may use.
  post("/updateSecurityAutoState", ({ userId, familyGroup, automaticState }) => {
    const { group, member } = membership(state().home, userId, familyGroup);
    refuseFrozen(state().home, userId);
    const guards = sensorsOf(group)
      .filter(({ deviceId }) => !member.withheld.includes(deviceId))
      .flatMap(({ deviceId }) => guardsOf(group, deviceId))
      .filter(({ automaticId }) => !member.withheld.includes(automaticId));
    // Refused only if nothing is left to switch; otherwise withheld guards are skipped silently.
    if (guards.length === 0) throw new Refusal("403", "您没有可布防的传感器");
    for (const guard of guards) arm(group, guard, automaticState);
  });
};

const sensorsOf = (group: Group) =>
  group.devices.filter(({ deviceId }) => guardsOf(group, deviceId).length > 0);

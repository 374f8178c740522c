/*
 * Reports the devices of a group that automations guard, with their arming, reach, battery and the
 * member's right to them. The request is placed in a group first, then an entry is built for each
 * guarded device, and the ids asked for narrow the list last.
 */
import { AutomationType } from "../../../../src/newsmarthomealot/scenes/automation/AutomationRecord";
import { type Group, type Member, placeIn, reachable } from "../../../estate/home/SmartHome";
import { answering, type Service } from "../../../estate/service";
import { guardsOf } from "./running/sensorGuards";

/** The sensors that automations arm and disarm: all of a group's, or those asked for. */
export const securityList: Service = (app, state) => {
  const { post } = answering(app, "/tessel-automate-service/app/v1.0/automatic/app");

  post("/securityList", ({ userId, familyGroup, deviceIds }) => {
    const { group, member } = placeIn(state().home, userId, familyGroup);
    // Leaving out deviceIds gives all sensors, but an empty array gives none.
    return sensorsOf(group, member).filter(({ deviceId }) => !deviceIds || deviceIds.includes(deviceId));
  });
};

/**
 * A withheld device or automation doesn't hide the entry: it only turns auth to 0.
 */
const sensorsOf = (group: Group, member: Member) =>
  group.devices.flatMap(device => {
    const { deviceId, deviceName, deviceType, productKey, deployStatus = 0, state } = device;
    const automaticIds = guardsOf(group, deviceId).map(({ automaticId }) => automaticId);
    if (automaticIds.length === 0) return [];
    return [
      {
        ...{ deviceId, deviceType, deviceName, productKey, automaticIds },
        automaticName: deviceName,
        automaticType: AutomationType.SECURITY,
        automaticState: deployStatus,
        online: Number(reachable(group, device)),
        battery: state.battery,
        auth: [deviceId, ...automaticIds].some(id => member.withheld.includes(id)) ? 0 : 1,
      },
    ];
  });

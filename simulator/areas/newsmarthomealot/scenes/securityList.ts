import { placeIn } from "../../../estate/home/SmartHome";
import { answering, type Service } from "../../../estate/service";
import { guardsOf } from "./running/sensorGuards";

/** The sensors that automations arm and disarm. */
export const securityList: Service = (app, state) => {
  const { post } = answering(app, "/tessel-automate-service/app/v1.0/automatic/app");

  post("/securityList", ({ userId, familyGroup }) => {
    const { group, member } = placeIn(state().home, userId, familyGroup);
    return group.devices.flatMap(({ deviceId, deviceName, deviceType }) => {
      const automaticIds = guardsOf(group, deviceId).map(({ automaticId }) => automaticId);
      if (automaticIds.length === 0) return [];
      const auth = automaticIds.some(id => member.withheld.includes(id)) ? 0 : 1;
      return [{ deviceId, deviceType, deviceName, automaticName: deviceName, automaticIds, auth }];
    });
  });
};

import { deviceOf, membership } from "../../../estate/home/SmartHome";
import { answering, type Service } from "../../../estate/service";

/** The sounds of the messages that a device causes: of its alarms, and of a lock that was opened. */
export interface DeviceRing {
  firstRing?: string;
  secondRing?: string;
}

/** Reads and sets the sounds of a device's messages. A write names one of them and leaves the other. */
export const deviceRings: Service = (app, state) => {
  const { post } = answering(app, "/tessel-device-management/app/v1.0/device/app");

  post("/queryDeviceRing", ({ userId, familyGroup, deviceId }) => {
    deviceOf(membership(state().home, userId, familyGroup).group, deviceId);
    return { deviceId, ...state().rings[deviceId] };
  });

  post("/createDeviceRing", ({ userId, familyGroup, deviceId, firstRing, secondRing }) => {
    deviceOf(membership(state().home, userId, familyGroup).group, deviceId);
    const { rings } = state();
    const ring = rings[deviceId] ?? {};
    rings[deviceId] = { firstRing: firstRing ?? ring.firstRing, secondRing: secondRing ?? ring.secondRing };
  });
};

// What the tests of device panels share.
import type { Device } from "../simulator/estate/home/SmartHome";
import type { ScreenOpening } from "../simulator/phone/LoneScreen";
import type { Simulator } from "../simulator/Simulator";
import { openDevice } from "../src/newsmarthomealot/home/tabs/openDevice";
import { deviceOn, open, openOn, pass, simulate, tap } from "./kit";

/** Opens a device's panel by itself, as the home would. `prepare` runs before the home knows the device. */
export async function openPanel(
  deviceId: string,
  prepare: (device: Device, phone: Simulator) => void = () => {},
) {
  const phone = simulate();
  const device = phone.estate.home.groups[0].devices.find(one => one.deviceId === deviceId) as Device;
  prepare(device, phone);
  const openings: ScreenOpening[] = [];
  openDevice(deviceOn(phone, deviceId), (route, params) =>
    openings.push({ route, params, device: deviceId }),
  );
  openOn(phone, openings[0]);
  await pass(1000);
  return { phone, device };
}

/** All the way to a device's panel, for tests that go back and look at the home. */
export async function openPanelFromHome(deviceId: string): Promise<Simulator> {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tap(deviceOn(phone, deviceId).deviceName);
  await pass(1000);
  return phone;
}

/** What has gone to the panel's device since last asked. */
export const newCommands = ({ requests }: Simulator): [code: string, state?: object][] =>
  requests
    .splice(0)
    .filter(({ url }) => url.endsWith("/app/shadow/update"))
    .map(({ body }) => {
      const { code, state } = (body as { controlParam: { code: string; state?: object } }).controlParam;
      return state ? [code, state] : [code];
    });

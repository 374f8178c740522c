// What the tests of device panels share.
import type { Device } from "../simulator/estate/home/SmartHome";
import type { Simulator } from "../simulator/Simulator";
import { callsOf, open, pass, tap } from "./kit";

/** Opens a device's panel from the home. `prepare` runs before the home knows the device. */
export async function openPanel(
  deviceId: string,
  prepare: (device: Device, phone: Simulator) => void = () => {},
) {
  const phone = open({ keyPage: "smartHome" });
  const device = phone.estate.home.groups[0].devices.find(one => one.deviceId === deviceId) as Device;
  prepare(device, phone);
  await pass(1000);
  await tap(device.deviceName);
  await pass(1000);
  return { phone, device };
}

/** What has gone to the panel's device since last asked. */
export const sentTo = ({ requests }: Simulator): [code: string, state?: object][] =>
  requests
    .splice(0)
    .filter(({ url }) => url.endsWith("/app/shadow/update"))
    .map(({ body }) => {
      const { code, state } = (body as { controlParam: { code: string; state?: object } }).controlParam;
      return state ? [code, state] : [code];
    });

export const toastsOn = (phone: Simulator): unknown[] =>
  callsOf(phone, "AIoTManager.logErrorMsg").map(([message]) => (message as { desc: string }).desc);

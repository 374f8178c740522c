// What the tests of the gateway's device panels share.
import type { GatewayDevice } from "../simulator/areas/gateway/home/Gateway";
import { ROOM } from "../simulator/estate/home/people";
import type { PhoneChoice } from "../simulator/phone/devices";
import type { Simulator } from "../simulator/Simulator";
import { open, pass, tap } from "./kit";

/** Opens a device's panel from the gateway's home. `prepare` runs before the panel asks for anything. */
export async function openFromHome(
  name: string,
  { phone, prepare }: { phone?: PhoneChoice; prepare?(simulator: Simulator): void } = {},
) {
  const simulator = open({ keyPage: "feebismartHome", phone });
  await pass(3000);
  prepare?.(simulator);
  await tap(new RegExp(`^(打开${name}|${name}，.+)$`));
  await pass(1000);
  const gateway = simulator.estate.gatewayHomes.gatewayIn(ROOM);
  const device = gateway?.devices.find(({ deviceName }) => deviceName === name);
  if (!gateway || !device) throw new Error(`The gateway has no ${name}`);
  return { phone: simulator, gateway, device: device as GatewayDevice };
}

import type { EstateState } from "../../../estate/state";
import type { Gateway, Trigger } from "../home/Gateway";

/** The function number of a remote's power key. */
const POWER = "1";

/** Runs a scene of a gateway. Its remotes press their power keys. */
export function runScene({ gatewayHomes, repeaters }: EstateState, gateway: Gateway, sceneId: unknown): void {
  gateway.run(sceneId);
  const remotes = gatewayHomes.registerOfGateway(gateway)?.remotes ?? [];
  for (const { uId } of gateway.scene(sceneId).members) {
    const remote = remotes.find(({ id }) => id === uId);
    const repeater = gateway.devices.find(device => device.uId === remote?.puid);
    if (remote && repeater?.deviceStatus)
      repeaters.send({ remote: remote.deviceName, code: POWER, isSent: true });
  }
}

/** A device has told something new. Automations that waited for it run their scenes. */
export function react(
  state: EstateState,
  gateway: Gateway,
  uId: number,
  isMet: (trigger: Trigger) => boolean,
): void {
  for (const { enabled, when, sceneId } of gateway.automations)
    if (enabled && "trigger" in when && when.trigger.uId === uId && isMet(when.trigger))
      runIfThere(state, gateway, sceneId);
}

/** An automation outlives its scene, and then does nothing. */
export function runIfThere(state: EstateState, gateway: Gateway, sceneId: number): void {
  if (gateway.scenes.some(({ senceID }) => senceID === sceneId)) runScene(state, gateway, sceneId);
}

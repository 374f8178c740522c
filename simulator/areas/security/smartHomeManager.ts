/*
 * Lets the screens talk to the simulated alarm gateways through callbacks. Binding goes directly
 * to the `AlarmSdk` in the estate's state, while other requests go through `perform` after a
 * delay.
 */
import type { SmartHomeManagerModule } from "../../../src/host/SmartHomeManager";
import { SHRequestCode } from "../../../src/security/SHRequestCode";
import type { Host, HostModule } from "../../host/Host";
import { perform } from "./alarmOperations";

/** The SDK of the alarm gateways. The name of the phone's Wi-Fi belongs to the cameras, too, and comes from there. */
export function smartHomeManager(host: Host): Omit<SmartHomeManagerModule, "getWifiSSID"> & HostModule {
  // Looked up at each use, so the module follows the host if its estate gets a new state.
  const sdk = () => host.estate.state.alarmSdk;
  return {
    request({ requestId, parameters }, answer) {
      const texts = parameters as Record<string, string>;
      if (requestId === SHRequestCode.START_BIND)
        return sdk().startBinding(texts.SSID, texts.password, answer);
      if (requestId === SHRequestCode.CANCEL_BIND) {
        sdk().stopBinding();
        return answer(null, JSON.stringify({ status: "OK" }));
      }
      // The delay is fixed when the request arrives, but `perform` runs when the timer fires and
      // works on the state of that moment.
      setTimeout(() => answer(...perform(sdk(), requestId, texts)), sdk().answer === "late" ? 8000 : 300);
      return undefined;
    },
    showLoading: () => host.setLoading("blocking"),
    closeLoading: () => host.setLoading("none"),
    setDefaultGateway({ gatewayId, uid }, answer) {
      const room = sdk().roomOf(uid);
      // The gateway must belong to the room that `uid` names; otherwise the current choice stays
      // untouched.
      const gateway = room?.gateways.find(({ sid }) => sid === gatewayId);
      if (!room || !gateway) return answer("网关不存在");
      sdk().makeCurrent(room, gateway);
      return answer(null, "OK");
    },
    stopAlarmRing: () => host.notify(null),
    checkisIOS11: (_, answer) => answer(null, sdk().ios11 ? "Yes" : "No"),
  };
}

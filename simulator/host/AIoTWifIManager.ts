import type { AIoTWifIManagerModule } from "../../src/host/AIoTWifIManager";
import type { Host, HostModule } from "./Host";
import { hotspots, opensWifi } from "./handset/Handset";

/** From handing the home's Wi-Fi to a device until it has tried it. */
const JOINING = 1500;

export function aiotWifIManager(host: Host): AIoTWifIManagerModule & HostModule {
  let attempt: ReturnType<typeof setTimeout> | undefined;
  return {
    getWifiNameWithCallBack: answer => answer(null, host.handset.wifi),
    openSystemSetting: () => host.showPage({ kind: "wifi" }),
    connectWifiWithName(name, password, answer) {
      const device = hotspots[host.handset.wifi];
      if (!device) return answer("设备未响应");
      attempt = setTimeout(() => {
        // A wrong password shows only in that the device never turns up at the servers.
        if (opensWifi(name, password)) host.estate.deviceJoinsWifi(device.sign);
        answer(null, device.sign);
      }, JOINING);
      return undefined;
    },
    cancelTimer: () => clearTimeout(attempt),
    setSystemSetting: _ => {},
  };
}

import { fromHost } from "../../common/Requests";
import { SmartHomeManager } from "../../host/SmartHomeManager";

/** Asks the host for the name of the phone's Wi-Fi. Without one the result is empty or absent. */
export const askWifiName = () => fromHost(answer => SmartHomeManager.getWifiSSID({}, answer), { as: "text" });

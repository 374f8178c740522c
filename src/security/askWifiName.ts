import { fromHost } from "../common/Requests";
import { SmartHomeManager } from "../host/SmartHomeManager";

/** The name of the phone's Wi-Fi, empty when it is on none; nothing when the host can't tell. */
export async function askWifiName(): Promise<string | undefined> {
  const { error, result } = await fromHost(answer => SmartHomeManager.getWifiSSID({}, answer), {
    as: "text",
  });
  return error ? undefined : String(result ?? "");
}

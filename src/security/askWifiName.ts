import { fromHost } from "../common/Requests";
import { SmartHomeManager } from "../host/SmartHomeManager";

/** The name of the phone's Wi-Fi, empty when it is on none; nothing when the host can't tell. */
export async function askWifiName(): Promise<string | undefined> {
  const { result } = await fromHost(answer => SmartHomeManager.getWifiSSID({}, answer), { as: "text" });
  return (result as string | null | undefined) ?? undefined;
}

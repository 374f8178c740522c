import { SmartHomeManager } from "../host/SmartHomeManager";
import { fromHost } from "./Requests";

/** The name of the phone's Wi-Fi: empty or null when it is on none, undefined when the host can't tell. */
export async function askWifiName(): Promise<string | null | undefined> {
  const { error, result } = await fromHost(answer => SmartHomeManager.getWifiSSID({}, answer), {
    as: "text",
  });
  return error ? undefined : ((result as string | undefined) ?? null);
}

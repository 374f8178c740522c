import { get } from "../../../common/Requests";
import { AIoTWifIManager } from "../../../host/AIoTWifIManager";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";

/** Tells the host whether it may skip choosing a Wi-Fi; "0" where the server says nothing. */
export async function requestWifiSetting(): Promise<void> {
  const answer = await get<string>(ServiceUrlTable.DEVICE_URL.skipWifi, { key: "none" }, () => true);
  if (!answer.ok) return;
  AIoTWifIManager.setSystemSetting(typeof answer.data === "string" && answer.data ? answer.data : "0");
}

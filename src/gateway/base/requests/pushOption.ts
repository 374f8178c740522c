import type { FeebiDevice } from "../records";
import { gatewayDevices } from "./houseLists";
import { askVendor, type GatewayAccount } from "./vendorCloud";

/** How the cloud of the gateway's maker knows this app. */
export const APP_NUMBER = 23;

/**
 * Lets the cloud send a device's news to phones, or not; answers whether it agreed. It would also agree for a device that
 * somebody has deleted, which only the gateway knows.
 */
export async function setPushOption(
  gateway: GatewayAccount,
  { uId }: FeebiDevice,
  pushoption: 0 | 1,
): Promise<boolean> {
  const known = pushoption ? await gatewayDevices() : undefined;
  if (known?.ok && !known.data.some(device => String(device.uId) === String(uId))) return false;
  const fields = { uid: String(uId), pushoption, AppTAG: 0, AppSN: APP_NUMBER, AppLan: 0 };
  const reply = await askVendor<{ ErrorMsg?: string }>("c2/jpush.php", gateway, fields);
  return reply?.ErrorMsg === "Success";
}

/*
 * Hands screens the push that the host keeps, as JSON text, until they have the host forget it.
 */
import type { NativePushManagerModule } from "../../src/host/NativePushManager";
import type { Host, HostModule } from "./Host";

export const nativePushManager = (host: Host): NativePushManagerModule & HostModule => ({
  getSmartHomeNotifyCacheCallBack: answer => answer(null, JSON.stringify(host.keptPush)),
  clearSmartHomeNotifyCache: () => host.forgetPush(),
  setJPushTagsWithAiotUserId: _ => {},
});

import { hostModule, type PlainCallback } from "./hostModule";
import type { NativeSdkModule } from "./NativeSdk";

/** The SDK of the home's alarm gateways. Its results have a `status`, "OK" when done, and no `code`. */
export interface SmartHomeManagerModule extends NativeSdkModule {
  showLoading(): void;
  closeLoading(): void;
  /** Answers the name of the Wi-Fi that the phone is on, or an empty text. */
  getWifiSSID(nothing: object, answer: PlainCallback): void;
  /** From now on the room's list holds this gateway first; answers "OK". `uid` is the room's community and code. */
  setDefaultGateway(gateway: { gatewayId: string; uid: string }, answer: PlainCallback): void;
  /** Android: silences the ring of an alarm. */
  stopAlarmRing(): void;
  /** iPhone: answers "Yes" on iOS 11. */
  checkisIOS11(nothing: object, answer: PlainCallback): void;
}

export const SmartHomeManager = hostModule<SmartHomeManagerModule>("SmartHomeManager");

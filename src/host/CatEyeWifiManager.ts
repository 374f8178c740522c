import { hostModule, type PlainCallback } from "./hostModule";

export interface CatEyeWifiManagerModule {
  /** Answers the name of the Wi-Fi that the phone is on, or an empty text. */
  getWifiSSID(answer: PlainCallback): void;
}

export const CatEyeWifiManager = hostModule<CatEyeWifiManagerModule>("CatEyeWifiManager");

import { hostModule } from "./hostModule";

/** The host's pages of Wi-Fi cameras, cat-eyes and door bells. `sn` is the serial after "-ID" of the device's own. */
export interface CatEyeXMManagerModule {
  jumpToXMDoorBellNative(device: { sn: string }): void;
  jumpToCatEyeNative(device: { sn: string }): void;
  jumpToWifiCameraNative(device: { sn: string; userId: string; familyGroup: string }): void;
}

export const CatEyeXMManager = hostModule<CatEyeXMManagerModule>("CatEyeXMManager");

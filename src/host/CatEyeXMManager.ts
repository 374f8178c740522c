import { hostModule } from "./hostModule";
import type { NativeSdkModule } from "./NativeSdk";

/**
 * Wi-Fi cameras, cat-eyes and door bells on the cloud smart home's side. Its requests are those of `XMRequestCode`. The
 * host's live pages want the serial after "-ID" of the device's own.
 */
export interface CatEyeXMManagerModule extends NativeSdkModule {
  /** Ends the bringing of a new device onto the Wi-Fi. */
  stopQuickSetting(): void;
  jumpToXMDoorBellNative(device: { sn: string }): void;
  jumpToCatEyeNative(device: { sn: string }): void;
  jumpToWifiCameraNative(device: { sn: string; userId: string; familyGroup: string }): void;
}

export const CatEyeXMManager = hostModule<CatEyeXMManagerModule>("CatEyeXMManager");

import { type HostCallback, hostModule } from "./hostModule";
import type { NativeSdkModule } from "./NativeSdk";

/** Wi-Fi cameras on the gateway smart home's side. Its requests are those of `XMRequestCode`. */
export interface CameraXMManagerModule extends NativeSdkModule {
  /** Ends the bringing of a new camera onto the Wi-Fi. */
  stopQuickSetting(): void;
  /** Answers the cameras of a house: `deviceNo`, `deviceName`, `deviceType`, `nNetState`. */
  requestCameraList(house: { xid?: string; roomCode?: string; unitId?: string }, answer: HostCallback): void;
  /** Has the host load its list anew. */
  refreshCameraList(): void;
  /** The host's live picture of a camera. */
  jumpToCameraNative(deviceNo: string): void;
  hideTabbar(): void;
}

export const CameraXMManager = hostModule<CameraXMManagerModule>("CameraXMManager");

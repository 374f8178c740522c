import { hostModule } from "./hostModule";
import type { NativeSdkModule } from "./NativeSdk";

/** Wired door bells on the home's network. */
export interface DoorBellManagerModule extends NativeSdkModule {
  /** The host's page of a bell; the number is what follows "-" in the device's `sn`, if it has one. */
  jumpToDoorBellNative(device: { deviceNo?: string }): void;
  /** iPhone. */
  hideTabbar(): void;
}

export const DoorBellManager = hostModule<DoorBellManagerModule>("DoorBellManager");

import { hostModule } from "./hostModule";
import type { NativeSdkModule } from "./NativeSdk";

/** The older gateway SDK; the host also moves its tab bar for community screens through this module. */
export interface VezavaManagerModule extends NativeSdkModule {
  showTabbar(): void;
  hideTabbar(): void;
}

export const VezavaManager = hostModule<VezavaManagerModule>("VezavaManager");

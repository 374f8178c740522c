import { hostModule } from "./hostModule";
import type { NativeSdkModule } from "./NativeSdk";

/** The older gateway SDK; the host also moves its tab bar for community screens through this module. */
export interface VezavaManagerModule extends NativeSdkModule {
  showTabbar(): void;
  hideTabbar(): void;
  /** Opens the host's page that certifies a house. */
  jumpToAuthHouse(): void;
}

export const VezavaManager = hostModule<VezavaManagerModule>("VezavaManager");

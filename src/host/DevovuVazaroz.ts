import { hostModule } from "./hostModule";
import type { NativeSdkModule } from "./NativeSdk";

/** The ZigBee gateway SDK. */
export const DevovuVazaroz = hostModule<NativeSdkModule>("DevovuVazaroz");

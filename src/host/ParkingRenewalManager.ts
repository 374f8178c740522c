import { hostModule } from "./hostModule";
import type { NetworkManagerModule } from "./NetworkManager";

/** Pays for parking on Android; on an iPhone `NetworkManager` does. */
export type ParkingRenewalManagerModule = Pick<NetworkManagerModule, "jumpToPay">;

export const ParkingRenewalManager = hostModule<ParkingRenewalManagerModule>("ParkingRenewalManager");

import type { PhoneStorage } from "./storage";

/**
 * What the browser phone and tests put in the place of the phone's own facilities. The *.web.ts files of this
 * folder hand it on; nothing else reads it.
 */
export interface SimulatedPhone {
  storage: PhoneStorage;
  /** The store that a real phone keeps encrypted. */
  secrets: PhoneStorage;
  /** What a web view gets for an address. */
  openPage(address: string): Promise<{ html: string } | { failed: true }>;
}

declare global {
  var simulatedPhone: SimulatedPhone;
}

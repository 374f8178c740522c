/*
 * Looks the simulated phone's store up at each call, not at import.
 */
import type { PhoneStorage } from "./storage";

export const storage = (): PhoneStorage => globalThis.simulatedPhone.storage;

import type { Device } from "../../src/phone/device";
import type { SimulatedPhone } from "../../src/phone/simulated";
import type { BridgeCall } from "../host/bridge";

/** What the phone page offers to the script view inside it. Everything that crosses is text. */
export interface PhoneSide {
  operations: string;
  call: BridgeCall;
  phone: SimulatedPhone;
  /** The phone's clock, which is the estate's too. */
  now(): number;
  /** The soft keyboard comes up with a height, or goes with 0. */
  showKeyboard(height: number): void;
  /** Sends `{ address, method, headers, body }` and answers `{ status, headers, body }`. */
  fetch(request: string): Promise<string>;
}

/** What the script view offers to the phone page once it has loaded. */
export interface ScriptSide {
  /** The entry keys whose screens stand. */
  functions: string;
  /** The names of all routes. */
  routes: string;
  start(opening: string, device: Device): void;
  /** The Android back key. */
  back(): void;
  hideKeyboard(): void;
  emit(event: string, payload: string): void;
  /** The phone's clock has skipped some time. */
  ringOverdue(): void;
}

declare global {
  interface Window {
    phoneSide?: PhoneSide;
    scriptSide?: ScriptSide;
    /** The script view tells the page around it that it has loaded. */
    scriptLoaded?: () => void;
  }
}

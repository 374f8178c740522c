import { emptySmartHome, frozenHome, largeHome, livedInHome } from "./home/households";
import type { SmartHome } from "./home/SmartHome";
import { createMessages, type StoredMessage } from "./messages";

/** What all services share. */
export interface EstateState {
  /** Messages by resident. */
  messages: Record<string, StoredMessage[]>;
  /** What the update server offers. */
  scriptUpdate: "none" | "good" | "tampered";
  home: SmartHome;
}

/** Households to start from. */
export const scenarios = {
  "lived-in": "lived-in home",
  "first-time": "first-time resident",
  frozen: "frozen resident",
  "logged-out": "logged-out resident",
  large: "home of 300 devices",
} as const;

export type Scenario = keyof typeof scenarios;

/** The resident whose phone is simulated. */
export const RESIDENT = "xid-1001";

const homes: Partial<Record<Scenario, () => SmartHome>> = {
  "first-time": emptySmartHome,
  frozen: frozenHome,
  large: largeHome,
};

export function createState(scenario: Scenario = "lived-in"): EstateState {
  return {
    messages: { [RESIDENT]: scenario === "first-time" ? [] : createMessages() },
    scriptUpdate: "none",
    home: (homes[scenario] ?? livedInHome)(),
  };
}

import { createMessages, type StoredMessage } from "./messages";

/** What all services share. */
export interface EstateState {
  /** Messages by resident. */
  messages: Record<string, StoredMessage[]>;
  /** What the update server offers. */
  scriptUpdate: "none" | "good" | "tampered";
}

/** Households to start from. */
export const scenarios = {
  "lived-in": "住了一阵的家庭",
  "first-time": "第一次使用的住户",
} as const;

export type Scenario = keyof typeof scenarios;

/** The resident whose phone is simulated. */
export const RESIDENT = "xid-1001";

export function createState(scenario: Scenario = "lived-in"): EstateState {
  return {
    messages: { [RESIDENT]: scenario === "first-time" ? [] : createMessages() },
    scriptUpdate: "none",
  };
}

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
  "lived-in": "住了一阵的家庭",
  "first-time": "第一次使用的住户",
  frozen: "智能家居被冻结的住户",
  "logged-out": "未登录的住户",
  large: "300台设备的大宅",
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

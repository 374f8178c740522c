/** What all services share. Each area adds its part, see `Area`. */
export interface EstateState {
  /** What the update server offers. */
  scriptUpdate: "none" | "good" | "tampered";
  /** How far the servers' clock is ahead of the phone's, in milliseconds. */
  clockAhead: number;
}

/** Households to start from. */
export const scenarios = {
  "lived-in": "lived-in home",
  "first-time": "first-time resident",
  frozen: "frozen resident",
  "logged-out": "logged-out resident",
  large: "home of 300 devices",
  showroom: "home with every product",
  numbered: "lived-in home, its ids as numbers",
} as const;

export type Scenario = keyof typeof scenarios;

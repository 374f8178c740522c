/** What a robot says of itself. */
export interface RobotState {
  /** What it does, as a code of its own. */
  state?: number;
  /** 1 for strong suction. */
  suction?: number;
  battery?: number;
}

export interface RobotReport {
  state?: RobotState | null;
  /** Since when each of its values holds, in milliseconds. */
  timestamp?: { state?: number } | null;
}

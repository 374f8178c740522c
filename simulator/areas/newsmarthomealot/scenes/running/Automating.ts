import type { SmartHomePushMessage } from "../../../../../src/host/SmartHomePushMessage";
import type { OutputValue } from "../../../../../src/newsmarthomealot/scenes/automation/AutomationRecord";
import type {
  DoubleControlPair,
  TriggerDevAttr,
} from "../../../../../src/newsmarthomealot/scenes/doubleControl/DoubleControlPair";
import type { AutomationLogEntry } from "../../../../../src/newsmarthomealot/scenes/log/AutomationLogRecord";
import type { Device } from "../../../../estate/home/SmartHome";

/** What the automation service keeps beside the automations themselves. */
export interface Automating {
  /** What the devices reported when they were last looked at, by their ids, and when that was. */
  seen: Record<string, Device["state"]>;
  lookedAt: number;
  delayed: DelayedOutputs[];
  /** Automations whose timer was to ring once and has. */
  rung: string[];
  /** The automations of scene-switch panels, by the panels' ids. */
  panels: Record<string, string[]>;
  pairs: StoredPair[];
  /** The newest first. */
  log: LoggedRun[];
  /** Messages on their way to the resident's phone. */
  pushed: { title: string; message: SmartHomePushMessage }[];
  /** For the codes of new runs. */
  runs: number;
}

/** An automation's outputs after a delay. */
interface DelayedOutputs {
  at: number;
  groupId: string;
  outputs: OutputValue[];
  entry: LoggedRun;
  ran: Set<string>;
}

export type LoggedRun = AutomationLogEntry & {
  groupId: string;
  outputDetails: NonNullable<AutomationLogEntry["outputDetails"]>;
};

export interface StoredPair extends Required<Omit<DoubleControlPair, "devList">> {
  groupId: string;
  deviceIds: string[];
  triggerDevAttrs: TriggerDevAttr[];
}

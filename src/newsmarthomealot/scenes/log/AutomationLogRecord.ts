import { DateFormat } from "../../../common/DateFormat";
import { listFrom } from "../../../common/replies";
import { AutomationType } from "../automation/AutomationRecord";

/** A condition that was met when an automation ran. */
export interface AutomationLogTrigger {
  /** One of `ConditionType`. */
  conditionType?: number;
  /** Who or what passed the gate, in a linkage. */
  triggerDev?: string;
  triggerDevName?: string;
  /** The attribute's name; "ioType" in a linkage. */
  triggerAttr?: string;
  triggerValue?: unknown;
}

/** What an automation did when it ran. */
export interface AutomationLogOutput {
  /** One of `OutputType`. */
  outputType?: number;
  outputValue?: unknown;
  /** The name of the device or automation. */
  outputValueName?: string;
  /** What a device was told: the function's code, and the state. */
  statusCode?: string;
  state?: unknown;
}

/** A run of an automation, as the service logs it. Only details come with the two lists. */
export interface AutomationLogEntry {
  automaticId: string;
  /** Tells one run from all others. */
  snapshotTaskId: string;
  automaticName?: string;
  /** One of `AutomationType`. */
  automaticType?: number;
  /** Milliseconds since 1970. */
  createTime: number | string;
  triggerDetails?: AutomationLogTrigger[] | null;
  outputDetails?: AutomationLogOutput[] | null;
}

/** The same, as the screens show it. */
export interface AutomationLogRecord extends AutomationLogEntry {
  automaticName: string;
  createTime: string;
  triggerDetails: AutomationLogTrigger[];
  outputDetails: AutomationLogOutput[];
}

export const dailyRecordModel = (entry: AutomationLogEntry): AutomationLogRecord => ({
  ...entry,
  automaticName: entry.automaticName ?? "",
  createTime: DateFormat.formatDate(entry.createTime, "yyyy年MM月dd日 hh:mm"),
  triggerDetails: listFrom(entry.triggerDetails),
  outputDetails: listFrom(entry.outputDetails),
});

const linkages: (number | undefined)[] = [AutomationType.CAR_PARK, AutomationType.ENTRANCE];

/** Somebody's car or key at a gate has set it off. */
export const isLinkage = ({ automaticType }: AutomationLogRecord): boolean =>
  linkages.includes(Number(automaticType));

const movements: Record<string, string> = {
  "0": "回到停车场",
  "1": "离开停车场",
  "2": "离开小区",
  "3": "回到小区",
};

/** Who passed which gate; an empty text where the log doesn't tell. */
export function movementText({ triggerDetails }: AutomationLogRecord): string {
  const known = triggerDetails.filter(
    ({ triggerAttr, triggerValue }) => triggerAttr === "ioType" && String(triggerValue) in movements,
  );
  const last = known.at(-1);
  return last ? `${last.triggerDev ?? ""}${movements[String(last.triggerValue)]}` : "";
}

import {
  type AutomationRecord,
  Comparison,
  ConditionType,
  type DeviceCondition,
  type TimerCondition,
  type TriggerCondition,
} from "../../../../../src/newsmarthomealot/scenes/automation/AutomationRecord";
import { weekdaysOf } from "../../../../../src/newsmarthomealot/scenes/automation/times/repeatDays";
import type { Device } from "../../../../estate/home/SmartHome";

type States = Record<string, Device["state"]>;

/** What has happened: what the devices reported before and now, and the time that has passed. */
export interface Happening {
  before: States;
  now: States;
  from: number;
  until: number;
}

/**
 * The conditions by which an automation is set off; none when it isn't. A state counts when it begins, not while it
 * lasts.
 */
export function metConditions(
  { combType, triggerConditions }: AutomationRecord,
  happening: Happening,
): TriggerCondition[] {
  const { before, now } = happening;
  const rings = (condition: TimerCondition) => hasRung(condition, happening.from, happening.until);
  const begun = triggerConditions.filter(condition => {
    if (condition.conditionType === ConditionType.TIMER) return rings(condition);
    const known = before[condition.triggerDevId ?? ""];
    return known && !holds(condition, known) && holds(condition, now[condition.triggerDevId ?? ""]);
  });
  if (combType !== 2 || begun.length === 0) return begun;
  const all = triggerConditions.every(condition =>
    condition.conditionType === ConditionType.TIMER
      ? rings(condition)
      : holds(condition, now[condition.triggerDevId ?? ""]),
  );
  return all ? triggerConditions : [];
}

function holds({ triggerDevAttrs: [wanted] }: DeviceCondition, state: Device["state"] = {}): boolean {
  const { statusCode, statusValue, triggerFormulaValue } = wanted;
  const value = state[String(statusCode)];
  if (value === undefined) return false;
  // The robot tells its battery in whole percents, where all other thresholds are hundredths.
  const number = statusCode === "battery" ? Number(value) * 100 : Number(value);
  if (triggerFormulaValue === Comparison.GREATER) return number > Number(statusValue);
  if (triggerFormulaValue === Comparison.LESS) return number < Number(statusValue);
  if (statusValue === null) return Boolean(value);
  return String(value) === String(typeof statusValue === "object" ? statusValue.keyStr : statusValue);
}

const isOnce = ({ operationCycle = "11111111" }: TimerCondition): boolean =>
  !weekdaysOf(operationCycle).includes(true);

/** A timer without days, which rings a single time. */
export const ringsOnce = (condition: TriggerCondition): boolean =>
  condition.conditionType === ConditionType.TIMER && isOnce(condition);

function hasRung(timer: TimerCondition, from: number, until: number): boolean {
  const days = weekdaysOf(timer.operationCycle ?? "11111111");
  const ring = new Date(from);
  ring.setHours(Number(timer.triggerTimeHour), Number(timer.triggerTimeMinute), 0, 0);
  for (; ring.getTime() <= until; ring.setDate(ring.getDate() + 1))
    if (ring.getTime() > from && (isOnce(timer) || days[weekday(ring)])) return true;
  return false;
}

/** Monday is 0. */
const weekday = (date: Date): number => (date.getDay() + 6) % 7;

/** Whether an automation may run by itself now. The hours after midnight belong to the evening before. */
export function isInValidTime(
  { activeDate = "01111111", activeStart = "00:00", activeEnd = "23:59" }: AutomationRecord,
  now: number,
): boolean {
  const date = new Date(now);
  const time = date.toTimeString().slice(0, 5);
  const [start, end] = [activeStart.slice(0, 5), activeEnd.slice(0, 5)];
  const isOvernight = end < start;
  const isAfterMidnight = isOvernight && time <= end;
  const isInHours = isOvernight ? isAfterMidnight || time >= start : time >= start && time <= end;
  const today = weekday(date);
  return isInHours && weekdaysOf(activeDate)[isAfterMidnight ? (today + 6) % 7 : today];
}

import { compareStructural } from "mobx";
import type { AutomationRecord } from "./AutomationRecord";

/** What of an automation makes sense only together. Whether it is enabled isn't edited. */
const parts: (keyof AutomationRecord)[][] = [
  ["automaticName"],
  ["icon"],
  ["automaticType", "combType", "triggerConditions"],
  ["outputValues"],
  ["activeDate"],
  ["activeStart", "activeEnd"],
];

/**
 * What the resident saves, with whatever somebody else has changed since, and the resident hasn't. `ours` is what the
 * service may hold from here: the automation as it was opened, then what was sent.
 */
export function withOthersChanges(
  record: AutomationRecord,
  now: AutomationRecord,
  ours: Partial<AutomationRecord>[],
): AutomationRecord {
  const others = parts.filter(part => {
    const isSame = (one: AutomationRecord) => (other: Partial<AutomationRecord>) =>
      part.every(field => compareStructural(one[field], other[field]));
    return ours.slice(0, 1).some(isSame(record)) && !ours.some(isSame(now));
  });
  return { ...record, ...Object.fromEntries(others.flat().map(field => [field, now[field]])) };
}

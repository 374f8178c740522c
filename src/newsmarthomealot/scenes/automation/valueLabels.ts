/*
 * Turns the conditions and commands of a record into labels. A condition is first tried as a
 * threshold, with words, number and unit, and otherwise looked up in the catalogue of conditions.
 * A command is looked up among the actions, except that a thermostat's mode and temperature are
 * read together. Both lookups end in `valueName`.
 */
import { listFrom } from "../../../common/replies";
import {
  Comparison,
  type DeviceCondition,
  type OutputDevAttr,
  type StatusCode,
  type StatusValue,
} from "./AutomationRecord";
import type { CatalogueFunction } from "./catalogues/CatalogueFunction";
import { ChoiceType, findFunction } from "./catalogues/catalogued";
import { HUMITURE_KEY, ROBOT_KEY, THERMOSTAT_KEY } from "./catalogues/productKeys";

// How a record's conditions and commands read in the resident's words. What no catalogue knows has an empty label.

interface Threshold {
  greater: string;
  less: string;
  unit: string;
}

const threshold = (what: string, unit: string): Threshold => ({
  greater: `${what}大于`,
  less: `${what}小于`,
  unit,
});

/**
 * Keyed by product, then by status code. A robot's battery has the same words for both directions.
 */
const thresholds: Record<string, Record<string, Threshold>> = {
  [HUMITURE_KEY]: { temperature: threshold("温度", "℃"), humidity: threshold("湿度", "%") },
  [THERMOSTAT_KEY]: {
    set_temperature: threshold("设定温度", "℃"),
    local_temperature: threshold("环境温度", "℃"),
  },
  [ROBOT_KEY]: { battery: { greater: "机器人电量低于", less: "机器人电量低于", unit: "%" } },
};

export function conditionLabel({ productKey = "", triggerDevAttrs }: DeviceCondition): string {
  // Only the first attribute is read, and a condition without one has no label.
  const [attribute] = listFrom(triggerDevAttrs);
  if (!attribute) return "";
  const { statusCode, statusValue, triggerFormulaValue } = attribute;
  const known = thresholds[productKey]?.[String(statusCode)];
  // Other products with a threshold read as "less" unless the comparison is GREATER. A humidity of
  // 6500 with GREATER gives "湿度大于65%".
  const isGreater = Number(triggerFormulaValue) === Comparison.GREATER;
  // A thermostat's temperature may also be compared in ways that have no words.
  const isLess = Number(triggerFormulaValue) === Comparison.LESS || productKey !== THERMOSTAT_KEY;
  if (known && (isGreater || isLess))
    return (isGreater ? known.greater : known.less) + fromHundredths(statusValue) + known.unit;
  // A function without values is an event, so its own name is the label.
  const found = findFunction(ChoiceType.CONDITION, productKey, statusCode);
  return found?.statusValues.length === 0 ? found.statusName : valueName(found, statusValue);
}

export function actionLabel(
  productKey: string | undefined,
  order: StatusCode,
  sent: OutputDevAttr[],
): string {
  // Several attributes are sent when the thermostat is switched on in a mode: mode 3 with a
  // set_temperature of 2700 reads "开启制冷模式 27℃". Any other mode falls through to the lookup below,
  // by the first value sent.
  if (productKey === THERMOSTAT_KEY && sent.length > 1) {
    const part = (code: string) => sent.find(({ statusCode }) => statusCode === code)?.statusValue;
    const words = { 3: "开启制冷模式", 4: "开启制热模式" }[Number(part("mode"))];
    if (words) return `${words} ${fromHundredths(part("set_temperature"))}℃`;
  }
  return valueName(findFunction(ChoiceType.ACTION, productKey, order), sent[0]?.statusValue);
}

/** Services send a value as a text or a number. */
function valueName(found: CatalogueFunction | undefined, sent: StatusValue = null): string {
  // Compared as text, so that 2 matches "2" and true matches "true". An object is compared by its
  // `keyStr`.
  const plain = String(sent !== null && typeof sent === "object" ? sent.keyStr : sent);
  return found?.statusValues.find(({ value }) => String(value) === plain)?.valueName ?? "";
}

/**
 * 2700 gives "27" and 2750 gives "27.5".
 */
const fromHundredths = (value?: StatusValue): string => String(Number(value) / 100);

import { Comparison, type StatusValue } from "../automation/AutomationRecord";
import type { CatalogueFunction, CatalogueValue } from "../automation/catalogues/CatalogueFunction";
import type { ChosenFunction } from "../automation/editorRows";

// What a catalogued function and one of its values become once they are chosen for a device.

export const condition = (
  { statusCode, isEvent }: CatalogueFunction,
  statusValue: StatusValue,
  statusName: string,
  comparison: number = Comparison.EQUAL,
): ChosenFunction => ({
  statusCode,
  statusValue,
  statusName,
  triggerFormulaType: 0,
  triggerFormulaValue: comparison,
  isEvent: isEvent ?? 0,
});

/** Something that happens. Nothing is compared. */
export const eventCondition = (func: CatalogueFunction): ChosenFunction =>
  condition(func, null, func.statusName);

/** Of an event only its results are compared, which travel as objects. */
export function valueCondition(
  func: CatalogueFunction,
  { value, key, valueName }: CatalogueValue,
): ChosenFunction {
  if (!func.isEvent) return condition(func, value, valueName);
  return condition(func, key && value !== null ? { keyStr: value } : null, valueName);
}

export const command = (
  { statusCode }: CatalogueFunction,
  { value, valueStatus = null, valueName, virId, airData }: CatalogueValue,
): ChosenFunction => ({
  outputOrder: statusCode,
  statusCode: valueStatus,
  statusValue: value,
  statusName: valueName,
  virId,
  airData,
});

/** Arms or disarms a security sensor. */
export const arming = ({ statusCode, statusName }: CatalogueFunction): ChosenFunction => ({
  outputOrder: statusCode,
  statusCode,
  statusValue: statusCode,
  statusName,
});

import { Comparison } from "../automation/AutomationRecord";
import type { CatalogueFunction, CatalogueValue } from "../automation/catalogues/CatalogueFunction";
import { HUMITURE_KEY, ROBOT_KEY, THERMOSTAT_KEY } from "../automation/catalogues/productKeys";
import type { ChosenFunction } from "../automation/editorRows";
import { command, condition } from "./chosenFunctions";

/** A choice that needs a number. */
export interface NumberQuestion {
  title: string;
  from: number;
  to: number;
  unit?: string;
  start: number;
  /** What is chosen with the number, which comes as the wheel shows it ("05"). */
  answer(number: string): ChosenFunction;
}

/** Services count in hundredths. */
const inHundredths = (number: string): number => 100 * Number.parseInt(number, 10);

/** The limit at which a sensor's or robot's reading sets an automation off. */
export function limitQuestion(productKey: string, func: CatalogueFunction): NumberQuestion | undefined {
  const { statusCode, compareType } = func;
  const direction = compareType === Comparison.GREATER ? "大于" : "小于";
  const answer = (name: string, unit: string) => (number: string) =>
    condition(func, inHundredths(number), `${name}${number}${unit}`, compareType);

  if (productKey === ROBOT_KEY && statusCode === "battery")
    return { title: "电量", from: 5, to: 50, start: 20, answer: answer("当机器人电量低于", "%") };
  if (productKey !== HUMITURE_KEY) return undefined;
  return statusCode === "temperature"
    ? { title: "温度", from: -20, to: 50, unit: "℃", start: 27, answer: answer(`温度${direction}`, "℃") }
    : { title: "湿度", from: 5, to: 300, unit: "%", start: 65, answer: answer(`湿度${direction}`, "%") };
}

const watched: Record<string, string> = { set_temperature: "设定温度", local_temperature: "环境温度" };

/** The temperature that a thermostat is watched for, or set to. */
export function temperatureQuestion(
  productKey: string,
  func: CatalogueFunction,
  value: CatalogueValue,
): NumberQuestion | undefined {
  const name = watched[func.statusCode];
  if (productKey !== THERMOSTAT_KEY || !(name || value.valueStatus === "mode")) return undefined;
  const direction = value.compareType === Comparison.GREATER ? "大于" : "小于";
  return {
    title: "温度",
    from: 16,
    to: 30,
    unit: "℃",
    start: 27,
    answer: number =>
      name
        ? condition(func, inHundredths(number), `${name}${direction}${number}℃`, value.compareType)
        : airConditioning(func, value, number),
  };
}

/** Switches a thermostat on, and sets its temperature and mode. */
function airConditioning(func: CatalogueFunction, value: CatalogueValue, number: string): ChosenFunction {
  const temperature = inHundredths(number);
  return {
    ...command(func, value),
    statusValue: temperature,
    statusName: `${value.valueName} ${number}℃`,
    deviceValues: value.values?.map(part => ({
      statusCode: part.valueStatus,
      statusValue: part.valueStatus === "set_temperature" ? temperature : part.value,
    })),
  };
}

/*
 * Turns logged triggers and outputs into the label and value pairs of a timeline. Both converters
 * clean the raw value with `valueText` and then choose the wording by type, with a default for a
 * type they don't know.
 */
import { ConditionType, OutputType } from "../automation/AutomationRecord";
import type { AutomationLogOutput, AutomationLogTrigger } from "./AutomationLogRecord";

/** An item of a timeline. */
export interface LogLine {
  label: string;
  value: string;
}

/** A logged value without the signs of JSON, which the service also sends as a text. */
export function valueText(value: unknown): string {
  // Null and undefined become an empty text here, once the quotes are stripped below.
  const text = typeof value === "string" ? value : JSON.stringify(value ?? "");
  // Colons are spaced first, while the quote before them still marks a key:
  // `{"level":2,"mode":"on"}` becomes `level: 2,mode: on`.
  return text.replaceAll('":', ": ").replace(/["\\{}]/g, "");
}

export function conditionLine(condition: AutomationLogTrigger): LogLine {
  const { conditionType, triggerDevName = "", triggerAttr = "", triggerValue } = condition;
  const value = valueText(triggerValue);
  // `Number` also matches a type sent as a text; a missing one becomes NaN and falls to the
  // default.
  switch (Number(conditionType)) {
    case ConditionType.STATE:
      return { label: `设备触发-\n${triggerDevName}`, value: `${triggerAttr}：${value}` };
    case ConditionType.TIMER:
      return { label: "定时触发", value };
    default:
      return { label: triggerDevName, value };
  }
}

export function actionLine(action: AutomationLogOutput): LogLine {
  const { outputType, outputValue, outputValueName = "", statusCode = "", state } = action;
  const value = valueText(outputValue);
  switch (Number(outputType)) {
    case OutputType.ALARM:
      return { label: "安防报警事件", value };
    case OutputType.DEVICE:
      return { label: `控制设备-\n${outputValueName}`, value: `${statusCode} (${valueText(state)} )` };
    case OutputType.PUSH:
      return { label: "推送App通知", value };
    case OutputType.AUTOMATION:
      return { label: "联动智能场景", value: outputValueName };
    case OutputType.SECURITY:
      return { label: "【布防/撤防】\n安防通知", value };
    default:
      // An unknown output still yields a line, though a blank one, so outputs and lines stay equal
      // in number.
      return { label: "", value: "" };
  }
}

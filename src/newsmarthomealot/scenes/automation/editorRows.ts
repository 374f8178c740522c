import {
  ConditionType,
  type OutputDevAttr,
  type OutputType,
  type StatusCode,
  type StatusValue,
} from "./AutomationRecord";

/** What a device is watched for, or told to do. */
export interface ChosenFunction {
  statusCode: StatusCode;
  statusValue: StatusValue;
  /** In the resident's words. */
  statusName: string;
  /** Conditions only. */
  triggerFormulaType?: number;
  triggerFormulaValue?: number;
  isEvent?: 0 | 1;
  /** Actions only. */
  outputOrder?: string | number;
  virId?: string;
  airData?: string;
  /** A command of several parts, sent in place of the single one. */
  deviceValues?: OutputDevAttr[];
}

/** A device or security sensor with what was chosen for it. A template's placeholder has no id. */
export interface SceneDeviceChoice {
  deviceId?: string;
  deviceName?: string;
  /** Security sensors only: their automations. */
  automaticIds?: string[];
  func: ChosenFunction;
  /** The fields of the device's own record. */
  [field: string]: unknown;
}

/** An automation that an action runs. */
export interface SceneAutomationChoice {
  automaticId: string;
  automaticName?: string;
  automaticState?: number;
}

export type EditorConditionRow =
  | { conditionType: typeof ConditionType.ICON; conditionDesc: string }
  | { conditionType: typeof ConditionType.STATE; conditionDesc: string; devices: SceneDeviceChoice[] }
  | {
      conditionType: typeof ConditionType.TIMER;
      /** The time, as "HH:MM". */
      conditionDesc: string;
      triggerTimeHour: string | number;
      triggerTimeMinute: string | number;
    };

export type EditorActionRow =
  | {
      actionType: typeof OutputType.DEVICE | typeof OutputType.SECURITY;
      actionDesc: string;
      device: SceneDeviceChoice;
    }
  | { actionType: typeof OutputType.PUSH; actionDesc: string }
  | { actionType: typeof OutputType.AUTOMATION; actionDesc: string; automatic: SceneAutomationChoice }
  | { actionType: typeof OutputType.DELAY; actionDesc: string | number };

export const iconRow = (): EditorConditionRow => ({
  conditionType: ConditionType.ICON,
  conditionDesc: "当按下场景图标时",
});

export const deviceRow = (devices: SceneDeviceChoice[]): EditorConditionRow => ({
  conditionType: ConditionType.STATE,
  conditionDesc: "设备",
  devices: [...devices],
});

export const timerRow = (
  triggerTimeHour: string | number,
  triggerTimeMinute: string | number,
): EditorConditionRow => ({
  conditionType: ConditionType.TIMER,
  conditionDesc: `${triggerTimeHour}:${triggerTimeMinute}`,
  triggerTimeHour,
  triggerTimeMinute,
});

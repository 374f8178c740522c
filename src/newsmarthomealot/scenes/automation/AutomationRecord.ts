// An automation as the automation service keeps it. Lists and screens call it a scene.

export const AutomationType = {
  /** Run by hand, by a panel's key or by another automation. */
  MANUAL: 1,
  AUTOMATIC: 2,
  /** Arms one security sensor. The service makes it, and nobody edits it. */
  SECURITY: 3,
  /** By hand and by its conditions. */
  BOTH: 4,
  CAR_PARK: 7,
  ENTRANCE: 8,
} as const;

export const ConditionType = {
  /** The scene's icon is pressed. It stands in the editor alone: a record tells it by its type. */
  ICON: 0,
  STATE: 1,
  TIMER: 3,
  EVENT: 4,
} as const;

export const OutputType = {
  /** Stands in execution logs alone. */
  ALARM: 1,
  DEVICE: 2,
  PUSH: 3,
  AUTOMATION: 4,
  DELAY: 5,
  /** Arms or disarms a security sensor. */
  SECURITY: 6,
} as const;

export const Comparison = { EQUAL: 0, GREATER: 1, LESS: 2 } as const;

/** Thresholds are numbers times 100; the results of some events are objects. Everything else is as catalogued. */
export type StatusValue = string | number | { keyStr: string | number } | null;

/** Arming a sensor has a number for a code, and restarting a robot none. */
export type StatusCode = string | number | null;

export interface TriggerDevAttr {
  statusCode: StatusCode;
  statusValue: StatusValue;
  triggerFormulaType?: number;
  /** One of `Comparison`. */
  triggerFormulaValue?: number;
}

/** A device's state or event. Linkages name no device, but who passes a gate. */
export interface DeviceCondition {
  conditionType: typeof ConditionType.STATE | typeof ConditionType.EVENT;
  triggerDevId?: string;
  triggerDevAttrs: TriggerDevAttr[];
  /** Both are in replies alone. */
  deviceName?: string;
  productKey?: string;
  mobile?: string;
  communityId?: string;
  carLicense?: string;
}

export interface TimerCondition {
  conditionType: typeof ConditionType.TIMER;
  triggerTimeHour: string | number;
  triggerTimeMinute: string | number;
  /** A repeat code. */
  operationCycle?: string;
}

export type TriggerCondition = DeviceCondition | TimerCondition;

export interface OutputDevAttr {
  statusCode: StatusCode;
  statusValue: StatusValue;
  /** A remote's key. */
  virId?: string;
  /** The state of an air conditioner's remote, as hexadecimal digits. */
  airData?: string;
}

/** In replies, outputs carry the names of what they act on. */
export type OutputValue =
  | {
      outputType: typeof OutputType.DEVICE;
      outputDevId?: string;
      /** The command's code in the action catalogue. */
      outputOrder: string | number;
      outputDevAttrs: OutputDevAttr[];
      deviceName?: string;
      productKey?: string;
    }
  | { outputType: typeof OutputType.PUSH; outputPush: string }
  | {
      outputType: typeof OutputType.AUTOMATION;
      outputId: string;
      outputDelayed: 0;
      outputName?: string;
    }
  | {
      outputType: typeof OutputType.DELAY;
      /** Seconds, from 1 to 300. */
      outputDelayed: string | number;
    }
  | {
      outputType: typeof OutputType.SECURITY;
      /** One of the sensor's automations. */
      outputId: string;
      /** 1 arms, 0 disarms. */
      outputState: number;
      outputDelayed: 0;
      /** In replies one output stands for all automations of the sensor. */
      outputIds?: string[];
      outputName?: string;
      outputDevId?: string;
    };

export interface AutomationRecord {
  /** A new one and a template have none. */
  automaticId?: string;
  userId?: string;
  familyGroup?: string;
  automaticName: string;
  /** One of `AutomationType`. */
  automaticType: number;
  /** 1 enabled, 0 disabled. */
  automaticState?: number;
  /** 1: any condition sets it off, 2: all must hold. */
  combType: number;
  triggerConditions: TriggerCondition[];
  outputValues: OutputValue[];
  /** The number of its picture. */
  icon?: number | string;
  operationMode?: 1;
  /** A repeat code: the days on which it may run. */
  activeDate?: string;
  /** The hours in which it may run, as "HH:MM:SS". An end before the start lies in the next day. */
  activeStart?: string;
  activeEnd?: string;
  activeTimeType?: 3;
  /** What a linkage waits for, in words. */
  description?: string;
}

/** What a linkage brings into the editor: its conditions are made elsewhere and stay as they are. */
export type LinkageScene = Partial<AutomationRecord> &
  Pick<AutomationRecord, "automaticType" | "triggerConditions"> & { description: string };

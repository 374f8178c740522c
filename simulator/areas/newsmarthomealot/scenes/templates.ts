/*
 * Offers everybody the same fixed list of ready-made automations. Small builders make the
 * conditions and outputs, taking a device's name and product key from its kind. No template holds
 * a device id, so one has to be filled in before a device output can find its device.
 */
import {
  AutomationType,
  ConditionType,
  type DeviceCondition,
  OutputType,
  type OutputValue,
} from "../../../../src/newsmarthomealot/scenes/automation/AutomationRecord";
import type { SceneTemplate } from "../../../../src/newsmarthomealot/scenes/SceneService";
import { createDevice } from "../../../estate/home/kinds";
import { placeIn } from "../../../estate/home/SmartHome";
import { Type } from "../../../estate/home/Type";
import { answering, type Service } from "../../../estate/service";

/**
 * Spread first into each template, so that a field written after it would win.
 */
const anyTime = {
  automaticState: 1,
  combType: 1,
  activeDate: "01111111",
  activeStart: "00:00:00",
  activeEnd: "23:59:00",
};

/** A device of a kind that the resident has yet to choose. */
const any = (deviceType: string) => {
  // The device is made only to read what its kind is called and its product key; it joins no
  // group.
  const { deviceName, productKey } = createDevice("", deviceType);
  return { deviceName, productKey };
};

/**
 * The awaited value is the text "true", not a boolean.
 */
const sensed = (deviceType: string, statusCode: string): DeviceCondition => ({
  conditionType: ConditionType.STATE,
  triggerDevAttrs: [{ statusCode, statusValue: "true", triggerFormulaType: 0, triggerFormulaValue: 0 }],
  ...any(deviceType),
});

/**
 * The value goes out as given, text or number: the lamp gets "true" under the order OnOff, the
 * curtain 0 under OnOffStop.
 */
const switched = (deviceType: string, outputOrder: string, statusValue: string | number): OutputValue => ({
  outputType: OutputType.DEVICE,
  outputOrder,
  outputDevAttrs: [{ statusCode: "status", statusValue }],
  ...any(deviceType),
});

/**
 * The manual template has no trigger conditions, while the automatic ones have at least one each.
 */
export const recommended: SceneTemplate[] = [
  {
    ...anyTime,
    automaticName: "睡前提醒",
    automaticType: AutomationType.AUTOMATIC,
    icon: "8",
    triggerConditions: [
      {
        conditionType: ConditionType.TIMER,
        triggerTimeHour: "22",
        triggerTimeMinute: "30",
        operationCycle: "11111111",
      },
    ],
    outputValues: [{ outputType: OutputType.PUSH, outputPush: "夜深了，早点休息" }],
  },
  {
    ...anyTime,
    automaticName: "进门亮灯",
    automaticType: AutomationType.AUTOMATIC,
    icon: "4",
    triggerConditions: [sensed(Type.doorSensor, "status"), sensed(Type.motionSensor, "alarm")],
    outputValues: [switched(Type.lamp, "OnOff", "true")],
  },
  {
    ...anyTime,
    automaticName: "一键离家",
    automaticType: AutomationType.MANUAL,
    icon: "5",
    triggerConditions: [],
    outputValues: [switched(Type.switch, "OnOff", 0), switched(Type.curtain, "OnOffStop", 0)],
  },
];

/** Automations that the service recommends to everybody. */
export const templates: Service = (app, state) => {
  answering(app, "/tessel-smarthome-data-fusion/app/scene/v1.0").post(
    "/getSceneTemplateList",
    ({ userId, familyGroupId }) => {
      // The place found isn't used, since the answer depends on neither group nor member.
      placeIn(state().home, userId, familyGroupId);
      return recommended;
    },
  );
};

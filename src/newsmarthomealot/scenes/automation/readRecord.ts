/*
 * Turns a record of the service, or a partial one from a template, into the scene that the editor
 * works on. Conditions are sorted by type into timer rows and a single device row, while outputs
 * become one action row each, and labels for both come from `valueLabels`. Absent fields get
 * defaults, so that a template with few fields still opens. Linkage scenes keep their conditions
 * outside the rows, in `linkageScene`, from where `recordToSave` returns them. What is kept here
 * beyond the labels, such as `isEvent`, `automaticIds` and `deviceValues`, is what `recordToSave`
 * needs to rebuild the record.
 */
import { listFrom } from "../../../common/replies";
import { whole } from "../../../common/whole";
import {
  type AutomationRecord,
  AutomationType,
  ConditionType,
  type DeviceCondition,
  type LinkageScene,
  OutputType,
  type OutputValue,
  type TimerCondition,
} from "./AutomationRecord";
import { DEFAULT_PICTURE, type EditedScene } from "./EditedScene";
import { deviceRow, type EditorActionRow, iconRow, type SceneDeviceChoice, timerRow } from "./editorRows";
import { EVERY_DAY, RepeatType, repeatText } from "./times/repeatDays";
import { validTimeText, WHOLE_DAY } from "./times/validTime";
import { actionLabel, conditionLabel } from "./valueLabels";

/** A record of the service, or a template. */
export type ReadRecord = Partial<AutomationRecord>;

/** An automation as the editor shows it. `recordToSave` is the way back. */
export function readRecord(record: ReadRecord): EditedScene {
  const linkageScene = linkageOf(record);
  // A linkage's conditions hold fields that no row has room for, so none of them becomes a row.
  const conditions = linkageScene ? [] : listFrom(record.triggerConditions);
  const devices = conditions.filter(isOnDevice).map(conditionChoice);
  const timers = conditions.filter(isTimer);
  // 7 and "7" both become "07", while 21 stays the number 21, so a saved hour keeps its type.
  const timerRows = timers.map(({ triggerTimeHour, triggerTimeMinute }) =>
    timerRow(twoDigits(triggerTimeHour), twoDigits(triggerTimeMinute)),
  );
  // A record without a type also counts as run by hand and gets the icon row.
  const conditionScene = record.automaticType !== AutomationType.AUTOMATIC;
  // The editor has one repeat for all timers: the last timer with a non-empty cycle decides, or
  // else every day. `recordToSave` writes it to each timer row.
  const cycle = timers.findLast(({ operationCycle }) => operationCycle)?.operationCycle ?? EVERY_DAY.timer;
  return {
    sceneId: record.automaticId,
    sceneState: record.automaticState,
    sceneName: record.automaticName,
    sceneImageIndex: record.icon ? Number.parseInt(String(record.icon), 10) : DEFAULT_PICTURE,
    combinationType: record.combType ?? 1,
    conditionScene,
    conditionData: [
      ...(conditionScene ? [iconRow()] : []),
      ...timerRows,
      ...(devices.length ? [deviceRow(devices)] : []),
    ],
    conditionDeviceData: devices,
    conditionTimer: timerRows.at(-1)?.conditionDesc,
    conditionTimerRepeat: cycle,
    conditionTimerRepeatText: repeatText(cycle, RepeatType.TIMER),
    actionData: listFrom(record.outputValues).flatMap(actionRow),
    ...readValidTime(record),
    ...readRepeatWeek(record),
    linkageScene,
  };
}

export function readValidTime({ activeStart, activeEnd }: ReadRecord) {
  // The end counts only together with a start. Without a start the whole day applies; with a start
  // alone, the range runs to the end of the day.
  const { start, end } = activeStart ? { start: activeStart, end: activeEnd ?? WHOLE_DAY.end } : WHOLE_DAY;
  return { validStartTime: start, validEndTime: end, validTimeText: validTimeText(start, end) };
}

function readRepeatWeek({ activeDate }: ReadRecord) {
  // `||` rather than `??`, so that an empty text also means every day.
  const repeatWeek = activeDate || EVERY_DAY.validTime;
  return { repeatWeek, weekText: repeatText(repeatWeek, RepeatType.VALID_TIME) };
}

const linkageNames: Record<number, string> = {
  [AutomationType.CAR_PARK]: "车场联动场景",
  [AutomationType.ENTRANCE]: "门禁联动场景",
};

function linkageOf({
  automaticType = 0,
  triggerConditions,
  description,
}: ReadRecord): LinkageScene | undefined {
  // The table of names doubles as the test for a linkage: a type without a name, or the 0 of a
  // missing type, yields undefined and the record is read as an ordinary one.
  const name = linkageNames[automaticType];
  if (!name) return undefined;
  return {
    automaticType,
    triggerConditions: whole(listFrom(triggerConditions)),
    description: description || name,
  };
}

type Condition = AutomationRecord["triggerConditions"][number];

const isTimer = (one: Condition): one is TimerCondition => one.conditionType === ConditionType.TIMER;

/**
 * States and events share the device row; `isEvent` in `conditionChoice` remembers which it was,
 * so that the type can be restored on saving.
 */
const isOnDevice = (one: Condition): one is DeviceCondition =>
  one.conditionType === ConditionType.STATE || one.conditionType === ConditionType.EVENT;

/** Services send numbers, and the app itself has sent texts. What is long enough goes back as it came. */
const twoDigits = (value: string | number): string | number =>
  Number(value) < 10 ? String(Number(value)).padStart(2, "0") : value;

function conditionChoice(condition: DeviceCondition): SceneDeviceChoice {
  const { conditionType, triggerDevId, deviceName, triggerDevAttrs } = condition;
  // Only the first attribute is read, and an empty list leaves just the label and `isEvent`. Both
  // are set after the spread, so they win over fields of the same name in the attribute.
  return {
    deviceId: triggerDevId,
    deviceName,
    func: {
      ...listFrom(triggerDevAttrs)[0],
      statusName: conditionLabel(condition),
      isEvent: conditionType === ConditionType.EVENT ? 1 : 0,
    },
  };
}

/** The row of an output; none for what only logs know. */
function actionRow(output: OutputValue): EditorActionRow[] {
  switch (output.outputType) {
    case OutputType.DELAY:
      return [{ actionType: OutputType.DELAY, actionDesc: output.outputDelayed }];
    case OutputType.PUSH:
      return [{ actionType: OutputType.PUSH, actionDesc: output.outputPush }];
    case OutputType.AUTOMATION: {
      const automatic = { automaticId: output.outputId, automaticName: output.outputName };
      return [{ actionType: OutputType.AUTOMATION, actionDesc: "智能场景", automatic }];
    }
    case OutputType.DEVICE: {
      const { outputDevId, deviceName, productKey, outputOrder } = output;
      const attributes = listFrom(output.outputDevAttrs);
      // The first attribute fills the function itself, which is enough for a simple command. Only
      // with two or more are they all kept in `deviceValues`: a thermostat's status, temperature
      // and mode give three parts, a lamp's single status gives an empty list.
      const func = {
        ...attributes[0],
        outputOrder,
        statusName: actionLabel(productKey, outputOrder, attributes),
        deviceValues: attributes.length > 1 ? attributes : [],
      };
      const device = { deviceId: outputDevId, deviceName, func };
      return [{ actionType: OutputType.DEVICE, actionDesc: "设备", device }];
    }
    case OutputType.SECURITY: {
      const { outputId, outputIds, outputName, outputDevId, outputState } = output;
      // A reply can stand for several automations through `outputIds`; otherwise the single
      // `outputId` becomes a list of one. The state serves as both code and value, as the action
      // catalogue has 1 for 布防 and 0 for 撤防 as codes.
      const device = {
        deviceId: outputDevId,
        deviceName: outputName,
        automaticIds: outputIds ?? [outputId],
        func: {
          statusCode: outputState,
          statusValue: outputState,
          statusName: outputState === 1 ? "布防" : "撤防",
        },
      };
      return [{ actionType: OutputType.SECURITY, actionDesc: "设备", device }];
    }
    default:
      return [];
  }
}

/*
 * Builds the record to send from the editor's scene, or returns a text for the resident when
 * something is still missing, so callers must tell a string from a record before sending. The
 * checks come first, then rows are flattened into conditions and outputs, where one row may yield
 * none, one or several. The type and state of the automation follow from the conditions that
 * result. It mirrors `readRecord`, so a field added to one side needs its counterpart on the
 * other.
 */
import { aiotUserId, currentGroupId } from "../../../smartHome/FB";
import {
  type AutomationRecord,
  AutomationType,
  ConditionType,
  type LinkageScene,
  OutputType,
  type OutputValue,
  type TriggerCondition,
} from "./AutomationRecord";
import type { EditedScene } from "./EditedScene";
import type { EditorActionRow, EditorConditionRow, SceneDeviceChoice } from "./editorRows";

/**
 * What the service gets to keep of an automation, or else why there is nothing to keep yet, in the resident's words.
 * A linkage brings its conditions, and they go back as they came.
 */
export function recordToSave(
  scene: EditedScene,
  linkageScene: LinkageScene | undefined = scene.linkageScene,
): AutomationRecord | string {
  const conditionData = linkageScene ? [] : scene.conditionData;
  const { actionData, sceneId, conditionScene } = scene;
  // The icon row alone is enough here, although it yields no condition later.
  if (!linkageScene && !conditionData.length) return "请选择触发动作";
  if (!actionData.length) return "请选择执行动作";
  // Security rows are not looked at, since their outputs are addressed by `automaticIds` and not
  // by `deviceId`.
  const devices = [...conditionData.flatMap(watchedDevices), ...actionData.flatMap(commandedDevice)];
  if (devices.some(({ deviceId }) => !deviceId)) return "暂无此设备，请重新设置场景";

  const triggerConditions =
    linkageScene?.triggerConditions ??
    conditionData.flatMap(row => conditionsOf(row, scene.conditionTimerRepeat));
  // The icon row gives no condition, so with it alone this is false and the type is MANUAL. Icon
  // and timer together give BOTH, and a timer without the icon gives AUTOMATIC.
  const hasTriggers = triggerConditions.length > 0;
  const byHand = hasTriggers ? AutomationType.BOTH : AutomationType.MANUAL;
  return {
    ...(sceneId ? { automaticId: sceneId } : {}),
    userId: aiotUserId(),
    familyGroup: currentGroupId(),
    automaticName: scene.sceneName ?? "",
    automaticType: linkageScene?.automaticType ?? (conditionScene ? byHand : AutomationType.AUTOMATIC),
    // What only runs by hand is of no use while it is disabled.
    automaticState: sceneId && hasTriggers ? scene.sceneState : 1,
    combType: scene.combinationType,
    triggerConditions,
    outputValues: actionData.flatMap(outputsOf),
    icon: String(scene.sceneImageIndex),
    operationMode: 1,
    activeDate: scene.repeatWeek,
    activeStart: scene.validStartTime,
    activeEnd: scene.validEndTime,
    activeTimeType: 3,
  };
}

const watchedDevices = (row: EditorConditionRow): SceneDeviceChoice[] =>
  row.conditionType === ConditionType.STATE ? row.devices : [];

const commandedDevice = (row: EditorActionRow): SceneDeviceChoice[] =>
  row.actionType === OutputType.DEVICE ? [row.device] : [];

function conditionsOf(row: EditorConditionRow, operationCycle: string): TriggerCondition[] {
  if (row.conditionType === ConditionType.TIMER) {
    const { conditionType, triggerTimeHour, triggerTimeMinute } = row;
    return [{ conditionType, triggerTimeHour, triggerTimeMinute, operationCycle }];
  }
  // Each device becomes a condition of its own, so a row with three devices gives three. The icon
  // row has none and gives an empty list.
  return watchedDevices(row).map(({ deviceId, func }) => {
    // An event has no value, and a restart neither code nor value: for these the service wants null.
    const { statusCode, statusValue = null, triggerFormulaType, triggerFormulaValue } = func;
    return {
      conditionType: func.isEvent ? ConditionType.EVENT : ConditionType.STATE,
      triggerDevId: deviceId,
      triggerDevAttrs: [{ statusCode, statusValue, triggerFormulaType, triggerFormulaValue }],
    };
  });
}

function outputsOf(row: EditorActionRow): OutputValue[] {
  switch (row.actionType) {
    case OutputType.PUSH:
      return [{ outputType: OutputType.PUSH, outputPush: row.actionDesc }];
    case OutputType.DELAY:
      return [{ outputType: OutputType.DELAY, outputDelayed: row.actionDesc }];
    case OutputType.AUTOMATION:
      return [{ outputType: OutputType.AUTOMATION, outputId: row.automatic.automaticId, outputDelayed: 0 }];
    case OutputType.SECURITY: {
      const { automaticIds = [], func } = row.device;
      // One output per automation: two ids in one row give two outputs with the same state, and no
      // ids give none. The value may be a text by its type, hence `Number`.
      return automaticIds.map(outputId => ({
        outputType: OutputType.SECURITY,
        outputId,
        outputState: Number(func.statusValue),
        outputDelayed: 0,
      }));
    }
    case OutputType.DEVICE: {
      const { deviceId, func } = row.device;
      // A simple command has an empty `deviceValues`, and the function itself then serves as the
      // only part. Picking four fields by name keeps editor fields such as `statusName` out of the
      // record.
      const parts = func.deviceValues?.length ? func.deviceValues : [func];
      return [
        {
          outputType: OutputType.DEVICE,
          outputDevId: deviceId,
          outputOrder: func.outputOrder ?? "",
          outputDevAttrs: parts.map(({ statusCode = null, statusValue = null, virId, airData }) => ({
            statusCode,
            statusValue,
            virId,
            airData,
          })),
        },
      ];
    }
  }
}

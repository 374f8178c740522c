import { makeStore } from "../../../common/makeStore";
import { ConditionType, type LinkageScene } from "./AutomationRecord";
import { DEFAULT_PICTURE, type EditedScene } from "./EditedScene";
import {
  deviceRow,
  type EditorActionRow,
  type EditorConditionRow,
  type SceneAutomationChoice,
  type SceneDeviceChoice,
} from "./editorRows";
import { type ReadRecord, readRecord, readValidTime } from "./readRecord";
import { EVERY_DAY } from "./times/repeatDays";
import { WHOLE_DAY } from "./times/validTime";

/**
 * The automation that the editor shows. Its sheets and sub-screens write into it, and nothing reaches the service
 * before the editor saves. Rows are found by identity, and lists are replaced, never changed in place.
 */
export class SceneEditorStore implements EditedScene {
  sceneId?: string = undefined;
  sceneState?: number = undefined;
  sceneName?: string = undefined;
  sceneImageIndex = DEFAULT_PICTURE;
  conditionScene = false;
  combinationType = 1;
  conditionData: EditorConditionRow[] = [];
  conditionDeviceData: SceneDeviceChoice[] = [];
  conditionTimer?: string = undefined;
  conditionTimerRepeat = EVERY_DAY.timer;
  conditionTimerRepeatText = "每天";
  actionData: EditorActionRow[] = [];
  validStartTime = WHOLE_DAY.start;
  validEndTime = WHOLE_DAY.end;
  validTimeText = "全天";
  repeatWeek = EVERY_DAY.validTime;
  weekText = "每天";
  linkageScene?: LinkageScene = undefined;
  /** What the action sheet has gathered while it is open. */
  actionTempDeviceData: SceneDeviceChoice[] = [];
  actionTempAutomaticData: SceneAutomationChoice[] = [];

  constructor() {
    makeStore(this, {
      ref: [
        "conditionData",
        "conditionDeviceData",
        "actionData",
        "linkageScene",
        "actionTempDeviceData",
        "actionTempAutomaticData",
      ],
    });
  }

  setSceneName(sceneName?: string): void {
    this.sceneName = sceneName;
  }

  setSceneImageIndex(sceneImageIndex: number): void {
    this.sceneImageIndex = sceneImageIndex;
  }

  setCombinationType(combinationType: number): void {
    this.combinationType = combinationType;
  }

  setConditionScene(conditionScene: boolean): void {
    this.conditionScene = conditionScene;
  }

  /** Without a time there is no timer any more. */
  setConditionTimer(conditionTimer?: string): void {
    this.conditionTimer = conditionTimer;
  }

  /** Takes a row away, and what it stood for. */
  removeConditionData(row: EditorConditionRow): void {
    this.conditionData = without(this.conditionData, row);
    if (row.conditionType === ConditionType.ICON) this.conditionScene = false;
    if (row.conditionType === ConditionType.STATE) this.conditionDeviceData = [];
    if (row.conditionType === ConditionType.TIMER) this.conditionTimer = "";
  }

  addConditionDevice(choice: SceneDeviceChoice): void {
    this.conditionDeviceData = [...this.conditionDeviceData, choice];
  }

  /** The row of the devices that remain moves to the end. */
  removeConditionDevice(choice: SceneDeviceChoice): void {
    const devices = without(this.conditionDeviceData, choice);
    const others = this.conditionData.filter(row => row.conditionType !== ConditionType.STATE);
    this.conditionDeviceData = devices;
    this.conditionData = devices.length > 0 ? [...others, deviceRow(devices)] : others;
  }

  /** Without an index the row comes last. */
  addAction(row: EditorActionRow, index = this.actionData.length): void {
    this.actionData = [...this.actionData.slice(0, index), row, ...this.actionData.slice(index)];
  }

  removeAction(row: EditorActionRow): void {
    this.actionData = without(this.actionData, row);
  }

  removeActionForIndex(index: number): void {
    this.actionData = this.actionData.filter((_, at) => at !== index);
  }

  addActionTempDevice(choice: SceneDeviceChoice): void {
    this.actionTempDeviceData = [...this.actionTempDeviceData, choice];
  }

  removeActionTempDevice(choice: SceneDeviceChoice): void {
    this.actionTempDeviceData = without(this.actionTempDeviceData, choice);
  }

  addActionTempAutomatic(choice: SceneAutomationChoice): void {
    this.actionTempAutomaticData = [...this.actionTempAutomaticData, choice];
  }

  removeActionTempAutomatic(choice: SceneAutomationChoice): void {
    this.actionTempAutomaticData = without(this.actionTempAutomaticData, choice);
  }

  /** Takes an automation or a template in place of whatever was there. */
  setSceneInfo(record: ReadRecord): void {
    Object.assign(this, readRecord(record));
  }

  /** The hours in which it may run. */
  setValueTime(record: Pick<ReadRecord, "activeStart" | "activeEnd">): void {
    Object.assign(this, readValidTime(record));
  }
}

/** The list without an item: once, if it stands there more often. */
function without<T>(list: T[], item: T): T[] {
  const place = list.indexOf(item);
  return list.filter((_, at) => at !== place);
}

import type { LinkageScene } from "./AutomationRecord";
import type { EditorActionRow, EditorConditionRow, SceneDeviceChoice } from "./editorRows";

/** The picture of a scene that nobody chose one for. */
export const DEFAULT_PICTURE = 4;

/** An automation as the editor shows it. */
export interface EditedScene {
  /** A new one has none. */
  sceneId?: string;
  /** 1 enabled, 0 disabled, as it was when it was opened. */
  sceneState?: number;
  sceneName?: string;
  /** The number of its picture. */
  sceneImageIndex: number;
  /** Pressing its icon runs it. */
  conditionScene: boolean;
  /** 1: any condition sets it off, 2: all must hold. */
  combinationType: number;
  conditionData: EditorConditionRow[];
  conditionDeviceData: SceneDeviceChoice[];
  /** The timer's time as "HH:MM"; empty or missing without a timer. */
  conditionTimer?: string;
  /** The days of the timer, as a repeat code and in words. */
  conditionTimerRepeat: string;
  conditionTimerRepeatText: string;
  actionData: EditorActionRow[];
  /** The hours in which it may run, as "HH:MM:SS" and in words. */
  validStartTime: string;
  validEndTime: string;
  validTimeText: string;
  /** The days on which it may run, as a repeat code and in words. */
  repeatWeek: string;
  weekText: string;
  /** A linkage keeps the conditions it came with, and the editor shows their description alone. */
  linkageScene?: LinkageScene;
}

import { makeStore } from "../../../../common/makeStore";
import { OutputType } from "../../automation/AutomationRecord";
import type { EditorActionRow } from "../../automation/editorRows";
import type { SceneEditorStore } from "../../automation/SceneEditorStore";

export const ActionOption = { none: -1, delay: 0, push: 1, device: 2, automation: 3 } as const;
export type ActionOption = (typeof ActionOption)[keyof typeof ActionOption];

/** What the action sheet knows. Its devices and automations stand in the editor's store, where other screens add to them. */
export class ActionChoice {
  visible = false;
  pushShow = false;
  delayShow = false;
  selectIndex: ActionOption = ActionOption.none;
  pushContent = "";
  /** In seconds. */
  delayTime: number | string = "1";
  /** The row that is being changed: its place, and the option it stands for; none for a template's missing device. */
  private edited?: { index: number; option?: ActionOption } = undefined;
  /** What the notification said when its panel opened. */
  private pushBefore = "";

  constructor(private readonly store: SceneEditorStore) {
    makeStore(this, { plain: ["store", "edited", "pushBefore"] });
  }

  /** Without a row, for a new action. */
  open(row?: EditorActionRow, index?: number): void {
    this.store.actionTempDeviceData = [];
    this.store.actionTempAutomaticData = [];
    this.edited = undefined;
    this.selectIndex = ActionOption.none;
    this.pushContent = "";
    this.delayTime = "1";
    if (row && index !== undefined) {
      const isPlaceholder = row.actionType === OutputType.DEVICE && !row.device.deviceId;
      if (!isPlaceholder) this.take(row);
      this.edited = { index, option: isPlaceholder ? undefined : this.selectIndex };
    }
    this.visible = true;
  }

  /** Closes the panel that it was chosen in. */
  choose(option: ActionOption): void {
    this.selectIndex = option;
    this.pushShow = false;
    this.delayShow = false;
  }

  showPush(): void {
    this.pushBefore = this.pushContent;
    this.pushShow = true;
  }

  cancelPush(): void {
    // A notification without words can't be sent.
    if (!this.pushContent) this.pushContent = this.pushBefore;
    this.pushShow = false;
  }

  showDelay(shown: boolean): void {
    this.delayShow = shown;
  }

  setPushContent(text: string): void {
    this.pushContent = text;
  }

  setDelayTime(seconds: number): void {
    this.delayTime = seconds;
  }

  hide(): void {
    this.visible = false;
  }

  /** Puts what was chosen into the editor: there is no way to leave the sheet without it. */
  close(): void {
    if (!this.visible) return;
    this.hide();
    const { store, edited } = this;
    const rows = this.rows();
    // Whoever has only looked around keeps the action. A template's device stays until another takes its place.
    if (edited && rows.length === 0 && edited.option !== this.selectIndex) return;
    if (edited) store.removeActionForIndex(edited.index);
    rows.forEach((row, at) => {
      // Several automations in the place of one row end in reverse order.
      const shift = row.actionType === OutputType.AUTOMATION ? 0 : at;
      store.addAction(row, edited && edited.index + shift);
    });
  }

  private take(row: EditorActionRow): void {
    switch (row.actionType) {
      case OutputType.DELAY:
        this.selectIndex = ActionOption.delay;
        this.delayTime = row.actionDesc || "1";
        break;
      case OutputType.PUSH:
        this.selectIndex = ActionOption.push;
        this.pushContent = row.actionDesc;
        break;
      case OutputType.AUTOMATION:
        this.selectIndex = ActionOption.automation;
        this.store.addActionTempAutomatic(row.automatic);
        break;
      default:
        this.selectIndex = ActionOption.device;
        this.store.addActionTempDevice(row.device);
    }
  }

  private rows(): EditorActionRow[] {
    const { store, selectIndex, delayTime, pushContent } = this;
    switch (selectIndex) {
      case ActionOption.delay:
        return [{ actionType: OutputType.DELAY, actionDesc: delayTime }];
      case ActionOption.push:
        return [{ actionType: OutputType.PUSH, actionDesc: pushContent }];
      case ActionOption.device:
        return store.actionTempDeviceData.map(device => ({
          actionType: device.automaticIds ? OutputType.SECURITY : OutputType.DEVICE,
          actionDesc: "设备",
          device,
        }));
      case ActionOption.automation:
        return store.actionTempAutomaticData.map(automatic => ({
          actionType: OutputType.AUTOMATION,
          actionDesc: "自动化",
          automatic,
        }));
      default:
        return [];
    }
  }
}

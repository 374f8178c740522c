import { makeStore } from "../../../../common/makeStore";
import { deviceRow, iconRow, type SceneDeviceChoice, timerRow } from "../../automation/editorRows";
import type { SceneEditorStore } from "../../automation/SceneEditorStore";

interface Before {
  scene: boolean;
  timer?: string;
  devices: SceneDeviceChoice[];
}

/** What the condition sheet knows besides the editor's store, in which the choices themselves stand. */
export class ConditionChoice {
  visible = false;
  /** "设备" is ticked: its list is shown, and its devices become conditions. */
  deviceSelected = false;
  /** What stood in the store when the sheet opened. */
  private before: Before = { scene: false, devices: [] };

  constructor(private readonly store: SceneEditorStore) {
    makeStore(this, { plain: ["store", "before"] });
  }

  open(): void {
    const { conditionScene, conditionTimer, conditionDeviceData: devices } = this.store;
    this.before = { scene: conditionScene, timer: conditionTimer, devices };
    // A template names kinds of devices that the home may not have. They can't be chosen here, and step aside.
    const chosen = devices.filter(({ deviceId }) => deviceId);
    this.store.conditionDeviceData = chosen;
    this.deviceSelected = chosen.length > 0;
    this.visible = true;
  }

  toggleScene(): void {
    this.store.setConditionScene(!this.store.conditionScene);
  }

  toggleDevices(): void {
    this.deviceSelected = !this.deviceSelected;
  }

  hide(): void {
    this.visible = false;
  }

  /** Lays the editor's rows out anew: there is no way to leave the sheet without its choices. */
  close(): void {
    if (!this.visible) return;
    this.hide();
    const { store, before } = this;
    if (!this.deviceSelected) store.conditionDeviceData = [];
    if (!this.hasChosen()) {
      const left = store.conditionDeviceData;
      store.conditionDeviceData = before.devices.filter(device => !device.deviceId || left.includes(device));
    }
    this.layRows();
  }

  private hasChosen(): boolean {
    const { store, before } = this;
    const { conditionScene, conditionTimer, conditionDeviceData } = store;
    return (
      (conditionScene && !before.scene) ||
      (Boolean(conditionTimer) && conditionTimer !== before.timer) ||
      conditionDeviceData.some(device => !before.devices.includes(device))
    );
  }

  private layRows(): void {
    const { conditionScene, conditionTimer, conditionDeviceData: devices } = this.store;
    const [hour, minute] = conditionTimer?.split(":") ?? [];
    this.store.conditionData = [
      ...(conditionScene ? [iconRow()] : []),
      ...(conditionTimer ? [timerRow(hour, minute)] : []),
      ...(devices.length > 0 ? [deviceRow(devices)] : []),
    ];
  }
}

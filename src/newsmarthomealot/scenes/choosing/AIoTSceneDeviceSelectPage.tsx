import { Loaded } from "../../../common/Loaded";
import type { Params } from "../../../common/Navigation";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { DeviceTypeCatalog } from "../../base/deviceTypes/DeviceTypeCatalog";
import { OutputType } from "../automation/AutomationRecord";
import { ChoiceType } from "../automation/catalogues/catalogued";
import type { SceneDeviceChoice } from "../automation/editorRows";
import type { SceneEditorStore } from "../automation/SceneEditorStore";
import { DeviceChoicePage } from "../deviceChoice/DeviceChoicePage";
import { type ArmableSensor, askSensors } from "./ArmableSensor";

interface DeviceSelectParams extends Params {
  /** The editor's store. */
  sceneManageVm: SceneEditorStore;
  /** One of `ChoiceType`. */
  type: number;
  /** What the action sheet holds already. */
  actionTempDevices?: SceneDeviceChoice[];
}

/** The devices that can set an automation off, or that it can control; then also the sensors that it can arm. */
export class AIoTSceneDeviceSelectPage extends DeviceChoicePage<
  AIoTDeviceRecord | ArmableSensor,
  DeviceSelectParams
> {
  override titleLabel = { title: "选择设备动作" };
  private readonly forAction = this.params.type === ChoiceType.ACTION;
  /** Nobody is told when they don't come: devices remain. */
  private readonly sensors = new Loaded(askSensors);

  protected offered(): (AIoTDeviceRecord | ArmableSensor)[] {
    const { inChosenRoom } = this.home;
    if (!this.forAction) return inChosenRoom.filter(DeviceTypeCatalog.getSceneConditionShowDeviceList);
    const used = this.usedSensors();
    return [
      ...inChosenRoom.filter(DeviceTypeCatalog.getSceneActionShowDeviceList),
      ...(this.sensors.data ?? []).filter(({ deviceId }) => !used.includes(String(deviceId))),
    ];
  }

  protected override async loadMore(): Promise<boolean> {
    if (this.forAction) await this.sensors.load();
    return !this.sensors.hasFailed;
  }

  /** A sensor is armed or disarmed once in an automation. */
  private usedSensors(): string[] {
    const { sceneManageVm, actionTempDevices = [] } = this.params;
    const inRows = sceneManageVm.actionData.flatMap(row =>
      row.actionType === OutputType.SECURITY ? [row.device] : [],
    );
    const inSheet = actionTempDevices.filter(({ automaticIds }) => automaticIds);
    return [...inRows, ...inSheet].map(({ deviceId }) => String(deviceId));
  }

  protected choose(device: AIoTDeviceRecord | ArmableSensor): void {
    this.openScreen("AIoTSceneFunctionSelectPage", { device });
  }
}

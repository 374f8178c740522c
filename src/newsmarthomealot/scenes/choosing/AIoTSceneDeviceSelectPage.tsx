import { answerOf } from "../../../common/callbacks";
import type { Params } from "../../../common/Navigation";
import { userInGroup } from "../../home/base/FB";
import type { AIoTDeviceRecord } from "../../home/base/records";
import { OutputType } from "../automation/AutomationRecord";
import { ChoiceType } from "../automation/catalogues/catalogued";
import type { SceneDeviceChoice } from "../automation/editorRows";
import { SceneEditorStore } from "../automation/SceneEditorStore";
import type { SecurityDevice } from "../automation/SceneModel";
import { DeviceChoicePage } from "../deviceChoice/DeviceChoicePage";
import type { RoomChoice } from "../deviceChoice/RoomTabLabel";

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
  AIoTDeviceRecord | SecurityDevice,
  DeviceSelectParams
> {
  override titleLabel = { title: "选择设备动作" };
  protected readonly store = new SceneEditorStore();

  protected offer(groupId: RoomChoice["groupId"]): void {
    this.store.getgroupDeviceList(groupId, this.params.type);
  }

  protected override async loadMore(): Promise<boolean> {
    if (this.params.type !== ChoiceType.ACTION) return true;
    const { ok } = await answerOf((done, fail) =>
      this.store.querySecurityServiceList(userInGroup(), done, fail, this.usedSensors()),
    );
    return ok;
  }

  /** A sensor is armed or disarmed once in an automation. */
  private usedSensors(): SceneDeviceChoice[] {
    const { sceneManageVm, actionTempDevices = [] } = this.params;
    const inRows = sceneManageVm.actionList.flatMap(row =>
      row.actionType === OutputType.SECURITY ? [row.device] : [],
    );
    return [...inRows, ...actionTempDevices.filter(({ automaticIds }) => automaticIds)];
  }

  protected choose(device: AIoTDeviceRecord | SecurityDevice): void {
    this.openScreen("AIoTSceneFunctionSelectPage", { device });
  }
}

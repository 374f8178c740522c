import { runInAction } from "mobx";
import type { NavBarModel } from "../../common/bars/NavBarModel";
import type { ParamsOf } from "../../common/Navigation";
import type { AIoTDeviceRecord } from "../records";
import { DevicePanelPage } from "./DevicePanelPage";

/** A panel with its device's name as title. */
export abstract class NamedPanelPage<S = unknown> extends DevicePanelPage<S> {
  override titleLabel = nameOf(this.device);
  override bottomLine = { hidden: true };

  protected override detailParams(): ParamsOf<"AIoTDevicesDetailPage"> {
    return { updateAutomaticInfo: this.rename };
  }

  private readonly rename = (deviceName: string): void =>
    runInAction(() => {
      this.device.deviceName = deviceName;
    });
}

/** Read while the title bar is drawn, so that the title follows the record. */
const nameOf = (device: AIoTDeviceRecord): NavBarModel["titleLabel"] => ({
  get title() {
    return device.deviceName;
  },
});

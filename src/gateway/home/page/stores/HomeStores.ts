import { FeebiHouseVm } from "../../../base/house/FeebiHouseVm";
import { FeebiTaskVm } from "../../../scenes/automations/FeebiTaskVm";
import { FeebiGroupVm } from "./FeebiGroupVm";
import { FeebiHomeDeviceVm } from "./FeebiHomeDeviceVm";
import { FeebiHomeSceneVm } from "./FeebiHomeSceneVm";
import { FeebiInitVm } from "./FeebiInitVm";

/** What the home knows, for as long as it is open. */
export class HomeStores {
  readonly initVm = new FeebiInitVm();
  readonly houseVm = new FeebiHouseVm();
  readonly deviceVm = new FeebiHomeDeviceVm();
  readonly senceVm = new FeebiHomeSceneVm();
  readonly groupVm = new FeebiGroupVm();
  readonly taskVm = new FeebiTaskVm();

  /** Forgets a house: its gateway and rights, too. */
  clearAll(): void {
    this.houseVm.clearAll();
    this.clearLists();
  }

  clearLists(): void {
    for (const list of [this.deviceVm, this.senceVm, this.groupVm, this.taskVm]) list.clearAll();
  }
}

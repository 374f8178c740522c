import { observable, runInAction } from "mobx";
import { PagedList } from "../../../../common/lists/PagedList";
import type { FeebiHouseBean } from "../../../base/house/FeebiHouseBean";
import { askGatewayIfAny } from "../../../base/houseKnown";
import { setPushOption } from "../../../base/requests/pushOption";
import type { GatewayAccount } from "../../../base/requests/vendorCloud";
import { FeebiDefenseModel } from "./FeebiDefenseModel";
import type { SecuritySensor } from "./SecuritySensor";

/** The security sensors of a gateway, and which of them are armed. */
export class FeebiDefenseVm {
  readonly devices = new PagedList<SecuritySensor>(
    () => {
      this.confirmed.clear();
      return askGatewayIfAny(() => this.model.getDeviceList(this.gateway));
    },
    { whole: true },
  );
  /** Those that the cloud has agreed to since all were last asked for. */
  readonly confirmed = observable.set<SecuritySensor>([], { deep: false });
  private readonly model = new FeebiDefenseModel();

  constructor(private readonly house: Pick<FeebiHouseBean, "username" | "pwd">) {}

  private get gateway(): GatewayAccount {
    return { gatewayName: this.house.username, gatewayPwd: this.house.pwd };
  }

  /** Arms a sensor or disarms it. It stays as it was unless the cloud agrees. */
  async setDeviceConditioned(sensor: SecuritySensor, newState: boolean): Promise<void> {
    const isDone = await setPushOption(this.gateway, sensor, newState ? 1 : 0);
    if (isDone) runInAction(() => (sensor.isConditioned = newState));
    // A lost answer leaves open what holds now, and a list that has come meanwhile may be older than the change.
    const { loadingFirst, listDataSource } = this.devices;
    if (!isDone || loadingFirst || !listDataSource.includes(sensor)) await this.devices.reload();
    if (isDone) runInAction(() => this.confirmed.add(sensor));
  }
}

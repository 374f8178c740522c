/*
 * Lists the security sensors, each with a switch, and sends a press on to the store. A sensor in
 * reach is switched at once, one out of reach only after a warning is confirmed. The page never
 * sets a switch itself: the store changes the sensor once the cloud agrees, and the observing row
 * follows.
 */
import { createRef, type ReactNode } from "react";
import { colours } from "../../../../common/colours";
import { CustomAlertView } from "../../../../common/dialogs/CustomAlertView";
import { keepFresh } from "../../../../common/keepFresh";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { DevovuVazaroz } from "../../../../host/DevovuVazaroz";
import { isOffline } from "../../../base/devices/deviceState";
import type { FeebiHouseVm } from "../../../base/house/FeebiHouseVm";
import { GatewayDeviceList } from "../../../base/views/GatewayDeviceList";
import { FeebiDefenseRow } from "./FeebiDefenseRow";
import { FeebiDefenseVm } from "./FeebiDefenseVm";
import type { SecuritySensor } from "./SecuritySensor";

interface DefenseParams extends Params {
  houseVm: FeebiHouseVm;
}

/** Arms and disarms the gateway's security sensors, one by one. */
export class FeebiDefenseManagePage extends CommunityBasePage<DefenseParams> {
  override titleLabel = { title: "布防管理" };
  private readonly store = new FeebiDefenseVm(this.params.houseVm.houseBean);
  private readonly warning = createRef<CustomAlertView>();

  override componentDidMount(): void {
    super.componentDidMount();
    this.life.whenClosed(() => DevovuVazaroz.clearDelegate("defense"));
    // Loading the list empties store.confirmed first, so after a failed refresh the armed sensors
    // count as unsure until they are switched again.
    keepFresh(this, this.store.devices.lookAgain);
  }

  private readonly setArmed = (sensor: SecuritySensor, newState: boolean): Promise<void> =>
    this.waitFor(this.store.setDeviceConditioned(sensor, newState));

  private readonly press = (sensor: SecuritySensor, newState: boolean): unknown => {
    // The warning depends on reach alone, so it also comes before disarming.
    if (!isOffline(sensor)) return this.setArmed(sensor, newState);
    return this.warning.current?.show({
      title: "温馨提示",
      messText: "设备离线，无法触发报警，请确保设备在线",
      buttons: [
        {
          txt: "确定",
          txtStyle: { color: colours.green },
          // Being offline doesn't forbid the change: after the warning the same request goes out
          // with the state that was first asked for.
          onPress: () => this.setArmed(sensor, newState),
        },
      ],
    });
  };

  override renderView(): ReactNode {
    return (
      <>
        <GatewayDeviceList
          page={this}
          list={this.store.devices}
          row={sensor => (
            <FeebiDefenseRow
              sensor={sensor}
              isUnsure={this.store.devices.hasFailed && !this.store.confirmed.has(sensor)}
              onSwitch={this.press}
            />
          )}
          none="您当前暂无布防设备"
        />
        <CustomAlertView ref={this.warning} />
      </>
    );
  }
}

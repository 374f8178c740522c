/*
 * Lists the devices that can still join the scene being edited and opens the page that sets the
 * chosen one up. Loading starts on mounting but waits for the slide-in, then filters by the
 * members that the editor's view model holds at that time. A tap leads to the lamp's panel or to
 * the plain on/off page, depending on the kind of device.
 */
import type { ReactNode } from "react";
import { Image } from "react-native";
import { PagedList } from "../../../../common/lists/PagedList";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import arrow from "../../../../images/close_more.png";
import { toNumber } from "../../../base/devices/kinds";
import { DeviceType } from "../../../base/FeebiConstants";
import { askGatewayIfAny } from "../../../base/houseKnown";
import { type FeebiDevice, roomNameOf } from "../../../base/records";
import { GatewayDeviceList } from "../../../base/views/GatewayDeviceList";
import { GatewayDeviceRow } from "../../../base/views/GatewayDeviceRow";
import type { AddingParams } from "../scene/addToScene";
import { candidates } from "./candidates";

/** In its panel's parameters: the lamp is set up for a scene. */
const FOR_SCENE = 1;

/** The devices that the editor's scene doesn't have yet. */
export class FeebiSceneDeviceList extends CommunityBasePage<AddingParams> {
  override titleLabel = { title: "设备列表" };
  private hasSlidIn?: Promise<void>;
  private readonly list = new PagedList<FeebiDevice>(
    async () => {
      // Read when the loader runs, so componentDidMount has to set the promise before it calls
      // reload; an undefined one would not wait at all.
      await this.hasSlidIn;
      // Read on each load, so a reload sees members added since. Without data nothing is left out
      // as already joined.
      const members = this.params.senceVm._deviceList.data ?? [];
      return askGatewayIfAny(() => this.rowsOf(candidates(members), devices => devices));
    },
    { whole: true },
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.hasSlidIn = this.slidIn();
    this.list.reload();
  }

  private readonly choose = (device: FeebiDevice): void => {
    if (toNumber(device.deviceId) === DeviceType.ID_LIGHT_RGB_IN_LP)
      this.openScreen("FeebiLampControlPage", { device, pageType: FOR_SCENE });
    else this.openScreen("FeebiSceneDeviceSetPage", { deviceData: device });
  };

  override renderView(): ReactNode {
    return (
      <GatewayDeviceList
        page={this}
        list={this.list}
        row={device => (
          <GatewayDeviceRow device={device} detail={roomNameOf(device)} onPress={() => this.choose(device)}>
            <Image source={arrow} />
          </GatewayDeviceRow>
        )}
        none="您当前暂无可操控设备"
      />
    );
  }
}

/*
 * Lists the gateway's devices that can carry timers, each marked as set or not, and opens a
 * device's timers on a press. The rows come from the store, which leaves out the devices that take
 * no timers. The marks are only as new as the last load, so the list looks again when the screen
 * is seen again.
 */
import type { ReactNode } from "react";
import { Image, Text } from "react-native";
import { colours } from "../../../common/colours";
import { PagedList } from "../../../common/lists/PagedList";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import arrow from "../../../images/close_more.png";
import { roomNameOf } from "../../base/records";
import { GatewayDeviceList } from "../../base/views/GatewayDeviceList";
import { GatewayDeviceRow } from "../../base/views/GatewayDeviceRow";
import type { TimingDevice } from "./FeebiTimer";
import { FeebiTimingVm } from "./FeebiTimingVm";

/** The devices that can carry timers, and whether each has any. */
export class FeebiTimingManagePage extends CommunityBasePage {
  override titleLabel = { title: "定时管理" };
  private readonly store = new FeebiTimingVm();
  private readonly list = new PagedList<TimingDevice>(
    async () => {
      // Not while a screen slides in or out.
      await this.slidIn();
      // Undefined when the gateway doesn't answer, which the list has to tell from an empty array:
      // that one means no such devices.
      return this.store.getAllTiming();
    },
    { whole: true },
  );

  override componentDidMount(): void {
    super.componentDidMount();
    whenSeenAgain(this.life, this.props.navigation, this.list.lookAgain);
  }

  /**
   * The device's page calls `deviceRefresh` when a change is answered after that page was closed;
   * being seen again may have come too early for it.
   */
  private readonly open = (device: TimingDevice): void =>
    this.openScreen("FeebiDeviceTimingPage", { device, deviceRefresh: this.list.reload });

  override renderView(): ReactNode {
    return (
      <GatewayDeviceList
        page={this}
        list={this.list}
        row={device => (
          <GatewayDeviceRow device={device} detail={roomNameOf(device)} onPress={() => this.open(device)}>
            <Text style={{ fontSize: 14, color: device.isSetTiming ? colours.green : colours.grey }}>
              {device.isSetTiming ? "已设置" : "未设置"}
            </Text>
            <Image source={arrow} />
          </GatewayDeviceRow>
        )}
        none="暂无可设置定时的设备"
      />
    );
  }
}

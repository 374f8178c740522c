import type { ReactNode } from "react";
import { Image } from "react-native";
import noAlarms from "../../../../common/alarmRecords/images/noAlarms.png";
import { PagedListView } from "../../../../common/lists/PagedListView";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { CommonNoDataView } from "../../../../common/views/CommonNoDataView";
import arrow from "../../../../images/close_more.png";
import { withHistory } from "../../../home/base/devices/withHistory";
import type { FeebiDevice } from "../../../home/base/records";
import { decrypted } from "../../../home/base/requests/vendorCloud";
import { GatewayDeviceRow } from "../../../home/base/views/GatewayDeviceRow";
import type { FeebiHouseVm } from "../../../home/page/stores/FeebiHouseVm";
import { FeebiAlarmDeviceVm } from "./FeebiAlarmDeviceVm";

interface AlarmDeviceParams extends Params {
  houseVm: FeebiHouseVm;
}

/** The gateway's devices that raise alarms; each leads to its history. */
export class FeebiAlarmDeviceList extends CommunityBasePage<AlarmDeviceParams> {
  override titleLabel = { title: "报警记录" };
  private readonly store = new FeebiAlarmDeviceVm();

  override componentDidMount(): void {
    super.componentDidMount();
    this.store.devices.reload();
  }

  private async open(device: FeebiDevice): Promise<void> {
    const pwd = await this.waitFor(decrypted(this.params.houseVm.houseBean.pwd));
    if (pwd) this.openScreen("FeebiMessageList", { device: withHistory(device), pwd });
    else this.showToast("获取数据失败，请重新获取");
  }

  override renderView(): ReactNode {
    return (
      <PagedListView
        list={this.store.devices}
        keyExtractor={({ uId }) => String(uId)}
        row={device => (
          <GatewayDeviceRow device={device} onPress={() => this.open(device)}>
            <Image source={arrow} />
          </GatewayDeviceRow>
        )}
        empty={<CommonNoDataView imageuRL={noAlarms} startText="当前暂无报警消息" backgroundColor="white" />}
        end=""
      />
    );
  }
}

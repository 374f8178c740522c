/*
 * Lists the gateway's devices that raise alarms and opens the history of the one tapped. The list
 * is loaded when the screen mounts, through a helper that asks the gateway. The history also needs
 * the house's password, which is decrypted at each tap and handed on with the device.
 */
import type { ReactNode } from "react";
import { Image } from "react-native";
import noAlarms from "../../../../common/alarmRecords/images/noAlarms.png";
import { PagedList } from "../../../../common/lists/PagedList";
import { PagedListView } from "../../../../common/lists/PagedListView";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { CommonNoDataView } from "../../../../common/views/CommonNoDataView";
import arrow from "../../../../images/close_more.png";
import { FeebiUtils } from "../../../base/devices/FeebiUtils";
import { withHistory } from "../../../base/devices/withHistory";
import type { FeebiHouseVm } from "../../../base/house/FeebiHouseVm";
import { askGatewayIfAny } from "../../../base/houseKnown";
import type { FeebiDevice } from "../../../base/records";
import { gatewayDevices } from "../../../base/requests/houseLists";
import { decrypted } from "../../../base/requests/vendorCloud";
import { GatewayDeviceRow } from "../../../base/views/GatewayDeviceRow";

interface AlarmDeviceParams extends Params {
  houseVm: FeebiHouseVm;
}

/** The gateway's devices that raise alarms; each leads to its history. */
export class FeebiAlarmDeviceList extends CommunityBasePage<AlarmDeviceParams> {
  override titleLabel = { title: "报警记录" };
  private readonly list = new PagedList<FeebiDevice>(() => askGatewayIfAny(getAlarmDevices), { whole: true });

  override componentDidMount(): void {
    super.componentDidMount();
    this.list.reload();
  }

  private async open(device: FeebiDevice): Promise<void> {
    const pwd = await this.waitFor(decrypted(this.params.houseVm.houseBean.pwd));
    // Decrypting takes time, in which the resident may have moved on, so this comes before the
    // next screen or the toast.
    await this.inFront();
    // An empty password counts as a failure too: the history isn't opened without one.
    if (pwd) this.openScreen("FeebiMessageList", { device: withHistory(device), pwd });
    else this.showToast("获取数据失败，请重新获取");
  }

  override renderView(): ReactNode {
    return (
      <PagedListView
        list={this.list}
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

async function getAlarmDevices(): Promise<FeebiDevice[] | undefined> {
  // A refusal gives undefined, not an empty list, so that a failed question isn't taken for a home
  // without such devices.
  const answer = await gatewayDevices();
  return answer.ok ? FeebiUtils.getMessageShowDeviceList(answer.data) : undefined;
}

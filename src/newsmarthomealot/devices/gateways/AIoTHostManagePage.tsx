import type { ReactNode } from "react";
import { View } from "react-native";
import { ExpandableList } from "../../../common/groups/ExpandableList";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { CommonNoDataView } from "../../../common/views/CommonNoDataView";
import { NetworkErrorView } from "../../../common/views/NetworkErrorView";
import { events, HomeChange } from "../../../host/events";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import noGateway from "../../images/no_host_deivce.png";
import { GatewayDetails } from "./GatewayDetails";
import { GatewayHeader } from "./GatewayHeader";
import { GatewayVm, nameOf } from "./GatewayVm";

/** The family group's gateways, which residents call "主机". */
export class AIoTHostManagePage extends AIoTBasePage {
  override titleLabel = { title: "主机信息" };
  override bottomLine = { hidden: true };
  protected override pageStyle = { flex: 1, backgroundColor: "white" };
  private readonly vm = new GatewayVm();

  override componentDidMount(): void {
    super.componentDidMount();
    this.load();
  }

  private readonly load = (): Promise<void> => this.waitFor(this.vm.queryGatewayList(), false);

  private rename(gateway: AIoTDeviceRecord, name: string): Promise<void> {
    const renaming = this.vm.modifyGatewayName(gateway, name, () =>
      events.emit("updateMain", HomeChange.devices),
    );
    return this.waitFor(renaming, false);
  }

  /** The servers delete a gateway with everything that reaches them through it. */
  private async remove(gateway: AIoTDeviceRecord): Promise<void> {
    const text = `删除主机“${nameOf(gateway)}”后，它所连接的设备也会一并删除，确定删除吗？`;
    if (!(await this.asks({ text, yes: "删除", danger: true }))) return;
    const deletion = this.vm.deleteGateway(gateway.deviceId ?? "", () => {
      events.emit("updateMain", HomeChange.devices);
      this.load();
    });
    await this.waitFor(deletion);
  }

  override renderView(): ReactNode {
    const { gatewayList, hasFailed } = this.vm;
    if (!gatewayList) return hasFailed && <NetworkErrorView _clickToRefresh={this.load} />;
    return (
      <View style={{ flex: 1 }}>
        {gatewayList.length === 0 ? (
          <CommonNoDataView
            imageuRL={noGateway}
            startText="您当前暂无主机，快去"
            middleText="添加设备"
            endText="吧"
            middleTextClick={() => this.openScreen("AIoTDevicesAddPage")}
            backgroundColor="white"
          />
        ) : (
          <ExpandableList
            implementedBy="ListView"
            style={{ flex: 1 }}
            data={gatewayList}
            initialOpenGroups={[0]}
            renderGroupHeader={({ item, status, toggleStatus }) => (
              <GatewayHeader title={item.title} open={status} onPress={() => toggleStatus()} />
            )}
            renderGroupListItem={({ item }) => (
              <GatewayDetails
                key={item.deviceId}
                gateway={item}
                onRename={name => this.rename(item, name)}
                onHelp={() => this.openScreen("AIoTHostHelpPage")}
                onDelete={() => this.remove(item)}
              />
            )}
          />
        )}
      </View>
    );
  }
}

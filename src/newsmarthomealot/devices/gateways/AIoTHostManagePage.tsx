/*
 * Lists the home's gateways as groups that open and close, and lets the resident rename or delete
 * each one. `GatewayVm` loads the list and sends the requests, while this page asks, shows toasts
 * and opens other screens. Both changes use `reload`, which tells the home as well as loading the
 * list here. With no gateways, a hint leads to adding a device.
 */
import type { ReactNode } from "react";
import { ExpandableList } from "../../../common/groups/ExpandableList";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { CommonNoDataView } from "../../../common/views/CommonNoDataView";
import { LoadedView } from "../../../common/views/LoadedView";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import { events, HomeChange } from "../../../host/events";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import noGateway from "../../images/no_host_deivce.png";
import { GatewayDetails } from "./GatewayDetails";
import { GatewayHeader } from "./GatewayHeader";
import { deletionQuestion, GatewayVm } from "./GatewayVm";

/** The family group's gateways, which residents call "主机". */
export class AIoTHostManagePage extends AIoTBasePage {
  override titleLabel = { title: "主机信息" };
  override bottomLine = { hidden: true };
  protected override pageStyle = { flex: 1, backgroundColor: "white" };
  /**
   * Only refusals of the list arrive here. Those of renaming and deleting come back as answers to
   * the methods below.
   */
  private readonly vm = new GatewayVm(refused => this.tell(refused));

  override componentDidMount(): void {
    super.componentDidMount();
    whenSeenAgain(this.life, this.props.navigation, this.vm.gatewayList.lookAgain);
  }

  /** Here and in the home. */
  private readonly reload = async (): Promise<void> => {
    // Comes before the check for a closed screen, because a name saved by going back must still
    // reach the home.
    events.emit("updateMain", HomeChange.devices);
    if (!this.life.closed) await this.waitFor(this.vm.gatewayList.load(), false);
  };

  /** Going back saves the name, too: the resident is told when the screen has closed. */
  private async rename(gateway: AIoTDeviceRecord, name: string): Promise<void> {
    // `GatewayDetails` drops the typed text when this method is done, so it must not end before
    // the reload. A failed answer goes the same way, as the server may have taken the name all the
    // same.
    const answer = await this.vm.modifyGatewayName(gateway, name);
    this.showToast(answer.ok ? "修改成功" : answer.desc);
    // Until the list has come, the field mustn't show the former name again.
    await this.reload();
  }

  private async remove(gateway: AIoTDeviceRecord): Promise<void> {
    if (!(await this.asks(deletionQuestion(gateway)))) return;
    const done = () => this.showToast("删除成功");
    // Taken off the list as a bare function, as in `componentDidMount`, so it has to work without
    // its object.
    const { lookAgain } = this.vm.gatewayList;
    await this.submit(this.vm.deleteGateway(gateway), { done, reload: this.reload, lookAgain });
  }

  /**
   * Each group holds a single gateway, numbered from its place: place 0 gives "主机NO.1名称" and
   * starts open. The device id as `key` keeps text typed for one gateway from showing up in
   * another that moves into its place.
   */
  override renderView(): ReactNode {
    return (
      <LoadedView of={this.vm.gatewayList} empty={this.renderNoGateway()}>
        {gateways => (
          <ExpandableList
            implementedBy="ListView"
            style={{ flex: 1 }}
            data={gateways.map((gateway, place) => ({
              groupHeaderData: `主机NO.${place + 1}名称`,
              groupListData: [gateway],
            }))}
            initialOpenGroups={[0]}
            renderGroupHeader={({ item, status, toggleStatus }) => (
              <GatewayHeader title={item} open={status} onPress={() => toggleStatus()} />
            )}
            renderGroupListItem={({ item }) => (
              <GatewayDetails
                key={item.deviceId}
                gateway={item}
                onRename={name => this.waitFor(this.rename(item, name), false)}
                onHelp={() => this.openScreen("AIoTHostHelpPage")}
                onDelete={() => this.remove(item)}
              />
            )}
          />
        )}
      </LoadedView>
    );
  }

  private renderNoGateway(): ReactNode {
    return (
      <CommonNoDataView
        imageuRL={noGateway}
        startText="您当前暂无主机，快去"
        middleText="添加设备"
        endText="吧"
        middleTextClick={() => this.openScreen("AIoTDevicesAddPage")}
        backgroundColor="white"
      />
    );
  }
}

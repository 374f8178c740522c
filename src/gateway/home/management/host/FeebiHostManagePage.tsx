import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Loaded } from "../../../../common/Loaded";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { isUnanswered } from "../../../../common/Requests";
import { SettingItemRow } from "../../../../common/rows/SettingItemRow";
import { THEME } from "../../../../common/Theme";
import { LoadedView } from "../../../../common/views/LoadedView";
import { whenSeenAgain } from "../../../../common/whenSeenAgain";
import { DevovuVazaroz } from "../../../../host/DevovuVazaroz";
import { events } from "../../../../host/events";
import arrow from "../../../../images/close_more.png";
import noGateway from "../../../../newsmarthomealot/images/no_host_deivce.png";
import { FB } from "../../../../smartHome/FB";
import { RoundPicture } from "../../../../smartHome/RoundPicture";
import { FeebiRequestCode } from "../../../base/FeebiRequestCode";
import type { FeebiHouseVm } from "../../../base/house/FeebiHouseVm";
import { silence } from "../../../base/house/heardGateways";
import { houseKnown } from "../../../base/houseKnown";
import { feibitRequest } from "../../../base/requests/feibitRequest";
import { sdkRequest } from "../../../base/requests/sdkRequest";
import { NoDevicesView } from "../../../base/views/NoDevicesView";
import { gatewayVersion } from "./gatewayVersion";

interface HostParams extends Params {
  houseVm: FeebiHouseVm;
}

interface State {
  /** Nothing until the house is known. */
  hasGateway?: boolean;
}

/** The gateway of the house: its version, how to reset it, and the way to remove it. */
export class FeebiHostManagePage extends CommunityBasePage<HostParams, State> {
  override titleLabel = { title: "主机信息" };
  override state: State = {};
  private readonly version = new Loaded(gatewayVersion);

  override componentDidMount(): void {
    super.componentDidMount();
    this.life.whenClosed(() => DevovuVazaroz.clearDelegate("host"));
    whenSeenAgain(this.life, this.props.navigation, this.load);
  }

  private readonly load = async (): Promise<void> => {
    await this.life.until(houseKnown());
    const hasGateway = FB().isAddMaster !== false;
    this.setState({ hasGateway });
    if (hasGateway) this.version.lookAgain();
  };

  protected override bar() {
    return this.state.hasGateway ? { rightButton1: { title: "删除" } } : {};
  }

  override async _rightBtnPress1(): Promise<void> {
    const text = "点击删除，添加的主机和所有关联到此主机的设备都会被删除，是否继续？";
    const agreed = await this.asks({ title: "", text, yes: "确认", danger: true });
    if (!agreed || this.version.data === undefined) return;
    const { roomCode } = FB();
    const { username } = this.params.houseVm.houseBean;
    // The home may have turned to another house by the time of the answer, whose gateway stays.
    const isHere = () => FB().roomCode === roomCode;
    const request = feibitRequest("gateway/del").then(answer => {
      // Its next household's alarms are none of this resident's business.
      silence(username, answer);
      // Without an answer the gateway may be gone all the same: the home asks.
      if (isHere() && (answer.ok || isUnanswered(answer)))
        events.emit("deleteGatewayNotification", { isDeleteDataway: true });
      return answer;
    });
    // A refusal isn't told.
    await this.submit(request, { text: "", done: () => isHere() && this.forgetGateway(), reload: this.load });
  }

  private forgetGateway(): void {
    this.params.houseVm.clearAll();
    sdkRequest(FeebiRequestCode.RELEASE_RESOURCE);
    // With the hub beneath: both speak of a gateway that is gone.
    this.closeScreen(2);
  }

  override renderView(): ReactNode {
    if (this.state.hasGateway === false)
      return (
        <NoDevicesView
          start="您当前暂无主机"
          picture={noGateway}
          onAdd={() => this.openScreen("FeebiDevicesAddPage")}
        />
      );
    return <LoadedView of={this.version}>{version => this.renderGateway(version)}</LoadedView>;
  }

  private renderGateway(version: string): ReactNode {
    return (
      <ScrollView>
        <View style={styles.row}>
          <RoundPicture />
        </View>
        <SettingItemRow title="主机版本" value={version} style={styles.row} />
        <SettingItemRow
          clickable
          title="帮助"
          value="如何恢复出厂设置"
          valueColor={THEME.colorStyle.textColor}
          rightImg={arrow}
          enableLineTop={false}
          style={styles.row}
          onPress={() => this.openScreen("FeebiHostHelpPage")}
        />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({ row: { backgroundColor: "white" } });

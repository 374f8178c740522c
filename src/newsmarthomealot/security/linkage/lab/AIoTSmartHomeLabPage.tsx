/*
 * Shows the lab's functions as cards and leads a press on one to its next step. The store holds
 * what the rows tell, and the flow asks for the states through it, binds a house and shows the
 * linkage dialogs. A press waits until the states are known and then branches by the row's tag:
 * double control has its own introduction and screen, the two linkages go through the flow.
 */
import type { ReactNode } from "react";
import { Image, ScrollView, Text } from "react-native";
import { colours } from "../../../../common/colours";
import { systemAlert } from "../../../../common/dialogs/SystemAlert";
import type { Params } from "../../../../common/Navigation";
import { AIoTBasePage } from "../../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../../common/perDevice";
import { ScreenUtil } from "../../../../common/ScreenUtil";
import { whenSeenAgain } from "../../../../common/whenSeenAgain";
import { AIoTManager } from "../../../../host/AIoTManager";
import { FB } from "../../../../smartHome/FB";
import type { HomeInitStore } from "../../../base/start/HomeInitStore";
import { CardLayer } from "../../../components/CardLayer";
import banner from "../../../images/lab_bg_top.png";
import { type LabFuncItem, type Linkage, ServiceTag } from "../LabFuncItem";
import { LinkageDialogs } from "../LinkageDialogs";
import { LinkageFlow } from "../LinkageFlow";
import { DoubleControlIntroduction } from "./DoubleControlIntroduction";
import { LabCard } from "./LabCard";
import { LabStore } from "./LabStore";

interface LabParams extends Params {
  initVm: HomeInitStore;
}

/**
 * Needs an entry for each tag a row can carry, since a press looks its event up before it
 * branches.
 */
const EVENTS = {
  [ServiceTag.doubleControl]: "EnterSetDoubleControl",
  [ServiceTag.alarmPush]: "EnterSetSingleSwitchMutipleControl",
  [ServiceTag.carPark]: "EnterSetCarTouchOffSmartHomeScene",
  [ServiceTag.entranceGuard]: "EnterSetCommunityInOutTouchOffSmartHomeScene",
};

/** Functions of the smart home that residents may try before everybody has them. */
export class AIoTSmartHomeLabPage extends AIoTBasePage<LabParams, { doubleControlModal: boolean }> {
  override titleLabel = { title: "智能家居实验室" };
  // Kept from the start: the home behind this screen may turn to another group.
  private readonly group = FB().currentHomeGroup;
  private readonly groupId = this.group?.groupId ?? "";
  private readonly vm = new LabStore();
  override state = { doubleControlModal: false };

  /**
   * Has to stay below the store, which is read while the flow is built. The functions read their
   * fields only when they are called.
   */
  private readonly flow = new LinkageFlow({
    screen: this,
    initVm: this.params.initVm,
    linkVM: this.vm,
    open: (page, added) => this.openScreen(page, added),
    // Both questions count as one: a press on any row that waits for its state waits until both
    // have settled, even if its own answer is there already.
    askStates: () =>
      Promise.all([this.vm.queryServiceStatus(this.groupId), this.vm.queryDoubleControlStatus(this.groupId)]),
    // The alarm service can't be started from here, so it answers false without sending anything.
    // For a linkage, false makes the flow ask for the states again.
    start: async service =>
      service !== ServiceTag.alarmPush && Boolean(await this.submit(this.vm.agree(service, this.groupId))),
  });

  override componentDidMount(): void {
    super.componentDidMount();
    if (this.group) this.flow.takeHouses(this.group);
    whenSeenAgain(this.life, this.props.navigation, this.flow.requestStatus);
  }

  private readonly press = async (row: LabFuncItem): Promise<void> => {
    AIoTManager.setMobclickEvent(EVENTS[row.tag], "");
    if (row.tag === ServiceTag.alarmPush) return;
    // Pressing a failed row only asks again and ends here, even when the new answer is good; it
    // takes another press to go on.
    if (!(await this.flow.isStateKnown(row))) return;
    if (row.tag !== ServiceTag.doubleControl) await this.tryLinkage(row.tag);
    else if (this.vm.doubleControlStatus) this.openDoubleControl();
    else this.setState({ doubleControlModal: true });
  };

  private async tryLinkage(linkage: Linkage): Promise<void> {
    // States 0 and 1 lead on to the flow, which opens the service's screen or goes on with house
    // and consent. State 2 gets the alert, and no house or consent is asked for.
    if (this.vm.isOpen(linkage)) {
      await this.flow.go(linkage);
      return;
    }
    systemAlert({
      message: "本功能正在进行用户灰度测试，预计近期完全开放使用，敬请期待。",
      buttons: [
        { text: "知道了" },
        { text: "申请加入灰度用户群", onPress: () => this.openScreen("AloTComplaintUploadFormPage") },
      ],
    });
  }

  private readonly closeIntroduction = (): void => this.setState({ doubleControlModal: false });

  /**
   * Runs from the introduction's button and directly from the row when pairs exist. The
   * introduction is closed first, or it would still be showing when the resident comes back.
   */
  private readonly openDoubleControl = (): void => {
    this.closeIntroduction();
    this.openScreen("AIoTDoubleControlPage", { refreshServiceStatus: this.flow.followChange });
  };

  override renderView(): ReactNode {
    // The slices below cut by position: the first two rows stand under the new functions, the rest
    // under those for the estate's residents. A change of order in the store moves cards between
    // the headers.
    const cards = this.vm.labFuncData.map(row => <LabCard key={row.tag} row={row} onPress={this.press} />);
    return (
      <>
        <ScrollView
          style={styles.page}
          contentContainerStyle={{ paddingBottom: 20 + ScreenUtil.getTabBarBottom() }}
        >
          <Image source={banner} style={styles.banner} />
          <Text style={styles.header}>一 新功能 一</Text>
          {cards.slice(0, 2)}
          <Text style={styles.header}>一 Tessel社区小区用户专属 一</Text>
          {cards.slice(2)}
        </ScrollView>
        <LinkageDialogs {...this.flow.steps} />
        <CardLayer
          visible={this.state.doubleControlModal}
          onOutsideTap={this.closeIntroduction}
          onBackKey={this.closeIntroduction}
        >
          <DoubleControlIntroduction onTry={this.openDoubleControl} />
        </CardLayer>
      </>
    );
  }
}

/**
 * The banner keeps its proportions on any width: 375 gives a height of 290, 750 gives 580.
 */
const styles = makeStyles(({ width }) => ({
  page: { flex: 1, backgroundColor: colours.ground },
  banner: { width, height: (width * 290) / 375 },
  header: { marginVertical: 16, fontSize: 14, color: colours.grey, textAlign: "center" },
}));

/*
 * Lists the estate's services for one home and starts them. One store holds the rows and the
 * linkages' states, another the state of the alarm push, which is copied into its row.
 * `LinkageFlow` leads through houses and consent and calls back into the panel to ask for states
 * and to start a service. A change of the home's address or of the user's houses sets this going
 * again through `refresh`.
 */
import { compareStructural, reaction } from "mobx";
import type { ReactNode } from "react";
import { StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";
import type { OpenScreen, Params } from "../../../common/Navigation";
import { AIoTBasePage, type AIoTScreenProps } from "../../../common/pages/AIoTBasePage";
import { currentGroupId } from "../../../smartHome/FB";
import type { FamilyGroupRecord } from "../../../smartHome/records";
import { SecurityServiceStore } from "../../base/family/SecurityServiceStore";
import type { HomeInitStore } from "../../base/start/HomeInitStore";
import { CommunityLinkageStore } from "./CommunityLinkageStore";
import { CommunityServiceRow } from "./CommunityServiceRow";
import { type LabFuncItem, RUNNING, type Service, ServiceTag } from "./LabFuncItem";
import { LinkageDialogs } from "./LinkageDialogs";
import { LinkageFlow } from "./LinkageFlow";
import { switchAlarmPush } from "./switchAlarmPush";

const TO_BIND = "绑定房屋";
const TO_START = "前往运行";

/** What the panel follows of the home. */
export interface LinkedHome {
  initVm: HomeInitStore;
  getCurrentGroup(): FamilyGroupRecord | undefined;
}

interface Props extends AIoTScreenProps {
  viewHomeCL: LinkedHome;
  openFromHome: OpenScreen;
}

/**
 * What the estate does for a home, at the foot of its owner's security tab. Each home has a panel of its own: the tab
 * keys it by the group's id.
 */
export class CommunityLinkagePanel extends AIoTBasePage<Params, unknown, Props> {
  protected override pageStyle = styles.card;
  /**
   * Read once, so that later questions and orders keep to the home the panel was made for.
   */
  private readonly groupId = currentGroupId();
  private readonly linkVM = new CommunityLinkageStore();
  private readonly securityVM = new SecurityServiceStore();
  /**
   * Field initializers run from top to bottom: the flow needs `linkVM` from above, and
   * `requestStatus` below needs the flow.
   */
  private readonly flow = new LinkageFlow({
    screen: this,
    initVm: this.props.viewHomeCL.initVm,
    linkVM: this.linkVM,
    open: this.props.openFromHome,
    askStates: () => Promise.all([this.linkVM.queryServiceStatus(this.groupId), this.askAlarmPush()]),
    start: service => this.start(service),
  });
  /** Services may have been started or stopped elsewhere. */
  readonly requestStatus = this.flow.requestStatus;

  override componentDidMount(): void {
    const { viewHomeCL } = this.props;
    // Compared by content, so records that were read anew with the same address and houses cause
    // no requests. The immediate first run does the initial load.
    const houses = () => [viewHomeCL.getCurrentGroup()?.addressNum, viewHomeCL.initVm.currentAuthHouseList];
    this.life.whenClosed(
      reaction(houses, this.refresh, { equals: compareStructural, fireImmediately: true }),
    );
  }

  /** The home that holds the tabs answers the back key. */
  override onBackAndroid(): boolean {
    return false;
  }

  /** The home's house may be another one now, and the user may have got houses. */
  private readonly refresh = (): void => {
    const group = this.props.viewHomeCL.getCurrentGroup();
    // The current group may already be another one while this panel is still mounted; that group's
    // address must not get in here.
    if (group?.groupId !== this.groupId) return;
    // Comes before `hasHouse` is read, which looks at the flow's rooms.
    this.flow.takeHouses(group);
    // With a house the row shows the last state known until the answer to the question below
    // arrives.
    const state = this.hasHouse ? this.pushState : TO_BIND;
    this.linkVM.refreshFuncDataStatus(ServiceTag.alarmPush, "stateTitle", state);
    this.requestStatus();
  };

  private get hasHouse(): boolean {
    return this.flow.roomVM.roomState;
  }

  private get pushState(): string {
    return this.securityVM.runs ? RUNNING : TO_START;
  }

  private async askAlarmPush(): Promise<void> {
    const { linkVM, securityVM } = this;
    await securityVM.getIsRunning(this.groupId);
    // Of a later question that is still open the row hears by itself.
    if (securityVM.state === "asking") return;
    // Any state other than `known` is passed on as not read, and the row then offers a retry.
    linkVM.tellState(ServiceTag.alarmPush, securityVM.state === "known", this.pushState);
  }

  /**
   * Resolves to whether the service runs now. The alarm push is switched through its own store;
   * for a linkage, any truthy result of the submitted consent counts as running.
   */
  private async start(service: Service): Promise<boolean> {
    const { linkVM, securityVM, groupId } = this;
    const runs =
      service === ServiceTag.alarmPush
        ? await switchAlarmPush(this, securityVM, groupId, true)
        : Boolean(await this.submit(linkVM.agree(service, groupId)));
    if (runs) this.requestStatus();
    return runs;
  }

  private readonly press = async (row: LabFuncItem): Promise<void> => {
    const { flow, securityVM } = this;
    // A press on a row whose state couldn't be read leads no further than asking again.
    if (!(await flow.isStateKnown(row))) return;
    // With a house the alarm push has its own page, whether it runs or not. The page gets this
    // panel's store, and `reloadData` lets it have the states asked for again.
    if (row.tag === ServiceTag.alarmPush && this.hasHouse) {
      this.props.openFromHome("AIoTSecurityServicesPage", {
        securityVM,
        addressNum: flow.roomVM.currentAddressNum,
        reloadData: this.requestStatus,
      });
    } else {
      // The cast holds because `CommunityLinkageStore` makes no row tagged `doubleControl`.
      await flow.go(row.tag as Service);
    }
  };

  protected override renderPage(): ReactNode {
    const { roomVM, steps } = this.flow;
    // Compared with null because 0 is a valid index, that of the first room.
    const house = roomVM.currentIndex === null ? undefined : `${roomVM.villageName} ${roomVM.roomName}`;
    return (
      <>
        <Text style={styles.title}>社区联动</Text>
        {this.linkVM.labFuncData.map(row => (
          <CommunityServiceRow
            key={row.tag}
            row={row}
            house={row.tag === ServiceTag.alarmPush ? house : undefined}
            onPress={this.press}
          />
        ))}
        <LinkageDialogs {...steps} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: "hidden", backgroundColor: "white" },
  title: { paddingHorizontal: 15, paddingVertical: 13, fontSize: 16, fontWeight: "bold", color: colours.ink },
});

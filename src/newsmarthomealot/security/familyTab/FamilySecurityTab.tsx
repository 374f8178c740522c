/*
 * Shows a home's sensors with buttons that arm or disarm them all, a fold-out with alarm
 * statistics and, for an owner, the panel of the estate's services. What is drawn comes from one
 * store, which is replaced as a whole when the resident turns to another family group. Loading
 * starts when the tab appears, when the group changes, on a retry and through `keepFresh`. Orders
 * to the sensors go through the same store, and other screens are told of them afterwards.
 */
import { makeObservable, observableRef, reaction, runInAction } from "mobx";
import { createRef, type ReactNode } from "react";
import { ActivityIndicator, Image, ScrollView, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { keepFresh } from "../../../common/keepFresh";
import { makeStyles } from "../../../common/perDevice";
import { NO_REPLY } from "../../../common/Requests";
import { Touch } from "../../../common/Touch";
import { RetryLine } from "../../../common/views/RetryLine";
import { aiotUserId } from "../../../smartHome/FB";
import { LazyTabPage, type TabPageProps } from "../../base/tabs/LazyTabPage";
import arrow from "../../images/arrowDownGreen.png";
import noDevice from "../../images/noDevice.png";
import { CommunityLinkagePanel, type LinkedHome } from "../linkage/CommunityLinkagePanel";
import { tellArming } from "../sensors/armSensor";
import type { StatType } from "./AlarmPlot";
import { AlarmStatistics } from "./AlarmStatistics";
import { ArmAllButtons } from "./ArmAllButtons";
import { FamilySecurityStore } from "./FamilySecurityStore";
import { SecurityDeviceRow } from "./SecurityDeviceRow";

/** What the tab needs of the home. */
interface SecurityHome extends LinkedHome {
  isOwner(): boolean;
}

interface Props extends TabPageProps {
  viewHomeCL: SecurityHome;
}

/**
 * The order matters: `_actionSheetPress` turns an index into a period through this list, so index
 * 0 stands for period 1.
 */
const PERIODS: StatType[] = [1, 2, 3];

/** The home's sensors, armed and disarmed all at once, their alarms in numbers, and what the estate adds for an owner. */
export class FamilySecurityTab extends LazyTabPage<Props> {
  /** Of the current family group. */
  vm = new FamilySecurityStore(this.groupId);
  /**
   * Empty while no panel is mounted, as for a resident who isn't the owner; hence the `?.` where
   * it is used.
   */
  private readonly linkageView = createRef<CommunityLinkagePanel>();

  constructor(props: Props) {
    super(props);
    // Tracked by reference: putting another store in its place redraws the tab, while the store's
    // own fields remain its own business.
    makeObservable(this, { vm: observableRef });
  }

  override viewDidLoad(): void {
    // Doesn't run for the group at hand, whose store the field's initializer has made; it fires
    // from the next change of the id on.
    this.life.whenClosed(reaction(() => this.groupId, this.enterGroup));
    // What is armed on another screen is asked for when the resident comes back.
    this.life.listen("armingChanged", () => this.props.navigation.isFocused() || this.vm.forget());
    // A sensor may have been armed elsewhere, or by somebody else. Out of view the next look brings it.
    const inView = (load: () => Promise<void>) => () => void (this.props.isCurrent() && load());
    // The first callback asks for the sensors only, the second for the statistics and the services
    // as well.
    this.afterOpening(() => keepFresh(this, inView(this.loadSensors), inView(this.refreshPageData)));
  }

  /**
   * Returns to the first period at each appearance. The promise covers the sensors and the
   * statistics; the services are asked too, but not waited for.
   */
  override viewWillAppear(): Promise<void> {
    runInAction(() => {
      this.vm.statType = 1;
    });
    return this.refreshPageData();
  }

  /**
   * A fresh store keeps the former group's sensors and numbers from standing under the new name.
   * Only whether the statistics are unfolded is carried over. An answer still on its way ends up
   * in the old store, which is no longer drawn.
   */
  private readonly enterGroup = (): void => {
    const { isShowStatData } = this.vm;
    runInAction(() => {
      this.vm = Object.assign(new FamilySecurityStore(this.groupId), { isShowStatData });
    });
    // The services' panel is still that of the home before; a new one asks by itself.
    this.loadGroup();
  };

  /**
   * Undefined while the home has no current group; the loaders and the arming order then stop
   * before asking anything.
   */
  private get groupId(): string | undefined {
    return this.props.viewHomeCL.getCurrentGroup()?.groupId;
  }

  readonly refreshPageData = (): Promise<void> => {
    this.linkageView.current?.requestStatus();
    return this.loadGroup();
  };

  private async loadGroup(): Promise<void> {
    if (!this.groupId) return;
    // All periods are loaded, not just the one on view, so that `_actionSheetPress` has no more to
    // do than change a number. The requests run side by side.
    await Promise.all([this.loadSensors(), ...PERIODS.map(period => this.vm.statData[period].load())]);
  }

  private readonly loadSensors = async (): Promise<void> => {
    // Taken together, so that both questions are asked for one group and answered into that
    // group's store, even if the resident turns to another meanwhile.
    const { groupId, vm } = this;
    if (!groupId) return;
    await Promise.all([vm.getDevices(aiotUserId(), groupId), vm.getSecurityAutoState(aiotUserId(), groupId)]);
  };

  /**
   * Arms all the group's sensors with 1 and disarms them with 0. Without a group, or when the
   * store hands back no answer, it ends here: no toast, and no word to other screens.
   */
  readonly updateSecurityAutoState = async (state: 0 | 1): Promise<void> => {
    const { groupId, vm } = this;
    const answer = groupId && (await vm.updateSecurityAutoState(aiotUserId(), groupId, state));
    if (!answer) return;
    // A refusal is named by its direction, 布防失败 for 1 and 撤防失败 for 0; a lost answer gets the text
    // of `NO_REPLY` instead.
    if (!answer.ok) this.tell(answer, { text: state ? "布防失败" : "撤防失败", lost: NO_REPLY });
    // Told after a failure too, since an order whose answer got lost may have been carried out.
    tellArming();
  };

  /**
   * The period goes back to the first on folding as well as on unfolding, so the statistics open
   * there the next time.
   */
  readonly showDetail = (): void =>
    runInAction(() => {
      this.vm.isShowStatData = !this.vm.isShowStatData;
      this.vm.statType = 1;
    });

  /**
   * Takes 0 to 2, so that index 2 gives period 3; the sheet must not offer more entries than
   * `PERIODS` has.
   */
  readonly _actionSheetPress = (index: number): void =>
    runInAction(() => {
      this.vm.statType = PERIODS[index];
    });

  readonly gotoNoticePage = (): void =>
    this.props.openFromHome("AIoTSafetyProtectNoticePage", {
      showTitle: true,
      title: "安防布防报警通知详情",
    });

  override renderView(): ReactNode {
    const { vm } = this;
    const { viewHomeCL, navigation, route, openFromHome } = this.props;
    // Sensors from an earlier load can be there although the latest one failed. The retry line
    // then stands above the old rows, and these leave out whether they are armed until the list is
    // known again.
    const hasDevices = vm.devices.length > 0;
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.column}>
        <View style={styles.card}>
          <View style={styles.head}>
            <Text style={styles.title}>家庭安防</Text>
            {hasDevices && <ArmAllButtons isAlarm={vm.isAlarm} onPress={this.updateSecurityAutoState} />}
          </View>
          {vm.devicesState === "failed" && <RetryLine text="加载失败" onRetry={this.loadSensors} />}
          {hasDevices
            ? vm.dataSource.map((device, place) => (
                <SecurityDeviceRow
                  key={device.deviceId ?? place}
                  device={device}
                  isUnsure={vm.devicesState !== "known"}
                />
              ))
            : this.renderEmpty()}
          {vm.isShowStatData && (
            <AlarmStatistics
              vm={vm}
              _actionSheetPress={this._actionSheetPress}
              gotoNoticePage={this.gotoNoticePage}
            />
          )}
          {hasDevices && (
            <Touch
              accessibilityState={{ expanded: vm.isShowStatData }}
              style={styles.toggle}
              onPress={this.showDetail}
            >
              <Text style={styles.toggleText}>安防数据</Text>
              <Image source={arrow} style={[styles.arrow, vm.isShowStatData && styles.up]} />
            </Touch>
          )}
        </View>
        {viewHomeCL.isOwner() && (
          <CommunityLinkagePanel
            key={this.groupId}
            ref={this.linkageView}
            navigation={navigation}
            route={route}
            viewHomeCL={viewHomeCL}
            openFromHome={openFromHome}
          />
        )}
      </ScrollView>
    );
  }

  private renderEmpty(): ReactNode {
    const { devicesState } = this.vm;
    // The retry line above speaks for this case; the notice below would claim that the home has no
    // sensors.
    if (devicesState === "failed") return null;
    // Without a group nothing is asked for, so a spinner would never end; the notice is shown
    // instead.
    if (devicesState === "asking" && this.groupId)
      return <ActivityIndicator accessibilityLabel="加载中" color={colours.green} style={styles.empty} />;
    return (
      <View style={styles.empty}>
        <Image source={noDevice} style={styles.emptyPicture} />
        <Text style={styles.notice}>当前未添加家庭安防设备</Text>
      </View>
    );
  }
}

const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: colours.groundCool },
  column: { gap: 15, padding: 15, paddingBottom: 30 },
  card: { borderRadius: 8, overflow: "hidden", backgroundColor: "white" },
  head: {
    minHeight: 48,
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: colours.lineFaint,
  },
  title: { fontSize: 16, fontWeight: "bold", color: colours.ink },
  empty: { alignItems: "center", gap: 12, paddingVertical: 30 },
  emptyPicture: { width: 120, height: 120 },
  notice: { fontSize: 14, color: colours.grey },
  toggle: { height: 44, flexDirection: "row", justifyContent: "center", alignItems: "center", gap: 6 },
  toggleText: { fontSize: 14, color: colours.green },
  arrow: { width: 12, height: 7 },
  up: { transform: [{ rotate: "180deg" }] },
}));

/*
 * Shows a group's running security service, calls its property office and ends the service. What
 * the screen before hands over is used first, with a new store and the current group as fallbacks.
 * The office is looked up on opening, and `dialog` then decides which card lies over the page.
 * Ending goes from the question through `switchAlarmPush` to the store, whose `runs` brings up the
 * success card; closing that card also closes the screen.
 */
import { when } from "mobx";
import type { ReactNode } from "react";
import { Image, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { Touch } from "../../../common/Touch";
import { AIoTManager } from "../../../host/AIoTManager";
import { currentGroupId, FB } from "../../../smartHome/FB";
import type { FamilyGroupRecord } from "../../../smartHome/records";
import { SecurityServiceStore } from "../../base/family/SecurityServiceStore";
import type { HomeInitStore } from "../../base/start/HomeInitStore";
import { CardLayer } from "../../components/CardLayer";
import alarmService from "../../images/alarmService.png";
import phone from "../../images/contactProperty.png";
import switchOn from "../../images/switch_on.png";
import videoDemo from "../../images/videoDemoIcon.png";
import { SuccessCard } from "../consent/SuccessCard";
import { ALARM_SERVICE } from "../consent/texts";
import { switchAlarmPush } from "../linkage/switchAlarmPush";
import { CancelCard } from "./CancelCard";
import { PropertyOfficeCard } from "./PropertyOfficeCard";

interface DetailParams extends Params {
  securityVM?: SecurityServiceStore;
  groupInfo?: FamilyGroupRecord;
  /** The house of the group: its community's id followed by the room code. */
  addressNum?: string | null;
  initVm?: HomeInitStore;
  reloadData?(): void;
}

/**
 * One field for all the cards, so two can't be open at once; undefined means that none is.
 */
interface State {
  dialog?: "office" | "cancel" | "ended";
}

/** The running service: its property office, and the way to end it. */
export class AIoTSecurityServicesDetailPage extends AIoTBasePage<DetailParams, State> {
  override titleLabel = { title: "服务详情" };
  override rightButton1 = { image: videoDemo, label: "视频演示" };
  override bottomLine = { hidden: true };
  override state: State = {};

  /**
   * Initialisers run from top to bottom, so `house` must stay above `villageName`, which reads it.
   * A store handed over is shared with the screen before, which therefore sees the same `runs`
   * once the service has ended here.
   */
  private readonly securityVM = this.params.securityVM ?? new SecurityServiceStore();
  private readonly groupInfo = this.params.groupInfo ?? FB().currentHomeGroup;
  /**
   * The address joins both ids without a separator: a house with uid "12" and rid "345" is found
   * by "123450" cut to its five digits, "12345". Without a match the village name stays empty and
   * the office's row reads just 小区物业.
   */
  private readonly house = this.params.initVm?.currentAuthHouseList.find(
    ({ uid, rid }) => `${uid}${rid}` === this.params.addressNum,
  );
  private readonly villageName = this.house?.unit_name ?? "";

  override componentDidMount(): void {
    super.componentDidMount();
    // Registered on the life of the screen rather than on a button, so the screen before reloads
    // however this one is left.
    this.life.whenClosed(() => this.params.reloadData?.());
    this.findOffice();
  }

  /**
   * The house's own community comes first and the group's is the fallback. Also handed to the
   * office card as its retry, which is why it is an arrow function that keeps `this`.
   */
  private readonly findOffice = (): Promise<void> => {
    const unitId = this.house?.uid ?? this.groupInfo?.communityId ?? "";
    return this.waitFor(this.securityVM.getPropertyInfo(String(unitId)), false);
  };

  override _rightBtnPress1(): void {
    this.showToast("此功能即将推出，敬请期待");
  }

  /** The notice centre shows the current home's sensors, which may be another's. */
  private get isCurrentHome(): boolean {
    return this.groupInfo?.groupId === currentGroupId();
  }

  private readonly _stopLink = (): void => this.setState({ dialog: "cancel" });

  /**
   * An office found earlier opens the card at once. If the lookup brings nothing, the card opens
   * all the same, without an office, and offers the retry.
   */
  private readonly _contactProperty = async (): Promise<void> => {
    // The card says that the office can't be found only after it has been looked for.
    if (!this.securityVM.propertyInfo) await this.waitFor(this.findOffice());
    this.setState({ dialog: "office" });
  };

  /**
   * The dialog is noted before it is cleared, because the next step depends on which one it was.
   * After the success card the screen closes 100 ms later, as there is no running service left to
   * show; after the others it stays.
   */
  private readonly _closeDialog = (): void => {
    const { dialog } = this.state;
    this.setState({ dialog: undefined });
    if (dialog === "ended") this.life.after(100, () => this.closeScreen());
  };

  /**
   * The card closes in either case; without a number no call is started.
   */
  private readonly _callPhone = (): void => {
    this.setState({ dialog: undefined });
    const number = this.securityVM.propertyInfo?.phone;
    if (number) AIoTManager.phoneCall(number);
  };

  private readonly _confirmCancel = async (): Promise<void> => {
    this.setState({ dialog: undefined });
    const groupId = this.groupInfo?.groupId ?? "";
    // The result isn't used here: whether the service has ended is read from the store, which also
    // covers an answer that comes late.
    await switchAlarmPush(this, this.securityVM, groupId, false);
    // Where the answer got lost, the service may turn out later to have ended.
    const hasEnded = () => !this.securityVM.runs;
    // `when` fires at once if the service has already stopped, and otherwise waits for it. It
    // returns its own disposer, which `whenClosed` gets, so that leaving the screen ends the
    // waiting and no state is set afterwards. If the service keeps running, no success is shown.
    this.life.whenClosed(when(hasEnded, () => this.setState({ dialog: "ended" })));
  };

  /**
   * The switch is drawn as on without looking at the store. A tap doesn't turn it but opens the
   * question, so backing out needs nothing to be reset.
   */
  override renderView(): ReactNode {
    return (
      <View style={styles.page}>
        <View style={styles.head}>
          <Image source={alarmService} style={styles.picture} />
          <Text style={styles.service}>{ALARM_SERVICE}</Text>
          {this.isCurrentHome && (
            <Touch hitSlop={10} onPress={() => this.openScreen("AIoTSafetyProtectionContainerPage")}>
              <Text style={styles.link}>查看在线布防传感器</Text>
            </Touch>
          )}
          <Touch
            accessibilityRole="switch"
            accessibilityState={{ checked: true }}
            accessibilityLabel="小区安全服务的开关"
            hitSlop={12}
            style={styles.switch}
            onPress={this._stopLink}
          >
            <Image source={switchOn} style={styles.switchPicture} />
          </Touch>
        </View>
        <StateRow name="服务状态" state="运行中" />
        <View style={styles.divider} />
        <StateRow name={`${this.villageName}小区物业`} state="在线" />
        <View style={styles.space} />
        <Touch style={styles.contact} onPress={this._contactProperty}>
          <Image source={phone} style={styles.phone} />
          <Text style={styles.contactText}>联系物业</Text>
        </Touch>
        {this.renderDialogs()}
      </View>
    );
  }

  /**
   * The question and the success share one layer, so the second takes the place of the first on
   * it. The office has a layer of its own, and a tap outside any card goes through `_closeDialog`.
   */
  private renderDialogs(): ReactNode {
    const { securityVM, villageName } = this;
    const { dialog } = this.state;
    return (
      <>
        <CardLayer visible={dialog === "office"} onOutsideTap={this._closeDialog}>
          <PropertyOfficeCard
            villageName={villageName}
            office={securityVM.propertyInfo}
            onRetry={this.findOffice}
            onPress={this._callPhone}
          />
        </CardLayer>
        <CardLayer visible={dialog === "cancel" || dialog === "ended"} onOutsideTap={this._closeDialog}>
          {dialog === "ended" ? (
            <SuccessCard
              title="取消成功"
              lead="已为您取消运行以下服务"
              service={ALARM_SERVICE}
              note="已同步取消此功能相关的小区访问权限"
            />
          ) : (
            <CancelCard onCancel={this._closeDialog} onConfirm={this._confirmCancel} />
          )}
        </CardLayer>
      </>
    );
  }
}

/**
 * The name may shrink and wrap while the state keeps its width, so a long village name doesn't
 * push 在线 out of the row.
 */
const StateRow = ({ name, state }: { name: string; state: string }) => (
  <View style={styles.row}>
    <Text style={styles.name}>{name}</Text>
    <Text style={styles.state}>{state}</Text>
  </View>
);

/**
 * Given as a function because the button's bottom margin depends on the device: with a bottom bar
 * of 34 it is 30 + 34 = 64.
 */
const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: "white" },
  head: { alignItems: "center", gap: 12, padding: 20, backgroundColor: colours.ground },
  picture: { width: 100, height: 100 },
  service: { fontSize: 14, lineHeight: 20, color: colours.ink, textAlign: "center" },
  link: { fontSize: 13, color: colours.grey, textDecorationLine: "underline" },
  switch: { position: "absolute", top: 15, right: 15 },
  switchPicture: { width: 44, height: 22 },
  row: {
    minHeight: 50,
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 20,
  },
  name: { flexShrink: 1, fontSize: 15, color: colours.ink },
  state: { fontSize: 14, color: colours.green },
  divider: { height: 1, marginLeft: 20, backgroundColor: colours.lineFaint },
  space: { flex: 1 },
  contact: {
    width: 200,
    height: 44,
    flexDirection: "row",
    justifyContent: "center",
    alignItems: "center",
    alignSelf: "center",
    gap: 8,
    marginBottom: 30 + ScreenUtil.getTabBarBottom(),
    borderWidth: 1,
    borderColor: colours.green,
    borderRadius: 22,
  },
  phone: { width: 20, height: 20 },
  contactText: { fontSize: 16, color: colours.green },
}));

import { reaction, runInAction, when } from "mobx";
import type { ReactNode } from "react";
import { View } from "react-native";
import { colours } from "../../common/colours";
import { CustomAlertView } from "../../common/dialogs/CustomAlertView";
import { LocalStore, stored } from "../../common/LocalStore";
import type { Params, RouteName, ScreenProps } from "../../common/Navigation";
import { AIoTBasePage } from "../../common/pages/AIoTBasePage";
import { fromHost } from "../../common/Requests";
import { ScreenUtil } from "../../common/ScreenUtil";
import { NetworkErrorView } from "../../common/views/NetworkErrorView";
import { AIoTManager } from "../../host/AIoTManager";
import { events } from "../../host/events";
import { NativePushManager } from "../../host/NativePushManager";
import type { SmartHomePushMessage } from "../../host/SmartHomePushMessage";
import { isAndroid } from "../../phone/device";
import { SessionBag } from "../SessionBag";
import { aiotUserId, FB } from "./base/FB";
import { type LocalPushParams, PushType } from "./base/PushType";
import type { ResponseListener } from "./base/start/HomeInitStore";
import { LocationModel } from "./base/start/LocationModel";
import { HomeController } from "./HomeController";
import { AIoTHomeMainView } from "./main/AIoTHomeMainView";
import { AIoTConfirmHomeView } from "./start/AIoTConfirmHomeView";
import { AIoTCreateHomeView } from "./start/AIoTCreateHomeView";
import { AIoTWelcomeView } from "./start/AIoTWelcomeView";

const TWO_DAYS = 48 * 3600 * 1000;

/** The analytics event about owning devices goes out once per run of the script. */
let deviceOwnerReported = false;

/**
 * The front door of the smart home. It owns the home's data for as long as the stack lives, learns from the host who
 * the user is, and shows the view that fits: welcome, naming a home, or the home itself.
 */
export class AlotSmartHomePage extends AIoTBasePage implements ResponseListener {
  readonly viewHomeCL = new HomeController();
  readonly initVm = this.viewHomeCL.initVm;
  readonly homeDeviceVm = this.viewHomeCL.homeDeviceVm;
  readonly loactionModel = new LocationModel();
  /** What every screen opened from the home receives; what is for one opening is added to a copy. */
  readonly homeParams: Params = { homeDeviceVm: this.homeDeviceVm, initVm: this.initVm };
  /** The home's pages open screens with the parameters of this route. */
  private readonly homeRoute = { ...this.props.route, params: this.homeParams };
  private confirm: CustomAlertView | null = null;
  private shownView: ReactNode = null;

  constructor(props: ScreenProps) {
    super(props);
    // Marks the cloud smart home's side for the camera-adding screens.
    SessionBag.usedType = "2";
  }

  override componentDidMount(): void {
    this.askForRatingAgain();
    this.listen();
    this._showTabbar();
    this.refreshHouse();
  }

  private listen(): void {
    const { life } = this;
    life.listen("onLoginResult", this.onLoginResult);
    life.listen("familyChange", this.onFamilyChange);
    life.listen("updateMain", this.onUpdateMain);
    life.listen("refreshHouse", this.refreshHouse);
    life.listen("onRefreshPermission", value => this.viewHomeCL.setSmartPermission(value));
    life.listen("kNotify_localPush", ({ params }) => this.routePush(params));
    // Pushed messages that came too early were kept until now.
    life.whenClosed(
      when(
        () => this.initVm.isInitCompelete,
        () => events.emit("smartHomeStarted"),
      ),
    );
    // This comes second: where nobody is logged in, those messages are put away again.
    life.whenClosed(
      reaction(
        () => this.initVm.isInitCompelete && !this.initVm.initBean.loginState,
        loggedOut => loggedOut && events.emit("kNotify_logout", 0),
      ),
    );
    life.whenClosed(this.props.navigation.addListener("focus", () => this._showTabbar()));
    if (isAndroid()) return;
    life.listen("currentViewWillAppear", () => this._showTabbar());
    life.listen("refreshPageState", () => this._showTabbar());
    life.listen("currentViewDisappear", () => {
      this._showTabbar();
      this.hideLoading();
    });
  }

  /** A screen over the home has the phone's foot to itself. The way back shows the bar again. */
  override _showTabbar(): void {
    if (this.props.navigation.isFocused()) super._showTabbar();
  }

  /** Opens a screen from the home, with the home's stores and what is for this opening alone. */
  readonly openFromHome = (route: RouteName, added?: Params): void => {
    this.openScreen(route, { ...this.homeParams, ...added });
  };

  onRespondSuccess(): void {
    const { life, viewHomeCL } = this;
    if (life.closed) return;
    if (!this.initVm.initBean.loginState) {
      this.endStart();
      return;
    }
    viewHomeCL.getUserId(
      life.whileOpen((_, mapping) => {
        if (!mapping) {
          this.endStart();
          return;
        }
        this.loactionModel.syncPosition();
        viewHomeCL.getAllGroupList(this.takeGroups);
      }),
    );
  }

  private readonly takeGroups = this.life.whileOpen((groups: object | null) => {
    if (groups) this.refreshGroup();
    else this.hideLoading();
    this.initVm.completeInit();
  });

  onRespondFailed(): void {
    if (this.life.closed) return;
    // Nothing is known of a user who has just logged in: they try again, and aren't asked to create a home.
    if (!this.initVm.isInitCompelete) runInAction(() => (this.viewHomeCL.groupVm.isNetworkWell = false));
    this.endStart();
  }

  private endStart(): void {
    this.hideLoading();
    this.initVm.completeInit();
  }

  readonly refreshHouse = (): void => {
    this.showLoading();
    this.viewHomeCL.getBaseInfo(this);
  };

  /** Loads what belongs to a group that may have become the current one just now. */
  private refreshGroup(): void {
    this.refreshInfo();
    this.viewHomeCL.findMorePermissionInGroup();
  }

  /** Loads the current group's devices, rooms and scenes side by side; the loading indicator ends with the last. */
  refreshInfo(): void {
    if (!isAndroid()) this.openCachedAlarm();
    let waiting = 3;
    const loaded = this.life.whileOpen(() => {
      waiting -= 1;
      if (waiting === 0) this.hideLoading();
    });
    this.viewHomeCL.reloadDevices(() => {
      loaded();
      if (waiting > 0 || deviceOwnerReported || this.homeDeviceVm.devices.length === 0) return;
      deviceOwnerReported = true;
      AIoTManager.setMobclickEvent("CheckMyDevicesWhoOwningDevices", "");
    });
    this.viewHomeCL.getFamilyRoom(loaded);
    this.viewHomeCL.getAllScene(loaded);
  }

  /** An iPhone's host keeps the last message, also from before the home was there. */
  private async openCachedAlarm(): Promise<void> {
    const { result } = await fromHost(answer => NativePushManager.getSmartHomeNotifyCacheCallBack(answer));
    const message = result as SmartHomePushMessage | null | undefined;
    const tapped = (message?.unClick ?? null) === null;
    if (this.life.closed || !tapped || String(message?.aiotMT) !== "MsgAlarm_001") return;
    NativePushManager.clearSmartHomeNotifyCache();
    this.openAlarm(message?.deviceId, message?.flag);
  }

  private readonly onUpdateMain = (changed: number): void => {
    if (changed === 1 || changed === 3) this.refreshInfo();
    if (changed === 2) this.reloadGroups();
    if (changed === 4) this.viewHomeCL.getAllScene();
  };

  private reloadGroups(): void {
    this.viewHomeCL.getAllGroupList(this.life.whileOpen(() => this.refreshGroup()));
  }

  private readonly onFamilyChange = (): void => {
    const name = this.viewHomeCL.getCurrentGroup()?.groupName ?? "";
    this.confirm?.show({
      title: "温馨提示",
      messText: `您已退出家庭组${name}，无法切换到该家庭组`,
      buttons: [{ txt: "知道了", txtStyle: { color: colours.green } }],
    });
    if (!isAndroid()) this._showTabbar();
    this.reloadGroups();
  };

  private readonly onLoginResult = (result?: { userId?: string } | number): void => {
    const loggedIn = typeof result === "object" && Boolean(result?.userId);
    if (!isAndroid()) this._showTabbar();
    // Nobody else is to go on in a screen of this user's home.
    if (!loggedIn) this.backHome();
    this.viewHomeCL.clearAll();
    this.viewHomeCL.setLoginState(loggedIn);
    if (!loggedIn) {
      // A start that is under way ends here: its replies are no longer heard.
      this.endStart();
      return;
    }
    this.initVm.initBean.setFirstOpen(false);
    // Until this start has ended nothing is known of the user's homes: the view on screen stays.
    this.initVm.restartInit();
    this.showLoading(true);
    this.viewHomeCL.getBaseInfo(this);
  };

  private backHome(): void {
    const { navigation } = this.props;
    if (navigation.getState().index > 0) navigation.popToTop();
  }

  /** Acts on a pushed message as the resident chose in the overlay. */
  private routePush(push: LocalPushParams): void {
    if (push.type === PushType.Alarm) {
      this.switchGroup(push.groupId);
      this.openAlarm(push.deviceId, push.noti?.flag);
    }
    if (push.type === PushType.Freeze) {
      this.backHome();
      runInAction(() => {
        this.viewHomeCL.groupVm.isForbid = 1;
      });
    }
    if (push.type === PushType.Accept) this.openNewMember(push);
    if (push.type === PushType.Evaluate)
      this.openFromHome("AloTComplaintUploadFormPage", { satisfaction: push.score });
  }

  /** Turns to the group of an alarm; its contents load behind the screen that opens. */
  private switchGroup(groupId?: string): void {
    if (!groupId || groupId === this.viewHomeCL.getCurrentGroup()?.groupId) return;
    // What is open belongs to the household before, and would act on this one.
    this.backHome();
    LocalStore.saveData("currentHomeGroupId", groupId);
    const group = this.viewHomeCL.groupVm.smartHomeGroupList.find(one => one.groupId === groupId);
    if (group) this.viewHomeCL.groupVm.setCurrentGroup(group);
    this.refreshGroup();
  }

  private openAlarm(deviceId?: string, flag?: string): void {
    const deviceAlarmInfo = { deviceId, flag };
    if (flag === "GeneratePW") {
      const device = deviceAlarmInfo;
      this.openFromHome("AIoTWifiLockTempPassCodeListPage", {
        deviceAlarmInfo,
        isPush: true,
        deviceId,
        device,
      });
    } else {
      this.openFromHome("AIoTSafetyProtectionDetailPage", { deviceAlarmInfo, isPush: true });
    }
  }

  private openNewMember({ invitedName, invitedId }: LocalPushParams): void {
    const { aiotUserId, currentHomeGroup } = FB();
    if (!aiotUserId || !currentHomeGroup) return;
    const { groupId, groupName } = currentHomeGroup;
    this.openFromHome("AIoTFamilyMemberDetailPage", {
      groupInfo: { groupId, groupName },
      member: { username: invitedName, userId: invitedId, state: 1 },
      manager: { userId: aiotUserId },
    });
  }

  /** Two days after the resident put the rating off, the question comes again. */
  private askForRatingAgain(): void {
    LocalStore.inquireData<number>("closeTime", value => {
      const closed = stored(value);
      if (closed === null || Date.now() - closed < TWO_DAYS) return;
      events.emit("kNotify_nativePush", { aiotMT: "MsgCustomerFeedback_001" });
      LocalStore.saveData("closeTime", Date.now());
    });
  }

  override navigationView(): ReactNode {
    return null;
  }

  override renderView(): ReactNode {
    return (
      // The host's tab bar lies over the foot of the home.
      <View style={{ flex: 1, paddingBottom: 44 + ScreenUtil.getTabbarSafeHeight() }}>
        {this.currentView()}
        <CustomAlertView
          ref={alert => {
            this.confirm = alert;
          }}
        />
      </View>
    );
  }

  private currentView(): ReactNode {
    if (this.initVm.isInitCompelete) this.shownView = this.chooseView();
    return this.shownView;
  }

  private chooseView(): ReactNode {
    const { viewHomeCL, initVm, homeDeviceVm } = this;
    const { navigation } = this.props;
    const { loginState, isFirstOpen, isIdentify } = initVm.initBean;
    const { isNetworkWell, isForbid, isCreatSmartHomeFamily, isDonext } = viewHomeCL.groupVm;

    if (!isNetworkWell && loginState) return <NetworkErrorView _clickToRefresh={this.refreshHouse} />;
    if (isFirstOpen || !loginState || isForbid === 1) return <AIoTWelcomeView viewHomeCL={viewHomeCL} />;
    if (isCreatSmartHomeFamily)
      return (
        <AIoTHomeMainView
          key={aiotUserId()}
          navigation={navigation}
          route={this.homeRoute}
          openFromHome={this.openFromHome}
          viewHomeCL={viewHomeCL}
          initVm={initVm}
          homeDeviceVm={homeDeviceVm}
        />
      );
    if (isIdentify || isDonext)
      return <AIoTConfirmHomeView navigation={navigation} viewHomeCL={viewHomeCL} initVm={initVm} />;
    return <AIoTCreateHomeView viewHomeCL={viewHomeCL} />;
  }
}

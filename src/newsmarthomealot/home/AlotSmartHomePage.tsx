import { StackActions } from "@react-navigation/native";
import { reaction } from "mobx";
import type { ReactNode } from "react";
import { View } from "react-native";
import { colours } from "../../common/colours";
import { CustomAlertView } from "../../common/dialogs/CustomAlertView";
import type { OpenScreen, Params } from "../../common/Navigation";
import { AIoTBasePage } from "../../common/pages/AIoTBasePage";
import type { ScreenLife } from "../../common/ScreenLife";
import { ScreenUtil } from "../../common/ScreenUtil";
import { NetworkErrorView } from "../../common/views/NetworkErrorView";
import { whenSeenAgain } from "../../common/whenSeenAgain";
import { events } from "../../host/events";
import { isAndroid } from "../../phone/device";
import { aiotUserId } from "../../smartHome/FB";
import type { HomeDeviceStore } from "../base/devices/HomeDeviceStore";
import { ratingReminder } from "../base/ratingReminder";
import type { HomeInitStore } from "../base/start/HomeInitStore";
import { HomeController } from "./HomeController";
import { HomeStart } from "./HomeStart";
import { AIoTHomeMainView } from "./main/AIoTHomeMainView";
import { PushRouting } from "./PushRouting";
import { AIoTConfirmHomeView } from "./start/AIoTConfirmHomeView";
import { AIoTCreateHomeView } from "./start/AIoTCreateHomeView";
import { AIoTWelcomeView } from "./start/AIoTWelcomeView";

declare module "../../host/events" {
  interface AppEvents {
    /** The home's lists of homes and of rooms close: something else comes up. */
    closeHomeLists: undefined;
  }
}

/**
 * The host may open the smart home over itself, and closes the openings in any order. They share the login record, which
 * names the current home: it is the newest one's, and that alone follows what happens. Those beneath begin anew when they
 * come up.
 */
const openings: AlotSmartHomePage[] = [];

interface HomeParams extends Params {
  homeDeviceVm: HomeDeviceStore;
  initVm: HomeInitStore;
  /** Counts the messages that wait. */
  refreshNumber(): void;
}

/**
 * The front door of the smart home. It owns the home's data for as long as the stack lives, and shows the view that
 * fits the resident: welcome, naming a home, or the home itself.
 */
export class AlotSmartHomePage extends AIoTBasePage {
  readonly viewHomeCL = new HomeController();
  readonly initVm = this.viewHomeCL.initVm;
  readonly homeDeviceVm = this.viewHomeCL.homeDeviceVm;
  /** What every screen opened from the home receives; what is for one opening is added to a copy. */
  readonly homeParams: HomeParams = {
    homeDeviceVm: this.homeDeviceVm,
    initVm: this.initVm,
    refreshNumber: () => this.viewHomeCL.inquireNoticeNumber(),
  };
  /** The home's pages open screens with the parameters of this route. */
  private readonly homeRoute = { ...this.props.route, params: this.homeParams };
  private readonly pushes = new PushRouting(this);
  readonly start = new HomeStart(this.viewHomeCL, this.life, () => this.closeGroupsScreens());
  /** An opening above has been in another home: what lies over this one may have asked for that. */
  private isMisled = false;
  private notice: CustomAlertView | null = null;
  private shownView: ReactNode = null;

  override componentDidMount(): void {
    openings.push(this);
    this.life.whenClosed(() => this.leave());
    ratingReminder.remind();
    this.listen();
    this._showTabbar();
    this.start.begin();
  }

  private get isNewest(): boolean {
    return openings.at(-1) === this;
  }

  private leave(): void {
    const { isNewest } = this;
    openings.splice(openings.indexOf(this), 1);
    if (isNewest) openings.at(-1)?.comeUp();
  }

  private comeUp(): void {
    const { groupVm } = this.viewHomeCL;
    if (groupVm.currentHomeGroup) groupVm.setCurrentGroup(groupVm.currentHomeGroup);
    if (this.isMisled) this.closeGroupsScreens();
    this.isMisled = false;
    this.initVm.restartInit();
    this.start.begin(true);
  }

  private get groupId(): string | undefined {
    return this.viewHomeCL.groupVm.currentHomeGroup?.groupId;
  }

  private readonly misleadOthers = (groupId?: string): void => {
    if (this.isNewest) for (const one of openings) one.isMisled ||= one.groupId !== groupId;
  };

  private listen(): void {
    const { life, start } = this;
    const follow: ScreenLife["listen"] = (event, step) =>
      life.listen(event, payload => this.isNewest && step(payload));
    life.listen("onLoginResult", this.onLoginResult);
    follow("familyChange", this.onFamilyChange);
    follow("armingChanged", this.homeDeviceVm.forgetArming);
    follow("updateMain", start.followChange);
    follow("refreshHouse", () => start.begin());
    follow("kNotify_localPush", ({ params }) => this.pushes.follow(params));
    life.whenClosed(reaction(() => this.groupId, this.misleadOthers));
    life.whenClosed(reaction(() => this.hasHomes, this.takeMessages));
    follow("messageWaits", this.takeMessages);
    follow("updateMain", this.takeMessages);
    follow("refreshHouse", this.takeMessages);
    follow("currentViewWillAppear", this.takeMessages);
    follow("nativeEventNotify", this.takeMessages);
    life.whenClosed(
      reaction(
        () => this.initVm.isUserKnown && !this.initVm.initBean.loginState,
        loggedOut => loggedOut && events.emit("kNotify_logout", 0),
      ),
    );
    // A tapped alarm may wait for the home, and the phone for its network.
    whenSeenAgain(life, this.props.navigation, () => this.isNewest && this.hasFailed && start.begin());
    life.whenClosed(this.props.navigation.addListener("focus", () => this._showTabbar()));
    // A screen over the home doesn't wait for the home's loads.
    life.whenClosed(this.props.navigation.addListener("blur", () => this.viewHomeCL.indicator.end()));
    if (isAndroid()) return;
    life.listen("currentViewWillAppear", () => this._showTabbar());
    life.listen("refreshPageState", () => this._showTabbar());
    life.listen("currentViewDisappear", () => {
      this._showTabbar();
      this.viewHomeCL.indicator.end();
    });
  }

  get hasHomes(): boolean {
    const { isInitCompelete, initBean } = this.initVm;
    return isInitCompelete && initBean.loginState && this.viewHomeCL.groupVm.isNetworkWell;
  }

  /** Who the resident is, or which homes they have, couldn't be learned. */
  private get hasFailed(): boolean {
    const { isInitCompelete, isUserKnown, initBean } = this.initVm;
    return (
      isInitCompelete && (!isUserKnown || (initBean.loginState && !this.viewHomeCL.groupVm.isNetworkWell))
    );
  }

  /** Pushed messages wait until they can be followed, on an iPhone with the host. */
  private readonly takeMessages = (): void => {
    if (!this.hasHomes || !this.isNewest) return;
    events.emit("smartHomeStarted");
    this.pushes.openKeptAlarm();
  };

  /** A screen over the home has the phone's foot to itself. The way back shows the bar again. */
  override _showTabbar(): void {
    if (this.props.navigation.isFocused()) super._showTabbar();
  }

  /** Opens a screen from the home, with the home's stores and what is for this opening alone. */
  readonly openFromHome: OpenScreen = (route, added = {}) => {
    events.emit("closeHomeLists");
    this.openScreen(route, { ...this.homeParams, ...added });
  };

  /**
   * The same for a pushed message, over whatever is open: a password may be on its way there, or an opinion half written.
   * Only an alarm takes the place of the one before.
   */
  readonly openForMessage: OpenScreen = (route, added = {}) => {
    const { navigation } = this.props;
    const shown = navigation.getState().routes.at(-1)?.name;
    if (route === "AIoTSafetyProtectionDetailPage" && shown === route) navigation.pop();
    events.emit("closeHomeLists");
    navigation.push(route, { ...this.homeParams, ...added });
  };

  backHome(): void {
    const { navigation } = this.props;
    if (navigation.getState().index > 0) navigation.popToTop();
  }

  private readonly onLoginResult = (result?: { userId?: string } | number): void => {
    const userId = typeof result === "object" ? result?.userId : undefined;
    if (!isAndroid()) this._showTabbar();
    // Nobody else is to go on in a screen of this user's home.
    if (!userId || userId !== this.initVm.initBean.userId) this.backHome();
    this.start.followLogin(Boolean(userId));
  };

  /** What is open would act on another home than the one that it shows. The list of homes may stay. */
  private closeGroupsScreens(): void {
    const { navigation } = this.props;
    const { key, index, routes } = navigation.getState();
    if (routes[index].name !== "AIoTFamilyGroupManagePage") this.backHome();
    else if (index > 1) {
      const source = routes[index - 1].key;
      navigation.dispatch(Object.assign(StackActions.pop(index - 1), { source, target: key }));
    }
    events.emit("closeHomeLists");
  }

  /** The resident is no longer in the current group, or in the one before: the host may tell later than the servers. */
  private readonly onFamilyChange = async (): Promise<void> => {
    const group = this.viewHomeCL.getCurrentGroup();
    const isTold = await this.start.leaveGroup();
    if (isTold && group?.groupId === this.groupId) return;
    // Behind any screen the notice would wait.
    this.backHome();
    this.closeGroupsScreens();
    if (!group?.isLeft)
      this.notice?.show({
        title: "温馨提示",
        messText: `您已退出家庭组${group?.groupName ?? ""}，无法切换到该家庭组`,
        buttons: [{ txt: "知道了", txtStyle: { color: colours.green } }],
      });
    if (!isAndroid()) this._showTabbar();
  };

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
            this.notice = alert;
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
    const { isForbid, isCreatSmartHomeFamily, isDonext } = viewHomeCL.groupVm;

    if (this.hasFailed) return <NetworkErrorView _clickToRefresh={() => this.start.begin()} />;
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

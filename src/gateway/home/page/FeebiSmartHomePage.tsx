import { createRef, type ReactNode } from "react";
import { View } from "react-native";
import { CustomAlertView } from "../../../common/dialogs/CustomAlertView";
import { endIndicator } from "../../../common/indicator";
import { MINUTE } from "../../../common/keepFresh";
import type { ParamsOf, RouteName, ScreenProps } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { type Answer, isUnanswered } from "../../../common/Requests";
import { parsed } from "../../../common/replies";
import { whenReachable } from "../../../common/whenReachable";
import { CameraXMManager } from "../../../host/CameraXMManager";
import type { AppEvents } from "../../../host/events";
import type { HouseRecord } from "../../../host/HouseRecord";
import { NetworkManager } from "../../../host/NetworkManager";
import { VezavaManager } from "../../../host/VezavaManager";
import { isAndroid } from "../../../phone/device";
import { GatewayChange, takeChanges, whenChanged } from "../../../smartHome/gatewayChanges";
import { SessionBag } from "../../../smartHome/SessionBag";
import { isHouseLoading } from "../../base/houseKnown";
import { sameHouse } from "../../base/requests/sameHouse";
import { isManager, refusalAlert, refusals } from "../../base/rights";
import { alarmFrom, HomeAlarms } from "./HomeAlarms";
import { HomeStart } from "./loading/HomeStart";
import { HouseLoad, isGatewayRested } from "./loading/HouseLoad";
import { isOnTop, openHome } from "./loading/openHomes";
import { HomeMainView } from "./panels/HomeMainView";
import type { GatewayHome } from "./stores/GatewayHome";
import { HomeStores } from "./stores/HomeStores";
import { FeebiWelcomeView } from "./welcome/FeebiWelcomeView";
import { UnknownResident } from "./welcome/UnknownResident";

const TITLE = "温馨提示";

/**
 * The home of a house with a ZigBee gateway. It keeps the stores of that home for as long as it is open, follows what the
 * host and other screens tell, and hands the stores to every screen that it opens.
 */
export class FeebiSmartHomePage extends CommunityBasePage implements GatewayHome {
  private readonly stores = new HomeStores();
  readonly initVm = this.stores.initVm;
  readonly houseVm = this.stores.houseVm;
  readonly deviceVm = this.stores.deviceVm;
  readonly senceVm = this.stores.senceVm;
  readonly groupVm = this.stores.groupVm;
  readonly taskVm = this.stores.taskVm;
  private readonly load = new HouseLoad(
    this.stores,
    () => this.backHome(),
    () => this.showToast("加载失败，请重试"),
  );
  readonly start = new HomeStart(this.stores, this.load, alarmFrom(this.params.pushLaunch));
  private readonly alarms = new HomeAlarms(this);

  /** On an iPhone the host may cover the home with a page of its own. */
  viewDisappear = false;

  private readonly notice = createRef<CustomAlertView>();
  private readonly quitQuestion = createRef<CustomAlertView>();

  constructor(props: ScreenProps) {
    super(props);
    SessionBag.needRefreshCameraList = "0";
  }

  /** The host decides about its tab bar under the home itself. */
  override componentDidMount(): void {
    this.listen();
    this.start.getInitInfo();
  }

  private listen(): void {
    const { life, load, start, alarms, initVm, houseVm } = this;
    const listen: typeof life.listen = (event, step) =>
      life.listen(event, payload => isOnTop(start) && step(payload));
    life.whenClosed(() => start.end());
    life.whenClosed(openHome(start));
    life.whenClosed(this.props.navigation.addListener("focus", this.followReturn));
    // An answer may come when the resident is back already: then what it has changed is marked under their eyes.
    life.whenClosed(whenChanged(() => this.props.navigation.isFocused() && this.followChanges()));
    listen("refreshHouse", houses => start.refreshHouse(houses));
    listen("onLoginResult", this.onLoginResult);
    listen("deleteGatewayNotification", this.refresh);
    listen("updateChickenMessage", initVm.greet);
    listen("onRefreshPermission", value => start.followPermission(Number(value) === 1));
    listen("refreshDeviceListener", hasCome => hasCome && load.loadDevices());
    listen("refreshCameraState", this.refreshCameraState);
    listen("notifyJS", event => alarms.updateAlarmMessageEvent(event?.message));
    listen("pushAlarmMessage", event => alarms.jumpAlarmMessageEvent(event?.message));
    listen("baseNotificationJS", event => {
      const told = parsed(event?.message) as { refreshMembersState?: string | number } | null | undefined;
      // It doesn't say in which house.
      if (told?.refreshMembersState !== undefined && houseVm.houseBean.house) this.reload();
    });
    // Also under other screens: the resident may not belong to the house any more.
    life.listen("nativeEventNotify", ({ nativeEventNotifyType }) => {
      if (nativeEventNotifyType === "appBecomeActive") this.catchUp();
    });
    whenReachable(life, () => this.catchUp());
    // A home that lay over this one has left it loading anew.
    life.listen("functionClosed", () => isHouseLoading() || this.catchUp());
    life.every(MINUTE, this.stayFresh);
    if (isAndroid()) return;
    listen("refreshSenceList", this.reloadScenes);
    life.listen("currentViewWillAppear", () => {
      this.viewDisappear = false;
      this.catchUp();
    });
    life.listen("currentViewDisappear", () => {
      this.viewDisappear = true;
      houseVm.setHouseDialogState(false);
      VezavaManager.hideTabbar();
      endIndicator(NetworkManager);
    });
  }

  /** Every screen opened from the home knows its house and its resident. */
  override openScreen<Name extends RouteName>(route: Name, added: ParamsOf<Name> = {}): void {
    super.openScreen(route, { houseVm: this.houseVm, initVm: this.initVm, ...added });
  }

  /** Others change scenes and automations, too. */
  private readonly followReturn = (): void => {
    SessionBag.needRefreshCameraList = "0";
    this.alarms.followKept();
    this.followChanges([GatewayChange.scenes, GatewayChange.automations]);
  };

  /** The resident comes back to the app, to a house that others may have changed, or has been logged in meanwhile. */
  private catchUp(): void {
    if (!isOnTop(this.start) || !isGatewayRested()) return;
    this.alarms.followKept();
    this.start.reload();
  }

  /** Somebody else may switch something while the resident looks at it, and a gateway may come back. */
  private readonly stayFresh = (): void => {
    if (this.viewDisappear) return;
    // Also under other screens: what is pressed there needs the gateway.
    if (this.deviceVm.state === "failed") this.catchUp();
    else if (isOnTop(this.start) && this.props.navigation.isFocused()) {
      this.alarms.followKept();
      if (!this.houseVm.houseBean.isAddMaster) return;
      this.deviceVm.followCommand();
      this.followChanges([GatewayChange.scenes, GatewayChange.automations]);
    }
  };

  /** Screens over the home have changed something. */
  private followChanges(others: GatewayChange[] = []): void {
    if (!isOnTop(this.start)) return;
    const changes = new Set([...takeChanges(), ...others]);
    // A house that is on its way brings them along.
    if (!this.houseVm.houseBean.house || isHouseLoading()) return;
    if (changes.has(GatewayChange.devices)) this.load.loadDevices();
    if (changes.has(GatewayChange.rooms)) this.reloadRooms();
    if (changes.has(GatewayChange.scenes)) this.reloadScenes();
    if (changes.has(GatewayChange.automations) && this.initVm.currentP === 1) this.refreshtask();
  }

  private readonly onLoginResult = (result?: AppEvents["onLoginResult"]): void => {
    const isLoggedIn = typeof result === "object" ? Boolean(result?.userId) : Number(result) === 1;
    this.start.followLogin(isLoggedIn);
  };

  /** Closes all that lies over the home: questions, too, whose answer would hold for another house. */
  private backHome(): void {
    this.notice.current?.hide();
    this.quitQuestion.current?.hide();
    if (this.screensAbove > 0) this.props.navigation.pop(this.screensAbove);
  }

  /** The house has got a gateway, or has lost its own. */
  private readonly refresh = ({ isDeleteDataway }: AppEvents["deleteGatewayNotification"]): void => {
    if (isDeleteDataway) {
      VezavaManager.hideTabbar();
      this.load.leaveGateway();
    }
    this.houseVm.forgetCheck();
    if (this.houseVm.houseBean.house) this.reload();
  };

  /** A camera's page of the host has closed. */
  private readonly refreshCameraState = (event: AppEvents["refreshCameraState"]): void => {
    const state = Number(parsed(event?.message));
    if (state !== 1 && state !== 2) return;
    this.load.loadCameras();
    if (state === 1) CameraXMManager.hideTabbar();
  };

  readonly _onRefresh = (): void => this.start.refresh();
  /** Whoever taps sees that it is tried again. What comes late may find the home closed, and another one open. */
  readonly reload = (): void => {
    if (!isOnTop(this.start)) return;
    this.deviceVm.setState("loading");
    this.alarms.followKept();
    this.start.reload();
  };
  readonly onSelectResult = (house: HouseRecord): void => this.start.onSelectResult(house);
  readonly reloadRooms = (): void => void this.groupVm.getGroupList();
  readonly jumpDeviceMessageListPage = (): Promise<void> => this.alarms.jumpDeviceMessageListPage();

  readonly reloadScenes = (): void => this.askGateway(() => this.senceVm.getSceneList());
  readonly refreshtask = (): void => this.askGateway(() => this.taskVm.getTaskList());

  /** A gateway that hasn't listed its devices is out of reach: first the house loads anew. */
  private askGateway(load: () => Promise<void>): void {
    if (this.deviceVm.state === "failed") this.reload();
    else if (this.houseVm.isChecked) load();
  }

  readonly refuse = (text: string, title?: string): void =>
    this.notice.current?.show(refusalAlert(text, title));

  readonly applyToJoinFamily = async (): Promise<void> => {
    const { house, isAddMaster } = this.houseVm.houseBean;
    if (!house) return;
    if (!isAddMaster && !isManager(house)) this.refuse(refusals.noGateway, TITLE);
    else if (await this.isGranted(this.houseVm.applyFamily()))
      this.refuse("已申请加入该智能家庭，待管理员同意后使用", TITLE);
  };

  /** Answers whether the server agrees. Where it says nothing of its own, nothing is told. */
  private async isGranted(request: Promise<Answer<unknown>>): Promise<boolean> {
    const isHere = sameHouse();
    const answer = await request;
    if (!isHere()) return false;
    if (!answer.ok) this.tell(answer, { lost: null });
    // Only the server knows who the resident is there now.
    if (isUnanswered(answer)) this.reload();
    return answer.ok;
  }

  readonly quitToFamily = (): void =>
    this.quitQuestion.current?.show({
      title: TITLE,
      messText: "是否退出该智慧家庭",
      buttons: [
        { txt: "取消", txtStyle: { color: "#333333" } },
        {
          txt: "确定",
          txtStyle: { color: "#20bf7a" },
          onPress: () => this.isGranted(this.houseVm.quitFamily()),
        },
      ],
    });

  override renderView(): ReactNode {
    return (
      <View style={{ flex: 1 }}>
        {this.currentView()}
        <CustomAlertView ref={this.notice} />
        <CustomAlertView ref={this.quitQuestion} />
      </View>
    );
  }

  private currentView(): ReactNode {
    const { initCompelete, hasFailed, iBean } = this.initVm;
    if (initCompelete && iBean.isAdmitted && iBean.houseList?.length) return <HomeMainView home={this} />;
    if (!initCompelete || hasFailed)
      return (
        <UnknownResident hasFailed={initCompelete} onBack={this._handleBackPress} onRetry={this.reload} />
      );
    return (
      <FeebiWelcomeView
        initVm={this.initVm}
        onStartClick={() => this.start.initHouseData(iBean.chooseFeebiHouseId)}
        backPress={this._handleBackPress}
      />
    );
  }
}

/*
 * Runs the home screen of the alarm system: it ties the shown room's data, the hours being edited
 * and the unread alarms to the host, the indicator and the other screens. Mounting sets up the
 * listeners before the first requests go out. A swipe moves the shared RoomAlarm to the new room
 * and then asks for that room, so whatever reads it later sees the new one. Where a tap first has
 * to wait for a question or a permission, the gateway or room is therefore compared again before
 * anything is done.
 */
import { reaction } from "mobx";
import type { ReactNode } from "react";
import { RefreshControl, ScrollView, View } from "react-native";
import { askWifiName } from "../../common/askWifiName";
import type { Params } from "../../common/Navigation";
import { mayUse, scanner } from "../../common/permissions";
import { fromHost } from "../../common/Requests";
import { NetworkErrorView } from "../../common/views/NetworkErrorView";
import { RetryLine } from "../../common/views/RetryLine";
import { whenSeenAgain } from "../../common/whenSeenAgain";
import { SmartHomeProvider } from "../../host/GatewayKitConstants";
import type { HouseRecord } from "../../host/HouseRecord";
import { NetworkManager } from "../../host/NetworkManager";
import { SmartHomeManager } from "../../host/SmartHomeManager";
import { isAndroid } from "../../phone/device";
import { addGateway } from "../addGateway";
import { alertResident } from "../alerts";
import { NoGatewayView } from "../gateways/NoGatewayView";
import { SecurityBasePage } from "../SecurityBasePage";
import type { SecurityGateway } from "../SecurityGateway";
import { isSiren, type SecurityTerminal } from "../SecurityGateway";
import { switchSiren } from "../switchSiren";
import { whenAlarmed } from "../whenAlarmed";
import { AlarmBanner } from "./AlarmBanner";
import { AlarmNews } from "./AlarmNews";
import { DeviceListStyle as styles } from "./DeviceListStyle";
import { MessagesButton } from "./MessagesButton";
import { AlarmHours } from "./room/AlarmHours";
import { HourPicker } from "./room/HourPicker";
import { RoomAlarm } from "./room/RoomAlarm";
import { RoomCarousel } from "./room/RoomCarousel";
import { keepToOwnRooms, roomName, roomsIn } from "./rooms";
import { TerminalPanel } from "./TerminalPanel";

/** A slow gateway may carry a command out after it has counted as failed. */
const SECOND_LOOK = 10_000;

interface AlarmParams extends Params {
  /** JSON text of the resident's `HouseRecord`s. */
  roomList?: string;
  /** The SDK's name for the room to begin with. */
  uid?: string;
  xid?: string;
  /** What the opener has learned: its place in the list of rooms, and the gateways, which are asked for anew. */
  rowID?: string;
  gatewayList?: SecurityGateway[];
  route?: string;
}

interface State {
  isRefreshing: boolean;
  /** The phone is on no Wi-Fi, as far as is known. */
  isShow: boolean;
  /**
   * Android is never asked and keeps false.
   */
  isIOS11: boolean;
}

/** The home of the alarm system: a page for each room, and under it the terminals of the room that is shown. */
export class AlarmTerminalList extends SecurityBasePage<AlarmParams, State> {
  override state: State = { isRefreshing: false, isShow: true, isIOS11: false };

  /**
   * The fields are set up from top to bottom, and AlarmHours needs the RoomAlarm made here. Both
   * params are read once, when the screen is made.
   */
  private readonly alarm = new RoomAlarm(roomsIn(this.params.roomList), this.params.uid);
  private readonly hours = new AlarmHours(this.alarm);
  private readonly news = new AlarmNews(this.params.xid);

  protected override stackHeader() {
    const { room, gateway } = this.alarm;
    // With a gateway the title has the room's own name, so 1201 becomes 1201室; without one it has
    // what roomName makes of the room. With no name at all it falls back to 家庭安防.
    const name = room && (gateway ? room.room_name : roomName(room));
    return {
      ...super.stackHeader(),
      title: name ? `${name}室` : "家庭安防",
      right: <MessagesButton news={this.news} onPress={this._handleApplyPress} />,
    };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    keepToOwnRooms(this);
    const { alarm, news, life } = this;
    life.listen("addIThinkTerminalNotification", this.loadDevicelist);
    // The banner goes at once, but the count is asked for only when `noted` is fulfilled.
    // Promise.resolve lets the event carry a plain value as well as a promise.
    life.listen("backFromAlarmMessage", noted => {
      news.hideBanner();
      Promise.resolve(noted).then(news.refreshMsgCount);
    });
    // The method is passed without its object, as refreshMsgCount is above, so both must stay
    // bound to the store.
    whenAlarmed(life, news.listenAlarm);
    whenSeenAgain(life, this.props.navigation, this.catchUp);
    // Nobody tells when a partner arms or disarms, nor when the function has gone that lay over this one.
    life.every(1000, () => this.isOnTop && alarm.stayFresh());
    // A reaction runs on changes, not for the value it starts with, so it has to be set up before
    // requestInitSDK can bring the first gateway. The disposer that it returns ends it with the
    // screen.
    life.whenClosed(
      reaction(
        () => alarm.isOfflineHintDue,
        due => due && this.showOfflineHint(),
      ),
    );
    news.refreshMsgCount();
    if (!isAndroid()) this.askForIOS11();
    this.getWIFIInfo();
    this.requestInitSDK();
  }

  private showOfflineHint(): void {
    this.alarm.hintGiven();
    alertResident("网关处于离线状态，请检查无线网络是否正常或者网关未连接电源。", { title: "" });
  }

  private async askForIOS11(): Promise<void> {
    const answer = fromHost(told => SmartHomeManager.checkisIOS11({}, told), { as: "text" });
    const { result } = await this.life.until(answer);
    this.setState({ isIOS11: result === "Yes" });
  }

  private async getWIFIInfo(): Promise<void> {
    const name = await this.life.until(askWifiName());
    // An undefined name leaves isShow as it was; an empty one counts as no Wi-Fi.
    if (name !== undefined) this.setState({ isShow: !name });
  }

  /** The indicator lets swipes through: a slow room doesn't keep the resident from the next one. */
  private async waitForRoom(answered: Promise<boolean>): Promise<boolean> {
    const ok = await this.waitFor(answered, false);
    if (!ok) this.showToast("网络异常，请重试~");
    // An empty list means a room without a gateway, where no banner belongs. While the gateways
    // are still undefined nothing is known, and the banner stays.
    if (this.alarm.gateways?.length === 0) this.news.hideBanner();
    return ok;
  }

  private readonly requestInitSDK = async (): Promise<void> => {
    if (await this.waitForRoom(this.alarm.requestInitSDK())) this.getWIFIInfo();
  };

  private readonly callEnd = (place: number): void => {
    // This has to be compared before moveTo, after which both places would be the same. A swipe
    // that falls back to its own page keeps the hours being edited, though the room is asked for
    // again.
    if (place !== this.alarm.houseIndex) this.hours.cancel();
    this.alarm.moveTo(place);
    this.requestInitSDK();
  };

  /**
   * Gives no result: waitForRoom has told a failure by then, so refresh and the screens that call
   * this back need not look.
   */
  private readonly loadGatewayList = async (): Promise<void> => {
    await this.waitForRoom(this.alarm.loadGatewayList());
  };

  /** Under another screen there is no hurry: it happens on the way back. */
  private readonly catchUp = (): void => {
    // The timer that follows a failed arming also leads here, perhaps when another screen has been
    // opened meanwhile.
    if (!this.isOnTop) return;
    // A phone that sleeps hears of no alarm.
    this.news.refreshMsgCount();
    this.alarm.catchUp();
  };

  /**
   * Only a pull sets isRefreshing, so that loads begun by a swipe or a retry don't bring out the
   * pull's spinner.
   */
  private readonly refresh = async (): Promise<void> => {
    this.setState({ isRefreshing: true });
    await this.loadGatewayList();
    this.setState({ isRefreshing: false });
  };

  private readonly switchSafety = async (): Promise<void> => {
    // Read once, before the question, so that the direction stays the one the resident saw even if
    // a partner switches meanwhile. 0 arms; 1 disarms, and so does an unknown state once the
    // resident has agreed.
    const { switchOn, gateway } = this.alarm;
    if (switchOn === undefined && !(await this.asks({ text: "布防状态未知，确定要撤防吗？" }))) return;
    const arms = switchOn === 0;
    const tellFailure = () => this.showToast(`${arms ? "布防" : "撤防"}失败，请重试~`);
    // Somebody else may have deleted the gateway since the question, which was about no other.
    if (gateway?.sid !== this.alarm.gateway?.sid) return tellFailure();
    const done = await this.waitForChange(this.alarm.switchSafety(arms), tellFailure);
    // The room is read again 10 seconds later, to show what the gateway has really done.
    if (!done) this.life.after(SECOND_LOOK, this.catchUp);
  };

  /**
   * waitForChange tells a failure itself, which leaves only the success to be told here.
   */
  private readonly _setAlarmTimeRequest = async (): Promise<void> => {
    if (await this.waitForChange(this.hours.save(), () => alertResident("设置失败")))
      alertResident("设置成功");
  };

  private readonly _gatewayListClick = (): void => {
    const { room: roomDic, uid, gateways: gatewayList } = this.alarm;
    const gatewayIsChange = this.loadGatewayList;
    this.openScreen("SecurityGatewayList", { roomDic, uid, gatewayList, gatewayIsChange });
  };

  /** Nothing happens where the resident has swiped on from the room in which they pressed. */
  private addGatewayClick(room: HouseRecord | undefined): void {
    const { alarm } = this;
    // Compares the house for which the button was drawn with the one shown now. Only when they are
    // the same do `alarm.uid` and `room` speak of one room.
    if (room === alarm.room) addGateway(this, alarm.uid, room, this.loadGatewayList);
  }

  /**
   * The header's button and the banner both end up here. The ringing is stopped on Android only.
   */
  private readonly _handleApplyPress = (): void => {
    if (isAndroid()) SmartHomeManager.stopAlarmRing();
    this.openScreen("AlarmMessageList");
  };

  private readonly jumpMessageList = async (): Promise<void> => {
    // A failure to clear the notifications is swallowed, as it must not keep the resident from the
    // messages.
    if (!isAndroid()) await this.life.until(NetworkManager.clearAlarmNotification({}).catch(() => {}));
    this._handleApplyPress();
  };

  /**
   * Loads the terminals without the list of gateways. It serves the host's notification and the
   * terminal's detail screen alike.
   */
  private readonly loadDevicelist = () => this.waitFor(this.alarm.loadDevicelist());

  private readonly onButtonPressOpen = (siren: SecurityTerminal) => this.controlSiren(siren, true);
  private readonly onButtonPressClose = (siren: SecurityTerminal) => this.controlSiren(siren, false);

  private async controlSiren(siren: SecurityTerminal, on: boolean): Promise<void> {
    const { gateway } = this.alarm;
    const text = `${on ? "开启" : "撤销"}失败，请重试~`;
    if (!gateway) return;
    const answered = switchSiren(gateway.sid, siren, on);
    // Attached apart from submit, so that the room's state hears of the answer whatever submit
    // makes of it.
    answered.then(answer => this.alarm.followOffline(answer));
    await this.submit(answered, { text });
  }

  private readonly addDevice = async (): Promise<void> => {
    const { room } = this.alarm;
    const may = await this.life.until(mayUse(scanner(NetworkManager)));
    // _gotoAddTerminalPage reads the gateway afresh, so without this check a swipe during the
    // permission question would lead to adding the terminal to another room's gateway.
    if (may && room === this.alarm.room) this._gotoAddTerminalPage();
  };

  private _gotoAddTerminalPage(): void {
    // A terminal with the code 104, as a number or as text, makes hasAcoustoOptic true. Without a
    // gateway the id is undefined.
    const { gateway, terminals } = this.alarm;
    this.openScreen("DevicesAddScan", {
      id: gateway?.sid,
      forProvider: SmartHomeProvider.ITHINK,
      hasAcoustoOptic: terminals.some(isSiren),
    });
  }

  private readonly pushToTerminalDetail = (item: SecurityTerminal): void => {
    const gateWayId = this.alarm.gateway?.sid;
    const terminalOperation = this.loadDevicelist;
    this.openScreen("SecurityAlarmTerminalDetail", { gateWayId, item, terminalOperation });
  };

  override renderView(): ReactNode {
    // The HourPicker stands beside the ScrollView and not in it, so it doesn't scroll away with
    // the rooms.
    const { alarm, hours } = this;
    const { isRefreshing, isIOS11 } = this.state;
    return (
      <>
        <ScrollView
          style={styles.scroll}
          contentContainerStyle={styles.content}
          refreshControl={
            <RefreshControl refreshing={isRefreshing} onRefresh={this.refresh} title="Loading..." />
          }
        >
          <RoomCarousel
            alarm={alarm}
            hours={hours}
            isIOS11={isIOS11}
            callEnd={this.callEnd}
            switchSafety={this.switchSafety}
            openGateways={this._gatewayListClick}
          />
          {this.renderRoom()}
        </ScrollView>
        <HourPicker hours={hours} save={this._setAlarmTimeRequest} />
      </>
    );
  }

  /** What stands under the carousel: nothing until the room has answered. */
  private renderRoom(): ReactNode {
    const { alarm, news } = this;
    const { isShow, isIOS11 } = this.state;
    const { room } = alarm;
    const { gateways, gateway, hasFailed } = alarm;
    // Without gateways a failure takes the whole space, and a load still under way shows nothing.
    // Once there are gateways, a failed refresh only adds a retry line above what was known.
    if (!gateways) return hasFailed ? <NetworkErrorView _clickToRefresh={this.loadGatewayList} /> : null;
    return (
      <>
        {hasFailed && <RetryLine text="刷新失败" onRetry={this.loadGatewayList} />}
        {gateway ? (
          <View style={[styles.panel, isIOS11 && alarm.terminals.length > 0 && styles.panelIOS11]}>
            <AlarmBanner news={news} onPress={this.jumpMessageList} />
            <TerminalPanel
              alarm={alarm}
              addDevice={this.addDevice}
              pushToTerminalDetail={this.pushToTerminalDetail}
              onButtonPressOpen={this.onButtonPressOpen}
              onButtonPressClose={this.onButtonPressClose}
            />
          </View>
        ) : (
          <NoGatewayView isShow={isShow} addGatewayClick={() => this.addGatewayClick(room)} />
        )}
      </>
    );
  }
}

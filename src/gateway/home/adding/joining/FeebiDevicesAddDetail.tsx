/*
 * Leads through adding one thing in steps held by the view model: explaining, then searching or
 * scanning, then the result. The step chooses both the view and the header. Starting from the
 * explanation opens the door bell page, scans for a gateway, or checks that the house has one and
 * searches for a device. A scanned code is first used to reach the gateway, whose answer supplies
 * the number needed to bind it. This class itself moves only to scanning, searching and back to
 * explaining, apart from the step it opens with.
 */
import { createRef, type ReactNode } from "react";
import { QrScanView } from "../../../../common/codes/QrScanView";
import { colours } from "../../../../common/colours";
import { CustomAlertView } from "../../../../common/dialogs/CustomAlertView";
import { LatestQuestion } from "../../../../common/LatestQuestion";
import type { Params, ScreenProps } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { isUnanswered } from "../../../../common/Requests";
import { refusalText } from "../../../../common/refusals";
import { FeebiDevicesAddStartView } from "../../../../common/views/FeebiDevicesAddStartView";
import { events } from "../../../../host/events";
import { PairingGuideView } from "../../../../smartHome/adding/PairingGuideView";
import { registrationOf } from "../../../base/devices/registration";
import { DeviceCategory } from "../../../base/FeebiConstants";
import { FeebiRequestCode } from "../../../base/FeebiRequestCode";
import { askWhoIsThere } from "../../../base/house/heardGateways";
import type { FeebiDevice } from "../../../base/records";
import { houseIds } from "../../../base/requests/feibitRequest";
import { sdkRequest } from "../../../base/requests/sdkRequest";
import { AddStep, FeebiDevicesAddVm } from "../FeebiDevicesAddVm";
import { hasGateway } from "../hasGateway";
import { mayScanGateway } from "../mayScanGateway";
import { pairingGuideOf } from "../pairingGuides";
import { FeebiDevicesAddFinishView } from "./FeebiDevicesAddFinishView";
import { type FeebiGatewayQrCode, isGatewayCode, readGatewayCode } from "./gatewayQrCode";
import { HomeButton } from "./HomeButton";

interface AddingParams extends Params {
  /** A `DeviceCategory`, as a text or a number. */
  pageType?: number | string | null;
  pageTitle?: string | null;
  /** The step to begin with. */
  pageState?: number | string | null;
}

const NOTHING_FOUND = "没有找到新设备，请重试";

/** Adds one thing: a gateway by its code, a device through the gateway, or a door bell on a page of its own. */
export class FeebiDevicesAddDetail extends CommunityBasePage<AddingParams, { continueScan?: boolean }> {
  /**
   * Undefined until the first code has been read; then false rests the scanner and true lets it go
   * on.
   */
  override state = { continueScan: undefined as boolean | undefined };
  private readonly vm = new FeebiDevicesAddVm();
  /**
   * Tells the newest search from earlier ones, whose failures may still arrive after a new start.
   */
  private readonly searches = new LatestQuestion();
  private readonly notice = createRef<CustomAlertView>();

  constructor(props: ScreenProps<AddingParams>) {
    super(props);
    // `Number(null)` is 0 and a missing parameter gives `NaN`; both are falsy and so begin with
    // the explanation. A text such as "3" becomes the number 3.
    this.vm.setDevicesAddPageStatus(Number(this.params.pageState) || AddStep.EXPLAIN);
  }

  private get step(): number {
    return this.vm.addPageStatus;
  }

  protected override stackHeader() {
    const isDone = this.step === AddStep.RESULT;
    // A gateway may have been bound on the way to a device, which isn't added yet.
    const isGateway = isDone && this.vm.devicesAdd.length === 0;
    // Opened for a socket as "添加智能插座", the page keeps that title, but a result without devices
    // shows "添加智能主机", since it was the gateway that was added. The header is hidden while
    // searching and scanning.
    return {
      title: (!isGateway && this.params.pageTitle) || "添加智能主机",
      headerShown: isDone || this.step === AddStep.EXPLAIN,
      ...(isDone && { headerLeft: () => <HomeButton onPress={this._handleBackPress} /> }),
    };
  }

  protected override bar() {
    return this.step === AddStep.RESULT ? { rightButton1: { title: "完成" } } : {};
  }

  override _rightBtnPress1(): void {
    this.stepBack();
  }

  /**
   * From the result, back leads to the first screen of the stack, past the lists where the choice
   * was made. In the other steps it goes through `stepBack`, as the "完成" button does even on the
   * result.
   */
  override _handleBackPress(): void {
    if (this.step === AddStep.RESULT) this.props.navigation.popToTop();
    else this.stepBack();
  }

  private readonly _startAddDeviceClick = async (): Promise<void> => {
    const category = Number(this.params.pageType);
    if (category === DeviceCategory.DOOR_BELL) this.openScreen("FeebiDoorBellDeviceList");
    else if (category === DeviceCategory.GATEWAY) await this.scan();
    else await this.addDevice();
  };

  /**
   * The check has three outcomes, hence the comparison with `false`: undefined means that nobody
   * could tell, and then neither a search nor the offer to add a gateway would be right. Agreeing
   * to the offer binds only the gateway; the device still has to be added afterwards.
   */
  private async addDevice(): Promise<void> {
    const isBound = await hasGateway(this);
    if (isBound) this.search();
    else if (isBound === false) {
      const text = "您还没有添加主机，无法添加设备，请先添加主机。";
      if (await this.asks({ text, yes: "添加主机" })) await this.scan();
    }
  }

  private async scan(): Promise<void> {
    if (await mayScanGateway(this)) this.vm.setDevicesAddPageStatus(AddStep.SCAN);
  }

  /** What joins belongs to the house of this moment, also when the resident has given up or left by then. */
  private async search(): Promise<void> {
    // Read before the wait, because the resident may have switched houses by the time a device
    // answers.
    const house = houseIds();
    const isLatest = this.searches.ask();
    this.vm.setDevicesAddPageStatus(AddStep.SEARCH);
    const answer = await this.vm.searchDevices();
    if (answer.ok) {
      this.waitFor(sdkRequest(FeebiRequestCode.GET_GATEWAY_INFO), false);
      // A found device is registered without asking whether this search is still the latest or
      // still on screen. Only failures are dropped then: after cancelling and starting again, the
      // first search's failure finds the step at `SEARCH` once more, and just `isLatest` keeps it
      // from ending the second.
      this.vm.deviceSendToServer({ ...house, ...registrationOf(answer.data[0], { zoned: true }) });
    } else if (isLatest() && this.step === AddStep.SEARCH) {
      this.stopSearch();
      this.tell(answer, { otherwise: NOTHING_FOUND });
    }
  }

  /**
   * Changes the step only; the running search isn't called off, which is why its answer may still
   * come.
   */
  private readonly stopSearch = (): void => this.vm.setDevicesAddPageStatus(AddStep.EXPLAIN);

  /**
   * Once the step has changed, a failure that arrives later is ignored, so the resident isn't told
   * twice.
   */
  private readonly endSearch = (): void => {
    this.stopSearch();
    this.showToast(NOTHING_FOUND);
  };

  private readonly scanResult = (text: string): void => {
    // Rests the scanner first, so that the same code isn't handled again while this one is being
    // dealt with. A foreign code lets it go on after two seconds.
    this.setState({ continueScan: false });
    if (!isGatewayCode(text)) {
      this.showToast("抱歉，暂不支持此二维码");
      this.life.after(2000, this.scanOn);
      return;
    }
    // From "…GTab12passcd34" this takes "ab12" as the account and "cd34" as the password.
    const code = readGatewayCode(text);
    if (code) this.bind(code);
  };

  private readonly scanOn = (): void => this.setState({ continueScan: true });

  private async bind(code: FeebiGatewayQrCode): Promise<void> {
    // Joined before the first wait, so that reaching and binding use the same house even if
    // another is chosen meanwhile.
    const login = { ...code, ...houseIds() };
    const reached = await this.waitFor(this.vm.connectGateway(login), false);
    if (!reached.ok) {
      this.refuse("绑定失败", "1.请确保网关已接通电源\n2.请确保网关已连接网络");
      return;
    }
    // Known only once the gateway has been reached, so connecting must come first. "01AB" becomes
    // "01ab", and a missing number an empty text.
    const gatewayNo = String(reached.data?.gatewaySnid ?? "").toLowerCase();
    const binding = this.vm.bindGateway({ ...login, gatewayNo }).then(answer => {
      // The home wants to know it also when this screen has closed, and asks for itself where no answer came.
      if (answer.ok || isUnanswered(answer)) {
        events.emit("deleteGatewayNotification", { isDeleteDataway: false });
        // It may show another house by now.
        askWhoIsThere(false);
      }
      // Passed on because `bound` below is this answer; without it there would be no `ok` to look
      // at.
      return answer;
    });
    const bound = await this.waitFor(binding, false);
    if (!bound.ok) this.refuse("温馨提示", refusalText(bound, { otherwise: "网关已被其他人绑定" }));
  }

  /** The scanner rests until the resident has read this. */
  private refuse(title: string, messText?: string): void {
    const known = { txt: "知道了", txtStyle: { color: colours.green }, onPress: this.scanOn };
    this.notice.current?.show({ title, messText, buttons: [known] });
  }

  private readonly openDevice = (device: FeebiDevice): void =>
    this.openScreen("FeebiModifyDeviceInfo", {
      device,
      deviceList: this.vm.devicesAdd,
      // The row follows its device by itself. Only with this the home, which has a record of its own, hears of it.
      onModifyDevice: () => {},
    });

  override renderView(): ReactNode {
    return (
      <>
        {this.currentView()}
        <CustomAlertView ref={this.notice} />
      </>
    );
  }

  /**
   * The explanation is the default, so a `pageState` that matches none of the steps still shows
   * something to start from.
   */
  private currentView(): ReactNode {
    switch (this.step) {
      case AddStep.SEARCH:
        return (
          <FeebiDevicesAddStartView
            isCameraIPC
            cancelBtnClick={this.stopSearch}
            timeoutBtnClick={this.endSearch}
          />
        );
      case AddStep.SCAN:
        return (
          <QrScanView
            continueScan={this.state.continueScan}
            scanResult={this.scanResult}
            handleBackPress={this._handleBackPress}
          />
        );
      case AddStep.RESULT:
        return <FeebiDevicesAddFinishView vm={this.vm} rightViewClick={this.openDevice} />;
      default:
        return (
          <PairingGuideView
            guide={pairingGuideOf(this.params.pageType)}
            onStart={this._startAddDeviceClick}
          />
        );
    }
  }
}

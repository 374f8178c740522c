/*
 * Runs the screen on which a device is added, as a small state machine: a status number in the
 * store decides which view is drawn, and `show` changes it together with the title bar's buttons.
 * From the explanation the path splits: a gateway is bound by its scanned code, one doorbell title
 * leads to a list page, and other devices are looked for through a gateway that is told to search
 * and then polled. A bound gateway and a found device both end in `deviceAdded`, which announces
 * the change and opens the device's own page.
 */
import type { ReactNode } from "react";
import { QrScanView } from "../../../../common/codes/QrScanView";
import { colours } from "../../../../common/colours";
import { CustomAlertView } from "../../../../common/dialogs/CustomAlertView";
import type { Params, ScreenProps } from "../../../../common/Navigation";
import { AIoTBasePage } from "../../../../common/pages/AIoTBasePage";
import { mayUse, scanner } from "../../../../common/permissions";
import { post, type Refused } from "../../../../common/Requests";
import { BottomSheetList } from "../../../../common/sheets/BottomSheetList";
import { RowSource } from "../../../../common/sheets/RowSource";
import { Touch } from "../../../../common/Touch";
import { AIoTManager } from "../../../../host/AIoTManager";
import { events, HomeChange } from "../../../../host/events";
import { ServiceUrlTable } from "../../../../shell/network/ServiceUrlTable";
import { devicePlace } from "../../../../smartHome/devicePlace";
import type { AIoTDeviceRecord } from "../../../../smartHome/records";
import { bindDevice } from "../../../base/devices/bindDevice";
import { AIoTDeviceType } from "../../../base/deviceTypes/AIoTDeviceType";
import { LocationModel } from "../../../base/start/LocationModel";
import backIcon from "../../../images/backIcon.png";
import type { DeviceCatalogueEntry } from "../deviceCatalogue";
import { pairingGuideOf } from "../PairingGuide";
import { gatewaySign } from "../scanning/gatewaySign";
import { AIoTDevicesAddExplainView } from "./AIoTDevicesAddExplainView";
import { AIoTDevicesAddFinishView } from "./AIoTDevicesAddFinishView";
import { AIoTDevicesAddStartView } from "./AIoTDevicesAddStartView";
import { AIoTGatewayScanFinishView } from "./AIoTGatewayScanFinishView";
import type { GatewayRecord } from "./GatewayRecord";
import { GatewaySelectRow } from "./GatewaySelectRow";
import { PairingStore, POLL_INTERVAL } from "./PairingStore";

interface FlowParams extends Params {
  /** The state to begin in, as a text or a number. */
  pageState?: string | number | null;
  /** The device's type; 0 when only a gateway's code is to be scanned. */
  pageType?: string | number;
  /**
   * Needed for the explanation, which draws nothing without it. An opener that has no device
   * therefore begins in another state, such as 3 for the scanner.
   */
  pageDevice?: DeviceCatalogueEntry;
  /**
   * More than a heading: `_startAddDeviceClick` compares it with `WIRED_BELL` to choose the path.
   */
  pageTitle?: string;
}

const EXPLAIN = 1;
const SEARCHING = 2;
const SCANNING = 3;
const FINISHED = 4;
/** No step leads there, but whoever opens the screen may. */
const GATEWAY_ADDED = 6;
/**
 * From the first poll to the eighth, at 10 seconds each, 70 seconds pass, which is as long as the
 * countdown of the searching view.
 */
const LAST_POLL = 8;

/**
 * Matched against the title because the type code would not do: the catalogue gives C012 to a
 * Wi-Fi doorbell and to a wired one.
 */
const WIRED_BELL = "可视门铃";

/** Adds a device: a gateway by its QR code, anything else by a search through one of the gateways. */
export class AIoTDevicesAddDetailPage extends AIoTBasePage<FlowParams, { continueScan?: boolean }> {
  override state = { continueScan: undefined as boolean | undefined };
  readonly vm = new PairingStore(this.showToast);
  readonly loactionModel = new LocationModel();
  private alert: CustomAlertView | null = null;
  private chooser: BottomSheetList<GatewayRecord> | null = null;
  /**
   * Does nothing until a search has started, so it can be called without a check.
   */
  private stopPolling = () => {};

  override titleLabel = { title: this.params.pageTitle };
  override bottomLine = { hidden: true };

  constructor(props: ScreenProps<FlowParams>) {
    super(props);
    // A text such as "3" becomes the number 3; a missing, null, zero or unreadable state becomes
    // `EXPLAIN`. The store exists by now, since field initialisers run right after `super`.
    this.show(Number(this.params.pageState) || EXPLAIN);
  }

  override componentDidMount(): void {
    super.componentDidMount();
    // Asked ahead of the tap on start. The store keeps the promise, so a tap that comes while the
    // list is under way waits for this same request instead of sending another.
    if (this.params.pageType !== 0) this.vm.loadGateways();
  }

  /**
   * State and buttons change together here, so that the home and done buttons appear in the
   * finished state only. Setting the status directly would leave the buttons of the state before.
   */
  private show(status: number): void {
    const finished = status === FINISHED;
    this.leftButton = finished ? { image: backIcon, title: "首页" } : {};
    this.rightButton1 = finished ? { title: "完成" } : {};
    this.vm.setDevicesAddPageStatus(status);
  }

  readonly _startAddDeviceClick = async (): Promise<void> => {
    const { pageDevice, pageTitle } = this.params;
    if (pageDevice?.deviceType === AIoTDeviceType.ID_GATEWAY) await this.scanGateway();
    else if (pageTitle === WIRED_BELL) this.openScreen("AIoTBellListPage");
    else await this.chooseGateway();
  };

  private async scanGateway(): Promise<void> {
    // Started before the permission is asked for and not awaited, which gives the position time to
    // arrive while the resident is still scanning.
    this.findPosition();
    if (await this.life.until(mayUse(scanner(AIoTManager)))) this.show(SCANNING);
  }

  /** Until the list has arrived nobody can say that the resident has no gateway. */
  private async chooseGateway(): Promise<void> {
    const { vm } = this;
    // A list that is already there needs no wait. After a failure this ends quietly, because the
    // store has told the reason, and the next tap asks again.
    if (!vm.gatewayData && !(await this.waitFor(vm.loadGateways(), false))) return;
    const { gatewayData: gateways = [] } = vm;
    if (gateways.length === 0) {
      const text = "您还没有添加主机，无法添加设备，请先添加主机。";
      if (await this.asks({ text, yes: "添加主机" })) await this.scanGateway();
      return;
    }
    this.findPosition();
    // The store marks the first gateway as selected when the list arrives. A single gateway is
    // thus also found by a later retry, and confirming the sheet without a choice searches through
    // the first.
    if (gateways.length === 1) await this._searchDevice(gateways[0]);
    else this.chooser?.showDialog(new RowSource(gateways));
  }

  /** Nothing waits for it: it is told with the device if it is there by then. */
  private findPosition(): void {
    if (!this.loactionModel.locationInfo.longitude) this.loactionModel.syncGatewayPosition();
  }

  /**
   * Serves the sheet's confirmation and the retry of the finished view alike. The retry works even
   * if the sheet was never opened, as one gateway is selected from the start.
   */
  private readonly searchThroughChosen = async (): Promise<void> => {
    const gateway = this.vm.gatewayData?.find(({ selected }) => selected);
    if (gateway) await this._searchDevice(gateway);
  };

  private async _searchDevice(gateway: GatewayRecord): Promise<void> {
    // A refused search has already been explained by the store. The screen stays in its state, and
    // no polling begins.
    if (!(await this.waitFor(this.vm.searchDevices(gateway)))) return;
    this.show(SEARCHING);
    this._startTimer();
  }

  private _startTimer(): void {
    // Counts this search alone, so each new search numbers its requests from 1 again.
    let polls = 0;
    let opened = false;
    // Ends the timer of an earlier search, so that a retry doesn't leave two of them running.
    this.stopPolling();
    this.stopPolling = this.life.every(1000 * POLL_INTERVAL, async () => {
      // The first eight ticks send requests 1 to 8; the ninth finds `polls` at 8 and only stops
      // the timer.
      if (polls === LAST_POLL) {
        this.stopPolling();
        return;
      }
      // Raised before the wait: a tick that comes while a reply is outstanding then sends the next
      // number and not the same one again.
      polls += 1;
      const device = await this.vm.findDevice(polls);
      // Replies may overtake one another, and each may tell of the device: only the first opens its screen.
      if (!device || opened) return;
      opened = true;
      this.stopPolling();
      this._updateDevicePosition(device);
      this.deviceAdded(device);
    });
  }

  private readonly _cancelAddDeviceClick = (): void => {
    this.stopPolling();
    this.show(EXPLAIN);
  };

  /**
   * Reached when the countdown runs out and when the resident finishes after something was found.
   * The finished view tells the two apart by the length of `devicesAdd`.
   */
  private readonly _timeoutCancelAddDevice = (): void => {
    this.stopPolling();
    this.show(FINISHED);
  };

  /** Nothing waits for the answer. */
  private _updateDevicePosition({ deviceId }: AIoTDeviceRecord): void {
    const place = devicePlace(this.loactionModel.locationInfo);
    if (deviceId) post(ServiceUrlTable.DEVICE_URL.updateDevicePosition, { ...place, deviceId });
  }

  /** The home shows the new device also when this screen has closed meanwhile. */
  private readonly deviceAdded = async (device: AIoTDeviceRecord): Promise<void> => {
    events.emit("updateMain", HomeChange.devices);
    await this.inFront();
    this.openDevice(device);
  };

  private readonly openDevice = (device: AIoTDeviceRecord): void => {
    this.openScreen("AIoTDevicesDetailPage", { isAdd: true, device });
  };

  private readonly scanResult = (text: string): void => {
    // Lowered first, so that `scanOn` later gives the scanner a fresh change from false to true.
    // After an unusable code that happens in two seconds; after a refused binding, once the alert
    // is gone.
    this.setState({ continueScan: false });
    const deviceSign = gatewaySign(text);
    if (deviceSign) {
      this._bindGateWay(deviceSign);
    } else {
      this.showToast("抱歉，暂不支持此二维码");
      this.life.after(2000, this.scanOn);
    }
  };

  private readonly scanOn = (): void => this.setState({ continueScan: true });

  private async _bindGateWay(deviceSign: string): Promise<void> {
    const request = bindDevice(deviceSign, devicePlace(this.loactionModel.locationInfo));
    // Attached to the request itself and not placed after `waitFor`, so that a reply is handled
    // also when the screen has closed: a success is still announced, and a refusal becomes a toast
    // because the alert has gone with the screen.
    request.then(reply => {
      if (reply.ok) this.deviceAdded(reply.data);
      // A try whose answer was lost may have bound it, which the next one is refused for.
      else events.emit("updateMain", HomeChange.devices);
      if (!reply.ok && this.life.closed) this.showToast(refusal(reply).messText);
    });
    const answer = await this.waitFor(request);
    if (answer.ok) return;
    // The scanner waits until the refusal has been read.
    const read = { txt: "确定", txtStyle: { color: colours.green }, onPress: this.scanOn };
    // Both the button and the hiding of the alert switch the scanner on again, so it resumes
    // however the alert is dismissed. Doing it twice only sets the same value.
    this.alert?.show({ ...refusal(answer), buttons: [read], onHide: this.scanOn });
  }

  /**
   * From the finished state, back leads to the first screen of the stack and not to the steps
   * before. During a search the timer is stopped before the screen is left.
   */
  override _handleBackPress(): void {
    if (this.vm.addPageStatus === FINISHED) {
      this.props.navigation.popToTop();
      return;
    }
    if (this.vm.addPageStatus === SEARCHING) this._cancelAddDeviceClick();
    super._handleBackPress();
  }

  /**
   * Calls the base's handling directly and so passes by the jump to the first screen above.
   */
  override _rightBtnPress1(): void {
    super._handleBackPress();
  }

  override navigationView(): ReactNode {
    const { addPageStatus } = this.vm;
    // These two views get ways out of their own, `onCancel` and `handleBackPress`, and are drawn
    // without the title bar.
    return addPageStatus === SEARCHING || addPageStatus === SCANNING ? null : super.navigationView();
  }

  override renderView(): ReactNode {
    return (
      <>
        {this.currentView()}
        <BottomSheetList<GatewayRecord>
          ref={sheet => {
            this.chooser = sheet;
          }}
          title="选择网关"
          leftName="取消"
          renderRow={gateway => (
            <Touch style={rowStyle} onPress={() => this.vm.selectGateway(gateway)}>
              <GatewaySelectRow rowData={gateway} />
            </Touch>
          )}
          onSureClick={this.searchThroughChosen}
        />
        <CustomAlertView
          ref={alert => {
            this.alert = alert;
          }}
        />
      </>
    );
  }

  private currentView(): ReactNode {
    const { vm } = this;
    switch (vm.addPageStatus) {
      case SEARCHING:
        return (
          <AIoTDevicesAddStartView
            vm={vm}
            onCancel={this._cancelAddDeviceClick}
            onEnd={this._timeoutCancelAddDevice}
          />
        );
      case SCANNING:
        return (
          <QrScanView
            continueScan={this.state.continueScan}
            scanResult={this.scanResult}
            handleBackPress={() => this._handleBackPress()}
          />
        );
      case FINISHED:
        return (
          <AIoTDevicesAddFinishView
            vm={vm}
            rightViewClick={this.openDevice}
            onRetry={this.searchThroughChosen}
          />
        );
      case GATEWAY_ADDED:
        return <AIoTGatewayScanFinishView />;
      default:
        return this.params.pageDevice ? (
          <AIoTDevicesAddExplainView
            guide={pairingGuideOf(this.params.pageDevice)}
            onStart={this._startAddDeviceClick}
            onInstructions={page => this.openScreen(page)}
          />
        ) : null;
    }
  }
}

const rowStyle = { height: 40, justifyContent: "center", alignItems: "center" } as const;

/** Why a gateway wasn't bound, in the resident's words. */
function refusal({ reply: { code, data } = {}, desc }: Refused): { title: string; messText?: string } {
  if (code === "04023") return { title: "温馨提示", messText: "您已绑定过此网关，无需再次绑定" };
  // Also taken when there is no reply at all: `code` is then undefined, and `desc` is what remains
  // to be shown.
  if (code !== "04006") return { title: "添加失败", messText: desc };
  const phone = String(data?.userPhone ?? "");
  // Keeps the first three digits and the eighth to eleventh: 12345678901 becomes 123****8901. A
  // number shorter than 11 is left out altogether, and the sentence reads on without it.
  const masked = phone.length < 11 ? "" : `${phone.slice(0, 3)}****${phone.slice(7, 11)}`;
  const messText = `该网关已被${masked}用户绑定，若需要继续绑定，请先让该用户在App上解绑此网关`;
  return { title: "添加失败", messText };
}

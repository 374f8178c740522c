/*
 * Leads from the instructions through the search to measuring, and reports the reading.
 * ThermometerLink holds the state: its `isStart` picks the step and the title, its `status`
 * decides what the main button does. The link calls back when it connects, fails or finds
 * Bluetooth off, and the page answers with dialogs that lie over whichever step is shown. An
 * accepted report is confirmed briefly before the page and the form beneath it close.
 */
import { createRef, type ReactNode } from "react";
import { headerOptions } from "../../../common/bars/headerOptions";
import { colours } from "../../../common/colours";
import { CustomAlertView } from "../../../common/dialogs/CustomAlertView";
import type { DialogButton } from "../../../common/dialogs/DialogButtons";
import type { Params } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { bluetooth } from "../../../phone/bluetooth";
import { isAndroid } from "../../../phone/device";
import { type MemberParams, reportTemperature } from "../temperatures/reports";
import { ThermometerExplainView } from "./ThermometerExplainView";
import { LinkView, MeasureStatus, ThermometerLink } from "./ThermometerLink";
import { ThermometerResultModal } from "./ThermometerResultModal";
import { ThermometerSearchView } from "./ThermometerSearchView";
import { ThermometryView } from "./ThermometryView";

interface ThermometerParams extends Params {
  params?: MemberParams;
  /** Reloads the reports. */
  callback?(): void;
}

/**
 * In milliseconds.
 */
const RESULT_SHOWN = 2000;

/**
 * The colour is fixed first, which gives one maker for ordinary and one for leading buttons. A
 * button without `onPress` has no action of its own.
 */
const buttonIn =
  (color: string) =>
  (txt: string, onPress?: () => void): DialogButton => ({ txt, txtStyle: { color }, onPress });
const plain = buttonIn(colours.greyDeep);
const leading = buttonIn(colours.green);

/** Pairs a Bluetooth thermometer, and reports what it measures. */
export class AddDevice extends CommunityBasePage<ThermometerParams> {
  private readonly alert = createRef<CustomAlertView>();
  private readonly result = createRef<ThermometerResultModal>();
  private readonly link = new ThermometerLink(this.life, {
    // The end of the checks doesn't stop a running scan, so the thermometer may connect while the
    // question from `askToWait` is still open; it is hidden then. The result dialog follows only a
    // new pairing, not a reconnection.
    connected: isFirst => {
      this.alert.current?.hide();
      if (isFirst) this.result.current?.showDialog();
    },
    pairingFailed: () => this.tellFailure(),
    notReached: () => this.askToWait(),
    bluetoothOff: () => this.askForBluetooth(),
  });

  protected override stackHeader() {
    const title = this.link.isStart === LinkView.measurement ? "测温登记" : "添加测温枪";
    return { title, headerStyle: { ...(headerOptions().headerStyle as object), borderBottomWidth: 0 } };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    // Opened after mounting, when the dialogs that the callbacks need are in place. A remembered
    // thermometer takes the page straight to measuring.
    this.link.open();
  }

  /**
   * Serves the first attempt and the retry. Where Bluetooth is off, the scan ends with
   * `bluetoothOff` and the step stays as it was.
   */
  private readonly pair = (): void => this.link.scan(true);

  private tellFailure(): void {
    this.alert.current?.show({
      title: "添加失败",
      messText: "可能是您的蓝牙未打开或设备故障，请重新连接",
      buttons: [plain("取消"), leading("重新添加", this.pair)],
    });
  }

  /** Whoever closes the question in another way waits on. */
  private askToWait(): void {
    // Taken off the link and passed bare, so it has to be bound.
    const { reconnect } = this.link;
    this.alert.current?.show({
      title: "温馨提示",
      messText: "蓝牙连接未成功，请检查您的设备是否开机",
      buttons: [plain("关闭", this._handleBackPress), leading("继续连接", reconnect)],
      onHide: reconnect,
    });
  }

  /**
   * Only Android gets a button that turns Bluetooth on; elsewhere the message can just be
   * acknowledged. A failed or declined request is swallowed, as the link hears of the adapter's
   * state by itself.
   */
  private askForBluetooth(): void {
    const enable = () =>
      void bluetooth()
        .enable()
        .catch(() => {});
    this.alert.current?.show({
      messText: "请开启手机蓝牙",
      buttons: isAndroid() ? [plain("取消"), leading("打开", enable)] : [leading("确定")],
    });
  }

  /**
   * One button, three meanings: start when idle, send when measured, stop while measuring. The
   * promises are returned so that the button can tell how long the work lasts.
   */
  private readonly _startTemperature = (): unknown => {
    const { link } = this;
    if (link.status === MeasureStatus.idle) return link._startNotify();
    if (link.status === MeasureStatus.measured) return this.updateToService();
    return link.stopNotify();
  };

  /**
   * With a reading taken, this only goes back to idle and keeps the thermometer. Otherwise it
   * drops the pairing and returns to the instructions.
   */
  private readonly _afreshAddDevice = (): void => {
    if (this.link.status === MeasureStatus.measured) this.link.reset();
    else this.link.forget();
  };

  /** Ends with the screen: until then its button takes no second press. */
  private async updateToService(): Promise<void> {
    const { params: member = {}, callback } = this.params;
    const report = reportTemperature(member, this.link.temperature);
    // After a refusal the page stays and the status is still measured, so the same button sends
    // the same reading again.
    if (!(await this.submit(report, { reload: () => callback?.() }))) return;
    this.result.current?.showUploadDialog();
    // Keeps the confirmation readable; closing at once would take it away with the screen.
    await this.life.pause(RESULT_SHOWN);
    this.result.current?.closeDialog();
    // The form beneath has nothing more to report either.
    this.closeScreen(2);
  }

  /**
   * The dialogs stand outside the step, so their refs survive a change from one step to the next.
   */
  override renderView(): ReactNode {
    return (
      <>
        {this.renderStep()}
        <CustomAlertView ref={this.alert} />
        <ThermometerResultModal ref={this.result} />
      </>
    );
  }

  /**
   * What is neither instructions nor search is measuring, also while the known thermometer is
   * still being looked for.
   */
  private renderStep(): ReactNode {
    const { link } = this;
    if (link.isStart === LinkView.instructions) return <ThermometerExplainView startAddClick={this.pair} />;
    if (link.isStart === LinkView.search) return <ThermometerSearchView cancelBtnClick={link.endSearch} />;
    return (
      <ThermometryView
        link={link}
        startBtnClick={this._startTemperature}
        afreshBtnClick={this._afreshAddDevice}
      />
    );
  }
}

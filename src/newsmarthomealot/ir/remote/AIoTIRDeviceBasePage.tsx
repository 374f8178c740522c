import type { Failed, Found } from "../../../common/callbacks";
import type { Params } from "../../../common/Navigation";
import { events, HomeChange } from "../../../host/events";
import { AloTDevicesManageVm } from "../../devices/management/AloTDevicesManageVm";
import { NamedPanelPage } from "../../devices/panel/NamedPanelPage";
import { userInGroup } from "../../home/base/FB";
import type { AIoTDeviceRecord } from "../../home/base/records";
import { IrRemoteStore } from "./IrRemoteStore";
import { virtualKeys } from "./IrVirtualKeyTable";
import type { IrPanelState, KeyPress } from "./records";

const anyRemote: AIoTDeviceRecord = { deviceName: "智能设备", deviceType: "" };

/** What the panels of remotes with fixed keys share. By itself it shows a title alone. */
export class AIoTIRDeviceBasePage extends NamedPanelPage {
  readonly vm = new IrRemoteStore();
  readonly manageVM = new AloTDevicesManageVm();
  readonly keyInfo = virtualKeys[this.device.deviceType] ?? {};
  /** The last reported state has been shown, or a key has gone out without it. */
  private isSettled = false;
  /** The question for that state, while it is under way. */
  private question?: Promise<void>;

  /** Opened without a remote it stays open all the same. */
  override get params(): Params {
    const given = super.params;
    return given.device ? given : { ...given, device: anyRemote };
  }

  protected override begin(): void {
    if (this.device.deviceId) this.askState();
  }

  private askState(): Promise<void> {
    const show = () => {
      this.vm.showState();
      this.isSettled = true;
    };
    this.question = this._queryDeviceDetail(show).finally(() => {
      this.question = undefined;
    });
    return this.question;
  }

  /**
   * For a key whose meaning depends on the appliance's state: pressed without knowing it, "开关" would set a running
   * appliance to the panel's start values. The state is asked for once more if need be; without an answer the key goes out
   * all the same.
   */
  protected async whenStateIsKnown(press: () => void): Promise<void> {
    if (!this.isSettled) await this.waitFor(this.question ?? this.askState(), false);
    this.isSettled = true;
    press();
  }

  /** The home's list shows what becomes of the remote there. */
  override _rightBtnPress1(): void {
    events.emit("updateMain", HomeChange.devices);
    super._rightBtnPress1();
  }

  _getVrId(label: string): string | undefined {
    return this.keyInfo[label];
  }

  /** Queries the last reported state. Remotes that come from the home's list don't know their blaster yet. */
  async _queryDeviceDetail(ok?: Found<unknown>, fail?: Failed): Promise<void> {
    const { device } = this;
    if (!device.pDeviceId) {
      let isFound = false;
      await this.manageVM.queryDeviceDetail({ ...userInGroup(), deviceId: device.deviceId ?? "" }, detail => {
        device.pDeviceId = detail?.gatewayId;
        isFound = true;
      });
      if (!isFound) return;
    }
    await this._acquireDeviceState(ok, fail);
  }

  _acquireDeviceState(ok?: Found<unknown>, fail?: Failed): Promise<void> {
    return this.vm.acquireDeviceState(this.device, ok, fail);
  }

  _virtualDeviceControl(state: KeyPress, ok?: Found<unknown>, fail?: Failed): Promise<void> {
    return this.vm.virtualDeviceControl(this.device, state, ok, fail);
  }

  _virtualDeviceReportState(list: IrPanelState, ok?: Found<unknown>, fail?: Failed): void {
    this.vm.virtualDeviceReportState(this.device, list, ok, fail);
  }

  /** Sends a key at once; no press waits for the one before. */
  protected press(label: string, ok?: () => void): void {
    this._virtualDeviceControl({ virId: this._getVrId(label) }, ok);
  }

  /** Turns the power around, and reports what holds when the key has gone out. */
  protected pressPower(label = "开关"): void {
    const { vm } = this;
    vm.panel.ask({ status: !vm.status });
    this.press(label, () => this._virtualDeviceReportState({ status: vm.status }));
  }
}

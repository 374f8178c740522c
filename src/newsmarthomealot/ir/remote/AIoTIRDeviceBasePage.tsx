import { runInAction } from "mobx";
import type { Counts } from "../../../common/NewestAnswer";
import { isUnanswered } from "../../../common/Requests";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import { events, HomeChange } from "../../../host/events";
import type { PanelParams } from "../../../smartHome/panel/DevicePanelPage";
import { NamedPanelPage } from "../../../smartHome/panel/NamedPanelPage";
import { PanelState } from "../../../smartHome/panel/PanelState";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { AirMode } from "./airData";
import { virtualKeys } from "./IrVirtualKeyTable";
import type { IrPanelState, KeyPress } from "./records";
import { askDetail, askState, pressKey, reportState } from "./remoteRequests";

const anyRemote: AIoTDeviceRecord = { deviceName: "智能设备", deviceType: "" };

/** For so long a key waits for the last reported state, in milliseconds. */
const PATIENCE = 2000;

const startState = { temperature: 25, mode: AirMode.COOL as number };

/** What the panels of remotes with fixed keys share. By itself it shows a title alone. */
export class AIoTIRDeviceBasePage extends NamedPanelPage {
  /** The appliance as it was last reported, and over that what has been pressed since the screen opened. */
  protected readonly panel = new PanelState<IrPanelState & typeof startState>(startState);
  private readonly keyInfo = virtualKeys[this.device.deviceType] ?? {};
  /** The last reported state has been shown, or a key has gone out without it. */
  private isSettled = false;
  /** The newest question for that state, while it is under way. */
  private question?: Promise<void>;

  /** Opened without a remote it stays open all the same. */
  override get params(): PanelParams {
    const given = super.params;
    return given.device ? given : { ...given, device: anyRemote };
  }

  protected override begin(): void {
    if (this.device.deviceId) whenSeenAgain(this.life, this.props.navigation, this.learnState);
  }

  private readonly learnState = (): Promise<void> => {
    this.isSettled = false;
    const question = this.showReported(this.panel.settle()).then(isKnown => {
      if (this.question !== question) return;
      this.question = undefined;
      this.isSettled ||= isKnown;
    });
    this.question = question;
    return question;
  };

  /** Answers whether there was an answer. Remotes that come from the home's list don't know their blaster yet. */
  private async showReported(counts: Counts): Promise<boolean> {
    const { device, panel } = this;
    if (!device.pDeviceId) {
      const detail = await askDetail(device.deviceId);
      if (!detail.ok) return false;
      runInAction(() => {
        device.pDeviceId = detail.data?.gatewayId;
      });
    }
    const answer = await askState(device.pDeviceId, device.deviceId);
    if (!answer.ok) return false;
    const { status, temperature, mode } = answer.data?.deviceStates?.[0]?.state ?? {};
    if (counts(true))
      panel.learn({
        status,
        temperature: temperature ?? startState.temperature,
        mode: mode ?? startState.mode,
      });
    return true;
  }

  /**
   * For a key whose meaning depends on the appliance's state: pressed without knowing it, "开关" would set a running
   * appliance to the panel's start values. The state is asked for once more if need be; without an answer in time the key
   * goes out all the same.
   */
  protected async whenStateIsKnown(press: () => void): Promise<void> {
    if (!this.isSettled) {
      const known = this.question ?? this.learnState();
      await this.waitFor(Promise.race([known, this.life.pause(PATIENCE)]), false);
    }
    this.isSettled = true;
    press();
  }

  /** The home's list shows what becomes of the remote there. */
  override _rightBtnPress1(): void {
    events.emit("updateMain", HomeChange.devices);
    super._rightBtnPress1();
  }

  protected keyId(label: string): string | undefined {
    return this.keyInfo[label];
  }

  /**
   * Sends a key. When it has gone out, what then holds is reported. A refused one takes back the `wish` that the panel
   * shows: the next press of the power key would do the opposite.
   */
  protected async send(
    press: KeyPress,
    wish: Partial<IrPanelState> = {},
    holding?: () => IrPanelState,
  ): Promise<void> {
    const answer = await pressKey(this.device, press);
    if (!answer.ok) this.showToast("控制失败");
    else if (holding) reportState(this.device, holding());
    if (answer.ok || isUnanswered(answer)) this.panel.accept(wish);
    else this.panel.takeBack(wish);
  }

  /** Sends a key at once; no press waits for the one before. */
  protected press(label: string): void {
    this.send({ virId: this.keyId(label) });
  }

  /** Turns the power around. */
  protected pressPower(label = "开关"): void {
    const { panel } = this;
    const wish = { status: !panel.shown.status };
    panel.ask(wish);
    this.send({ virId: this.keyId(label) }, wish, () => ({ status: panel.shown.status }));
  }
}

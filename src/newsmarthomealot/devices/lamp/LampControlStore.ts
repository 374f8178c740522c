import type { Found } from "../../../common/callbacks";
import { log } from "../../../common/log";
import { AIoTManager } from "../../../host/AIoTManager";
import { type Callbacks, type Lamp, LampControls, WHITE } from "../../../smartHome/lamp/LampControls";
import { CommandQueue } from "../../../smartHome/panel/CommandQueue";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { controlRequest, sendControl } from "../../base/devices/controlRequest";

/** What answers a question for one of a lamp's values. */
type LampAnswer = { value?: number } | null;

/** A colour lamp of the cloud smart home. */
export class LampControlStore extends LampControls {
  protected readonly host = AIoTManager;
  private readonly commands = new CommandQueue();

  constructor(
    private readonly device: AIoTDeviceRecord,
    protected readonly toast: (text: string) => void,
  ) {
    super(device);
  }

  /** Asks the lamp for its state. */
  load(): void {
    const ask = (code: string, meaning: (value: number) => Partial<Lamp>) =>
      this.request(code, undefined, answer => {
        if (typeof answer?.value === "number") this.learn(meaning(answer.value));
      });
    ask("status", value => ({ lampSwitch: value === 1 }));
    ask("brightness", value => (value ? { luminance: value } : {}));
    ask("hue", value => ({ lampHue: value }));
    ask("saturation", value => ({ lampSat: value }));
    ask("colorTemperature", value => (value ? { colorT: value } : {}));
  }

  protected setDeviceSwitch(status: boolean, ...callbacks: Callbacks): void {
    this.request("OnOff", { status }, ...callbacks);
  }

  protected setDeviceColor(hue: number, saturation: number, ...callbacks: Callbacks): void {
    this.request("AdjustColor", { saturation, hue, switchTime: 1 }, ...callbacks);
  }

  protected setWhiteLight(...callbacks: Callbacks): void {
    this.setDeviceColor(WHITE, WHITE, ...callbacks);
  }

  protected setDeviceColorTemperature(colorTemperature: number, ...callbacks: Callbacks): void {
    this.request("AdjustColorTemperature", { colorTemperature, switchTime: 1 }, ...callbacks);
  }

  protected setDeviceLuminance(brightness: number, ...callbacks: Callbacks): void {
    this.request("AdjustBrightness", { brightness, switchTime: 1 }, ...callbacks);
  }

  /** A colour of its own ends the loop. */
  protected setColorAutomaticChange(runs: boolean, ...callbacks: Callbacks): void {
    const { lampHue, lampSat } = this.lamp.shown;
    if (runs) this.request("AutoChangeColor", { hue: lampHue, switchTime: 10 }, ...callbacks);
    else this.setDeviceColor(lampHue, lampSat, ...callbacks);
  }

  /** A demonstration lamp accepts everything. */
  private request(
    code: string,
    state: object | undefined,
    ok: Found<LampAnswer> = () => {},
    fail: (text: string) => void = () => {},
  ): void {
    const { device, commands } = this;
    if (!device.deviceId) {
      ok(null);
      return;
    }
    const body = controlRequest(device, code, state, Date.now());
    const send = async () => {
      const answer = await sendControl<LampAnswer>(body);
      log("Lamp", { body, reply: answer.reply });
      if (answer.ok) ok(answer.data);
      else fail("控制失败");
    };
    // Questions needn't wait.
    if (state) commands.add(send);
    else send();
  }
}

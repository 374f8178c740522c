import { makeAutoObservable } from "mobx";
import type { Failed, Found } from "../../../common/callbacks";
import { fromHost } from "../../../common/Requests";
import { AIoTManager, type WheelColour } from "../../../host/AIoTManager";
import { controlRequest } from "../../home/base/devices/controlRequest";
import type { AIoTDeviceRecord } from "../../home/base/records";
import { toast } from "../../home/base/toasts";
import { CommandQueue } from "../panel/CommandQueue";
import { PanelState } from "../panel/PanelState";
import type { Point, Thumb } from "./ColorWheel";
import { type LampAnswer, LampControlModel } from "./LampControlModel";

interface Lamp {
  lampSwitch: boolean;
  /** The colour loop runs. */
  colorChange: boolean;
  whiteLight: boolean;
  /** In kelvin. */
  colorT: number;
  /** This and the next two go from 0 to 255. */
  luminance: number;
  lampHue: number;
  lampSat: number;
  /** Marks the colour that was picked, for as long as the lamp shows it. */
  thumb: Thumb | null;
}

type Callbacks = [onSuccess?: Found<LampAnswer>, onFailure?: Failed];

const WARMEST = 2700;
const COLDEST = 6500;
/** To a lamp white is a colour, of this hue and saturation. */
const WHITE = 1;

/** A lamp and its controls. Each press shows at once, and is taken back when the lamp refuses it. */
export class LampControlStore {
  readonly lamp: PanelState<Lamp>;
  readonly model = new LampControlModel();
  private readonly commands = new CommandQueue();

  constructor(readonly device: AIoTDeviceRecord) {
    this.lamp = new PanelState({
      lampSwitch: device.deviceState === 1,
      colorChange: false,
      whiteLight: false,
      colorT: WARMEST,
      luminance: 0,
      lampHue: WHITE,
      lampSat: WHITE,
      thumb: null,
    });
    makeAutoObservable<this, "commands">(
      this,
      { lamp: false, model: false, commands: false, device: false },
      { autoBind: true },
    );
  }

  /** Where the colour-temperature slider stands, from 0 to 1. */
  get warmth(): number {
    return (this.lamp.shown.colorT - WARMEST) / (COLDEST - WARMEST);
  }

  /** Asks the lamp for its state. */
  load(): void {
    const learn =
      (meaning: (value: number) => Partial<Lamp>): Found<LampAnswer> =>
      answer => {
        if (typeof answer?.value === "number") this.lamp.learn(meaning(answer.value));
      };
    const color: Partial<Lamp> = {};
    const withWhite = (part: Partial<Lamp>): Partial<Lamp> => {
      Object.assign(color, part);
      return { ...part, whiteLight: color.lampHue === WHITE && color.lampSat === WHITE };
    };
    this.getDeviceStatus(learn(value => ({ lampSwitch: value === 1 })));
    this.getDeviceLuminance(learn(value => (value ? { luminance: value } : {})));
    this.getDeviceColor(learn(value => withWhite({ lampHue: value })));
    this.getDeviceSat(learn(value => withWhite({ lampSat: value })));
    this.getDeviceColorTemperature(learn(value => (value ? { colorT: value } : {})));
  }

  pressSwitch(): void {
    const lampSwitch = !this.lamp.shown.lampSwitch;
    const wish = lampSwitch ? { lampSwitch } : { lampSwitch, colorChange: false, whiteLight: false };
    const accepted = () => {
      // The home's tile shows it too.
      this.device.deviceState = lampSwitch ? 1 : 0;
    };
    this.setDeviceSwitch(lampSwitch, ...this.show({ ...wish, thumb: null }, accepted));
  }

  pressColorLoop(): void {
    if (!this.isLit()) return;
    const { colorChange, lampHue, lampSat } = this.lamp.shown;
    const callbacks = this.show({ colorChange: !colorChange });
    if (colorChange) this.setDeviceColor(lampHue, lampSat, ...callbacks);
    else this.setColorAutomaticChange(...callbacks);
  }

  pressWhiteLight(): void {
    if (!this.isLit()) return;
    const accepted = () => toast("设置白炽灯成功");
    const callbacks = this.show({ whiteLight: true, colorChange: false, thumb: null }, accepted);
    this.setDeviceColor(WHITE, WHITE, ...callbacks);
  }

  /** From 0, the warmest, to 1. */
  chooseWarmth(value: number): void {
    if (this.lamp.shown.colorChange) {
      toast("请先停止七彩渐变");
      return;
    }
    const colorT = Math.round(WARMEST + (COLDEST - WARMEST) * value);
    this.setDeviceColorTemperature(colorT, ...this.show({ colorT, whiteLight: false, thumb: null }));
  }

  /** From 0 to 1. */
  chooseLuminance(value: number): void {
    const luminance = Math.round(255 * value);
    this.setDeviceLuminance(luminance, ...this.show({ luminance }));
  }

  /** Takes the colour at a point of the wheel, which only the host knows. */
  async pickColor(point: Point): Promise<void> {
    const { result } = await fromHost(answer =>
      AIoTManager.getClickLocationColor({ isCreate: 0, ...point }, answer),
    );
    const found = (result as { data?: WheelColour } | undefined)?.data;
    if (!found) return;
    const [lampHue, lampSat] = [found.hue, found.sat].map(part => Math.round(255 * part));
    const thumb = { ...point, color: `rgb(${[found.r, found.g, found.b].map(Math.round)})` };
    const callbacks = this.show({ lampHue, lampSat, thumb, whiteLight: false, colorChange: false });
    this.setDeviceColor(lampHue, lampSat, ...callbacks);
  }

  setDeviceSwitch(status: boolean, ...callbacks: Callbacks): void {
    this.request("OnOff", { status }, ...callbacks);
  }

  setDeviceColor(hue: number, saturation: number, ...callbacks: Callbacks): void {
    this.request("AdjustColor", { saturation, hue, switchTime: 1 }, ...callbacks);
  }

  setDeviceColorTemperature(colorTemperature: number, ...callbacks: Callbacks): void {
    this.request("AdjustColorTemperature", { colorTemperature, switchTime: 1 }, ...callbacks);
  }

  setDeviceLuminance(brightness: number, ...callbacks: Callbacks): void {
    this.request("AdjustBrightness", { brightness, switchTime: 1 }, ...callbacks);
  }

  setColorAutomaticChange(...callbacks: Callbacks): void {
    this.request("AutoChangeColor", { hue: this.lamp.shown.lampHue, switchTime: 10 }, ...callbacks);
  }

  getDeviceStatus(...callbacks: Callbacks): void {
    this.request("status", undefined, ...callbacks);
  }

  getDeviceLuminance(...callbacks: Callbacks): void {
    this.request("brightness", undefined, ...callbacks);
  }

  getDeviceColor(...callbacks: Callbacks): void {
    this.request("hue", undefined, ...callbacks);
  }

  getDeviceSat(...callbacks: Callbacks): void {
    this.request("saturation", undefined, ...callbacks);
  }

  getDeviceColorTemperature(...callbacks: Callbacks): void {
    this.request("colorTemperature", undefined, ...callbacks);
  }

  /** A demonstration lamp accepts everything. */
  private request(
    code: string,
    state?: object,
    ok: Found<LampAnswer> = () => {},
    fail: Failed = () => {},
  ): void {
    const { device, model, commands } = this;
    if (!device.deviceId) {
      ok(null);
      return;
    }
    const body = controlRequest(device, code, state, Date.now());
    const send = () => model.requestShadowUpdate(body, ok, fail);
    // Questions needn't wait.
    if (state) commands.add(send);
    else send();
  }

  private isLit(): boolean {
    const { lampSwitch } = this.lamp.shown;
    if (!lampSwitch) toast("请先开启彩灯");
    return lampSwitch;
  }

  /** Shows a wish at once. Returns what follows when the lamp accepts or refuses it. */
  private show(wish: Partial<Lamp>, accepted = () => {}): [() => void, () => void] {
    this.lamp.ask(wish);
    const refused = () => {
      this.lamp.takeBack(wish);
      toast("控制失败");
    };
    return [accepted, refused];
  }
}

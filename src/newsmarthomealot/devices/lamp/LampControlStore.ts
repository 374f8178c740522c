import { makeAutoObservable, observableRef, runInAction } from "mobx";
import { fromHost, type ServerReply } from "../../../common/Requests";
import { AIoTManager, type WheelColour } from "../../../host/AIoTManager";
import type { AIoTDeviceRecord } from "../../home/records";
import { controlRequest } from "../panel/controlRequest";
import { TentativeChanges } from "../panel/TentativeChanges";
import type { Point, Thumb } from "./ColorWheel";
import { type Callbacks, LampControlModel } from "./LampControlModel";

/** What the panel shows of the lamp. */
interface Look {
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
  thumbHidden: boolean;
  /** None while no colour has been picked since the lamp was switched on. */
  thumb: Thumb | null;
}

const WARMEST = 2700;
const COLDEST = 6500;
/** To a lamp white is a colour, of this hue and saturation. */
const WHITE = 1;

/** A lamp as its panel shows it. Each press shows at once, and is taken back when the lamp refuses it. */
export class LampControlStore implements Look {
  lampSwitch: boolean;
  colorChange = false;
  whiteLight = false;
  colorT = WARMEST;
  luminance = 0;
  lampHue = WHITE;
  lampSat = WHITE;
  thumbHidden = true;
  thumb: Thumb | null = null;

  readonly model = new LampControlModel();
  private readonly changes = new TentativeChanges<Look>(this);

  constructor(
    readonly device: AIoTDeviceRecord,
    private readonly tell: (text: string) => void,
  ) {
    this.lampSwitch = device.deviceState === 1;
    makeAutoObservable<this, "changes" | "tell">(
      this,
      { device: false, model: false, changes: false, tell: false, thumb: observableRef },
      { autoBind: true },
    );
  }

  /** Where the colour-temperature slider stands, from 0 to 1. */
  get warmth(): number {
    return (this.colorT - WARMEST) / (COLDEST - WARMEST);
  }

  /** Asks the lamp for its state. */
  load(): void {
    const color: Partial<Look> = {};
    const withWhite = (part: Partial<Look>): Partial<Look> => {
      Object.assign(color, part);
      return { ...part, whiteLight: color.lampHue === WHITE && color.lampSat === WHITE };
    };
    const learn = (meaning: (value: number) => Partial<Look>) => (reply: ServerReply) => {
      const value = reply.data?.value;
      if (typeof value === "number") this.changes.learn(meaning(value));
    };
    this.getDeviceStatus(learn(value => ({ lampSwitch: value === 1 })));
    this.getDeviceLuminance(learn(value => (value ? { luminance: value } : {})));
    this.getDeviceColor(learn(value => withWhite({ lampHue: value })));
    this.getDeviceSat(learn(value => withWhite({ lampSat: value })));
    this.getDeviceColorTemperature(learn(value => (value ? { colorT: value } : {})));
  }

  pressSwitch(): void {
    const on = !this.lampSwitch;
    const changes = on
      ? { lampSwitch: true, thumbHidden: false, thumb: null }
      : { lampSwitch: false, thumbHidden: true, colorChange: false, whiteLight: false };
    const accepted = () =>
      runInAction(() => {
        // The home's tile shows it too.
        this.device.deviceState = on ? 1 : 0;
      });
    this.press(changes, (_, refused) => this.setDeviceSwitch(on, accepted, refused));
  }

  pressColorLoop(): void {
    if (!this.isLit()) return;
    const colorChange = !this.colorChange;
    this.press({ colorChange }, (...callbacks) => {
      if (colorChange) this.setColorAutomaticChange(...callbacks);
      else this.setDeviceColor(this.lampHue, this.lampSat, ...callbacks);
    });
  }

  pressWhiteLight(): void {
    if (!this.isLit()) return;
    this.press(
      { whiteLight: true, colorChange: false, thumbHidden: true },
      (...callbacks) => this.setDeviceColor(WHITE, WHITE, ...callbacks),
      () => this.tell("设置白炽灯成功"),
    );
  }

  /** From 0, the warmest, to 1. */
  chooseWarmth(value: number): void {
    if (this.colorChange) {
      this.tell("请先停止七彩渐变");
      return;
    }
    const colorT = Math.round(WARMEST + (COLDEST - WARMEST) * value);
    this.press({ colorT, whiteLight: false, thumbHidden: true }, (...callbacks) =>
      this.setDeviceColorTemperature(colorT, ...callbacks),
    );
  }

  /** From 0 to 1. */
  chooseLuminance(value: number): void {
    const luminance = Math.round(255 * value);
    this.press({ luminance }, (...callbacks) => this.setDeviceLuminance(luminance, ...callbacks));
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
    this.press(
      { lampHue, lampSat, thumb, thumbHidden: false, whiteLight: false, colorChange: false },
      (...callbacks) => this.setDeviceColor(lampHue, lampSat, ...callbacks),
    );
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
    this.request("AutoChangeColor", { hue: this.lampHue, switchTime: 10 }, ...callbacks);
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

  private request(code: string, state: object | undefined, ...callbacks: Callbacks): void {
    this.model.requestShadowUpdate(controlRequest(this.device, code, state, Date.now()), ...callbacks);
  }

  private isLit(): boolean {
    if (!this.lampSwitch) this.tell("请先开启彩灯");
    return this.lampSwitch;
  }

  /** Shows what was asked for, and sends it. A demonstration lamp accepts everything. */
  private press(changes: Partial<Look>, send: (...callbacks: Callbacks) => void, accepted = () => {}): void {
    const takeBack = this.changes.make(changes);
    if (!this.device.deviceId) {
      accepted();
      return;
    }
    send(accepted, () => {
      takeBack();
      this.tell("控制失败");
    });
  }
}

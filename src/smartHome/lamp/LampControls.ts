import { perDevice } from "../../common/perDevice";
import { fromHost } from "../../common/Requests";
import type { AIoTManagerModule, WheelColour } from "../../host/AIoTManager";
import { PanelState } from "../panel/PanelState";
import { showSwitched } from "../switched";
import type { Point, Thumb } from "./ColorWheel";

export interface Lamp {
  lampSwitch: boolean;
  /** The colour loop runs. */
  colorChange: boolean;
  whiteLight: boolean;
  /** In kelvin. This and the next are missing until the lamp has told them. */
  colorT?: number;
  /** This and the next two go from 0 to 255. */
  luminance?: number;
  lampHue: number;
  lampSat: number;
  /** Marks the colour that was picked, for as long as the lamp shows it. */
  thumb: Thumb | null;
}

/**
 * What follows a command: nothing where nobody is to hear of it. The refusal comes with what the resident is told, and
 * after a lost answer with what the lamp tells when it is asked again.
 */
export type Callbacks = [onSuccess?: () => void, onFailure?: (text: string, told?: Partial<Lamp>) => void];

export const WARMEST = 2700;
const COLDEST = 6500;
/** To a lamp white is a colour, of this hue and saturation. */
export const WHITE = 1;

/** The colour wheel's diameter. */
export const wheel = perDevice(({ width }) => ({ size: Math.round(0.78 * width) }));

/**
 * A colour lamp and its controls. Each press shows at once, and is taken back when the lamp is heard to refuse it. Each
 * smart home reaches its lamps in its own way.
 */
export abstract class LampControls {
  readonly lamp: PanelState<Lamp>;
  /** What the lamp has told of its colour. */
  private readonly color: Partial<Lamp> = {};

  constructor(private readonly record: { deviceState?: number | string }) {
    this.lamp = new PanelState<Lamp>({
      lampSwitch: Number(record.deviceState) === 1,
      colorChange: false,
      whiteLight: false,
      lampHue: WHITE,
      lampSat: WHITE,
      thumb: null,
    });
  }

  /** The module that knows the wheel's colours. */
  protected abstract readonly host: Pick<AIoTManagerModule, "getClickLocationColor">;
  protected abstract toast(text: string): void;

  protected abstract setDeviceSwitch(on: boolean, ...callbacks: Callbacks): void;
  protected abstract setDeviceColor(hue: number, saturation: number, ...callbacks: Callbacks): void;
  protected abstract setWhiteLight(...callbacks: Callbacks): void;
  protected abstract setDeviceColorTemperature(kelvin: number, ...callbacks: Callbacks): void;
  protected abstract setDeviceLuminance(luminance: number, ...callbacks: Callbacks): void;
  protected abstract setColorAutomaticChange(runs: boolean, ...callbacks: Callbacks): void;

  prepareWheel(): void {
    this.host.getClickLocationColor({ isCreate: 1, width: wheel.size, height: wheel.size }, () => {});
  }

  /** The lamp has told one of its values. */
  protected learn(told: Partial<Lamp>): void {
    this.lamp.learn(this.withWhite(told));
  }

  /** White light is told as a colour. */
  private withWhite(told: Partial<Lamp>): Partial<Lamp> {
    const { color } = this;
    if (told.lampHue === undefined && told.lampSat === undefined) return told;
    Object.assign(color, told);
    return { ...told, whiteLight: color.lampHue === WHITE && color.lampSat === WHITE };
  }

  /** Where the colour-temperature slider stands, from 0 to 1. */
  get warmth(): number | undefined {
    const { colorT } = this.lamp.shown;
    return colorT && (colorT - WARMEST) / (COLDEST - WARMEST);
  }

  readonly pressSwitch = (): void => {
    const lampSwitch = !this.lamp.shown.lampSwitch;
    const wish = lampSwitch ? { lampSwitch } : { lampSwitch, colorChange: false, whiteLight: false };
    const accepted = () => showSwitched(this.record, lampSwitch ? 1 : 0);
    this.setDeviceSwitch(lampSwitch, ...this.show(wish, accepted));
  };

  readonly pressColorLoop = (): void => {
    if (!this.isLit()) return;
    const colorChange = !this.lamp.shown.colorChange;
    this.setColorAutomaticChange(colorChange, ...this.show({ colorChange }));
  };

  readonly pressWhiteLight = (): void => {
    if (!this.isLit()) return;
    const wish = { whiteLight: true, colorChange: false, lampHue: WHITE, lampSat: WHITE, thumb: null };
    this.setWhiteLight(...this.show(wish, () => this.toast("设置白炽灯成功")));
  };

  /** From 0, the warmest, to 1. */
  readonly chooseWarmth = (value: number): void => {
    if (this.lamp.shown.colorChange) {
      this.toast("请先停止七彩渐变");
      return;
    }
    const colorT = Math.round(WARMEST + (COLDEST - WARMEST) * value);
    this.setDeviceColorTemperature(colorT, ...this.show({ colorT, whiteLight: false, thumb: null }));
  };

  /** From 0 to 1. */
  readonly chooseLuminance = (value: number): void => {
    const luminance = Math.round(255 * value);
    this.setDeviceLuminance(luminance, ...this.show({ luminance }));
  };

  /** Takes the colour at a point of the wheel, which only the host knows. */
  readonly pickColor = async (point: Point): Promise<void> => {
    const { result } = await fromHost(answer =>
      this.host.getClickLocationColor({ isCreate: 0, ...point }, answer),
    );
    const found = (result as { data?: WheelColour } | undefined)?.data;
    if (!found) return;
    const [lampHue, lampSat] = [found.hue, found.sat].map(part => Math.round(255 * part));
    const thumb = { ...point, color: `rgb(${[found.r, found.g, found.b].map(Math.round)})` };
    const callbacks = this.show({ lampHue, lampSat, thumb, whiteLight: false, colorChange: false });
    this.setDeviceColor(lampHue, lampSat, ...callbacks);
  };

  private isLit(): boolean {
    const { lampSwitch } = this.lamp.shown;
    if (!lampSwitch) this.toast("请先开启彩灯");
    return lampSwitch;
  }

  /** Shows a wish at once. Returns what follows when the lamp accepts or refuses it. */
  private show(wish: Partial<Lamp>, accepted = () => {}): Callbacks {
    this.lamp.ask(wish);
    const refused = (text: string, told?: Partial<Lamp>) => {
      this.lamp.takeBack(wish, told && this.withWhite(told));
      this.toast(text);
    };
    const agreed = () => {
      this.lamp.accept(wish);
      accepted();
    };
    return [agreed, refused];
  }
}

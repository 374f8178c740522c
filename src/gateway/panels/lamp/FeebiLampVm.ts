/*
 * Turns the shared lamp controls into requests to the gateway, and the gateway's answers into the
 * state shown. Loading asks five questions at once and takes in each answer on its own, as long as
 * it still counts. Orders for the switch and for white light report success or refusal; the other
 * orders merely report that they have ended.
 */
import { type Answer, isUnanswered } from "../../../common/Requests";
import { refusalText } from "../../../common/refusals";
import { whole } from "../../../common/whole";
import { DevovuVazaroz } from "../../../host/DevovuVazaroz";
import { type Callbacks, type Lamp, LampControls, WHITE } from "../../../smartHome/lamp/LampControls";
import { FeebiRequestCode } from "../../base/FeebiRequestCode";
import type { FeebiDevice } from "../../base/records";
import { sdkRequest } from "../../base/requests/sdkRequest";

/** Of the lamps' own protocol: sets the colour loop. */
const COLOR_LOOP_SET = 68;

/**
 * A colour lamp of the gateway. Its switch and white light follow the gateway's word: what else is chosen stays as it is
 * shown, whatever becomes of it.
 */
export class FeebiLampVm extends LampControls {
  protected readonly host = DevovuVazaroz;

  constructor(
    private readonly device: FeebiDevice,
    protected readonly toast: (text: string) => void,
  ) {
    super(device);
  }

  /** Asks the lamp for its state; ends when it has told all that it tells. */
  async load(): Promise<void> {
    // Taken before the questions go out, so that each answer can be tested against what has
    // happened since. Taken later, it would miss a press made in between.
    const counts = this.lamp.settle();
    const answers = [
      this.loadSwitch(),
      this.ask(FeebiRequestCode.GET_DEVICE_LEVEL, luminance => ({ luminance })),
      this.ask(FeebiRequestCode.GET_DEVICE_HUE, lampHue => ({ lampHue })),
      this.ask(FeebiRequestCode.GET_DEVICE_SAT, lampSat => ({ lampSat })),
      this.ask(FeebiRequestCode.GET_DEVICE_COLORTEMPERATURE, colorT => ({ colorT })),
    ];
    // A question without a usable answer leaves its part of the lamp as shown and doesn't touch
    // the others.
    const learn = (told?: Partial<Lamp>) => told && counts(true) && this.learn(told);
    // Each answer shows as soon as it comes, but the promise waits for the slowest. The scene
    // button relies on that before it reads the light.
    await Promise.all(answers.map(answer => answer.then(learn)));
  }

  private async loadSwitch(): Promise<Partial<Lamp> | undefined> {
    const state = await this.askSwitch();
    // Both 1 and "1" mean on. Any other number, NaN or a failed request tells nothing, so the
    // switch isn't shown as off by mistake.
    return state === 0 || state === 1 ? { lampSwitch: state === 1 } : undefined;
  }

  private async askSwitch(timeLimit?: number): Promise<number | undefined> {
    const code = FeebiRequestCode.GET_DEVICE_STATE;
    const answer = await sdkRequest<number | string>(code, whole(this.device), { timeLimit });
    return answer.ok ? Number(answer.data) : undefined;
  }

  /**
   * Asks for one number and lets meaning name the part of the lamp it belongs to.
   */
  private async ask(
    code: FeebiRequestCode,
    meaning: (value: number) => Partial<Lamp>,
  ): Promise<Partial<Lamp> | undefined> {
    const answer = await sdkRequest<{ value?: number | string }>(code, { uid: this.device.uId });
    // A failed answer becomes the text "false" and a missing value "undefined"; both parse to NaN
    // and so tell nothing. 90 and "90" both give 90.
    const value = Number.parseInt(String(answer.ok && answer.data?.value), 10);
    return Number.isNaN(value) ? undefined : meaning(value);
  }

  protected async setDeviceSwitch(on: boolean, ...callbacks: Callbacks): Promise<void> {
    const newState = on ? 1 : 0;
    const wish = { device: { ...this.device }, newState };
    const answer = await sdkRequest(FeebiRequestCode.SET_DEVICE_STATE, wish);
    // It may obey though no answer came. The resident has waited long enough for one.
    const obeys = isUnanswered(answer) && (await this.askSwitch(5000)) === newState;
    // When the order went unanswered but the lamp reports the wished state within the 5 seconds,
    // that is a success. Otherwise the first answer decides, so a lamp still in its old state
    // leads to the failure callback.
    if (obeys) callbacks[0]?.();
    else this.follow(answer, ...callbacks);
  }

  /**
   * No callbacks go to command, so a refusal raises no toast here; ended runs after a refusal just
   * as after a success.
   */
  protected setDeviceColor(hue: number, sat: number, ...[ended]: Callbacks): void {
    this.command(FeebiRequestCode.SET_DEVICE_HUE_SAT_DELAY, { ...this.aimed, hue, sat }).then(ended);
  }

  protected setWhiteLight(...callbacks: Callbacks): void {
    const white = { ...this.aimed, hue: WHITE, sat: WHITE };
    // Passes on both callbacks, unlike the colour order with the same code, so white light is
    // claimed after the gateway's consent and a refusal is told.
    this.command(FeebiRequestCode.SET_DEVICE_HUE_SAT_DELAY, white, ...callbacks);
  }

  protected setDeviceColorTemperature(value: number, ...[ended]: Callbacks): void {
    this.command(FeebiRequestCode.SET_DEVICE_COLORTEMPERATURE_DELAY, { ...this.aimed, value }).then(ended);
  }

  protected setDeviceLuminance(luminance: number, ...[ended]: Callbacks): void {
    this.command(FeebiRequestCode.SET_DEVICE_LEVEL_DELAY, { ...this.aimed, luminance }).then(ended);
  }

  protected setColorAutomaticChange(runs: boolean, ...[ended]: Callbacks): void {
    // Stopping is the same command with colorloop 0; the other values are sent unchanged.
    const loop = { cmd: COLOR_LOOP_SET, colorloop: runs ? 1 : 0, direction: 1, times: 10, startHue: 1 };
    this.command(FeebiRequestCode.SET_DEVICE_AUTO_COLOR, { uid: this.device.uId, ...loop }).then(ended);
  }

  /** What most commands of the light begin with. */
  private get aimed() {
    return { uid: this.device.uId, delayTime: 1 };
  }

  private async command(code: FeebiRequestCode, parameters: object, ...callbacks: Callbacks): Promise<void> {
    this.follow(await sdkRequest(code, parameters), ...callbacks);
  }

  private follow(answer: Answer<unknown>, ...[ok, fail]: Callbacks): void {
    // refusalText may have nothing to say. The failure callback still runs then, with an empty
    // text, so the control learns that its order failed.
    if (answer.ok) ok?.();
    else fail?.(refusalText(answer, { otherwise: "操作失败" }) ?? "");
  }
}

/*
 * Turns the wishes of the shared lamp controls into cloud commands and the lamp's answers into
 * shown state. Commands pass through one queue, while questions go out directly. A command without
 * an answer is checked by asking the lamp for the values it should have set, which works because
 * commands and questions share the names in `meanings`. A lamp without a `deviceId` never reaches
 * the network.
 */
import { log } from "../../../common/log";
import { type Answer, isUnanswered } from "../../../common/Requests";
import { AIoTManager } from "../../../host/AIoTManager";
import {
  type Callbacks,
  type Lamp,
  LampControls,
  WARMEST,
  WHITE,
} from "../../../smartHome/lamp/LampControls";
import { CommandQueue } from "../../../smartHome/panel/CommandQueue";
import type { AIoTDeviceRecord, DeviceControlRequest } from "../../../smartHome/records";
import { controlRequest, sendControl } from "../../base/devices/controlRequest";

const LOOP = "AutoChangeColor";

/** What a lamp can be asked for, under the names that commands use too, and what its answers say. */
const meanings: Record<string, (value: number) => Partial<Lamp>> = {
  status: value => ({ lampSwitch: value === 1 }),
  // A zero gives no change, so the luminance shown before stays; 40 gives `{ luminance: 40 }`. Hue
  // and saturation do take zero, as it is a valid value there.
  brightness: value => (value ? { luminance: value } : {}),
  hue: lampHue => ({ lampHue }),
  saturation: lampSat => ({ lampSat }),
  colorTemperature: value => (value ? { colorT: value } : {}),
};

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

  /** Asks the lamp for its state. A demonstration lamp has none to tell. */
  load(): void {
    if (!this.device.deviceId) {
      // Learned directly, not through `meanings`, which would drop the luminance of 0.
      this.learn({ colorT: WARMEST, luminance: 0 });
      return;
    }
    // Taken once before the questions go out and consulted as each answer arrives. Each value is
    // learned by itself, so one failed question doesn't hold back the others.
    const counts = this.lamp.settle();
    for (const name of Object.keys(meanings))
      this.ask(name).then(value => {
        if (value !== undefined && counts(true)) this.learn(told(name, value));
      });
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
    if (runs) this.request(LOOP, { hue: lampHue, switchTime: 10 }, ...callbacks);
    else this.setDeviceColor(lampHue, lampSat, ...callbacks);
  }

  /** A demonstration lamp accepts everything. */
  private request(code: string, state: Record<string, unknown>, ...callbacks: Callbacks): void {
    const [ok = () => {}, fail = () => {}] = callbacks;
    if (!this.device.deviceId) {
      ok();
      return;
    }
    // Built when the command is asked for, so its time is that of the request and not of its turn
    // in the queue.
    const body = controlRequest(this.device, code, state, Date.now());
    this.commands.add(async () => {
      const answer = await send(body);
      if (answer.ok) ok();
      else if (isUnanswered(answer)) await this.askAgain(code, state, ok, fail);
      else fail(FAILED);
    });
  }

  /** The lamp may obey though no answer came. Whether its loop runs it can't tell. */
  private async askAgain(
    code: string,
    state: Record<string, unknown>,
    ...[ok, fail]: Required<Callbacks>
  ): Promise<void> {
    // Only values the lamp can tell are asked for: `{ saturation, hue, switchTime }` leads to
    // questions for hue and saturation.
    const names = Object.keys(meanings).filter(name => name in state);
    const values = await Promise.all(names.map(name => this.ask(name)));
    // `Number` turns a status of `true` into 1, the form in which the lamp answers. A missing
    // answer is `undefined` and equals no number, so it counts as failure. If hue 120 and
    // saturation 50 were sent and only 120 comes back, `fail` gets `{ lampHue: 120 }` to show what
    // is known.
    if (code !== LOOP && names.every((name, place) => values[place] === Number(state[name]))) ok();
    else fail(FAILED, Object.assign({}, ...names.map((name, place) => told(name, values[place]))));
  }

  /** Questions needn't wait for commands. */
  private async ask(name: string): Promise<number | undefined> {
    const answer = await send<{ value?: number } | null>(
      controlRequest(this.device, name, undefined, Date.now()),
    );
    // A failed question and an answer without a value look alike to the callers.
    return answer.ok ? answer.data?.value : undefined;
  }
}

const FAILED = "控制失败";

const told = (name: string, value?: number): Partial<Lamp> =>
  typeof value === "number" ? meanings[name](value) : {};

async function send<T>(body: DeviceControlRequest): Promise<Answer<T>> {
  const answer = await sendControl<T>(body);
  log("Lamp", { body, reply: answer.reply });
  return answer;
}

import { type Device, reachable, type SmartHome } from "../../../estate/home/SmartHome";

/** How the next opening goes. */
export const verdicts = {
  own: "depends on the password",
  opened: "it opens",
  wrongPassword: "wrong password",
  undecided: "it never decides",
  noTimestamp: "replies without a timestamp",
  otherTimestamp: "replies with another timestamp",
};

export type Verdict = keyof typeof verdicts;

/** How a product names its values, and how long it stays awake after a touch, in milliseconds. */
interface Product {
  mayOpen: string;
  outcome: string;
  staysAwake: number;
}

const OPENED = 1;
const WRONG_PASSWORD = 2;

/** From the command to the lock's verdict: the app asks more than once. */
const DECIDES = 5500;

/** A door lock. Asleep it hears nothing; only a touch of its keypad wakes it. */
export class DoorLock {
  openPassword = "123456";
  nextVerdict: Verdict = "own";
  private verdict: Verdict = "own";
  private opening: { outcome: number; at: number } | null = null;
  private awakeUntil = 0;

  constructor(
    protected readonly home: SmartHome,
    readonly device: Device,
    private readonly product: Product = {
      mayOpen: "door_allow",
      outcome: "door_status",
      staysAwake: 60_000,
    },
  ) {}

  get online(): boolean {
    const group = this.home.groups.find(({ devices }) => devices.includes(this.device));
    return !!group && reachable(group, this.device);
  }

  /** Until it falls asleep, in milliseconds. */
  get sleepTime(): number {
    return this.online ? Math.max(0, this.awakeUntil - Date.now()) : 0;
  }

  /** Somebody touches its keypad. */
  wake(): void {
    this.device.online = true;
    this.stayAwake();
  }

  sleep(): void {
    this.awakeUntil = 0;
    this.goOn();
  }

  /** It loses its connection, until somebody touches it again. */
  goOffline(): void {
    this.device.online = false;
    this.goOn();
  }

  protected stayAwake(): void {
    this.awakeUntil = Date.now() + this.product.staysAwake;
    this.goOn();
  }

  /** What a question for its state is answered. */
  report(): Record<string, unknown> {
    return { ...this.device.state, online: this.online };
  }

  /** What it has done by itself since it was last asked. */
  goOn(): void {
    const { state } = this.device;
    state[this.product.mayOpen] = Number(this.sleepTime > 0);
    if (!this.opening || Date.now() < this.opening.at) return;
    const { outcome } = this.opening;
    this.opening = null;
    state[this.product.outcome] = outcome;
    if (outcome === OPENED) this.note("远程开锁");
  }

  /** Carries out a command from the cloud. */
  command(code: string, wish: Record<string, unknown>): void {
    if (code === "DoorOnOff") this.open(String(wish.doorPW));
  }

  protected open(password: string): void {
    this.verdict = this.nextVerdict;
    this.nextVerdict = "own";
    // The verdict on the command before doesn't count for this one.
    delete this.device.state[this.product.outcome];
    this.opening = null;
    if (this.sleepTime === 0) return;
    this.stayAwake();
    if (this.verdict === "undecided") return;
    const right = this.verdict === "opened" || password === this.openPassword;
    const opens = right && this.verdict !== "wrongPassword";
    this.opening = { outcome: opens ? OPENED : WRONG_PASSWORD, at: Date.now() + DECIDES };
  }

  /** The time that a reply carries: that of the question, unless the opening was to go otherwise. */
  stamp(asked?: number): number | undefined {
    if (!asked || this.verdict === "noTimestamp") return undefined;
    return this.verdict === "otherTimestamp" ? asked + 1 : asked;
  }

  /** Adds to its records. */
  protected note(desc: string): void {
    this.home.alarms.unshift({ deviceId: this.device.deviceId, timestamp: Date.now(), desc });
  }
}

import { actionBound, makeObservable, observable, runInAction } from "mobx";
import { NewestAnswer } from "../../../common/NewestAnswer";
import { type Answer, isUnanswered, type Refused } from "../../../common/Requests";
import { currentGroupId } from "../../../smartHome/FB";
import type { AIoTDeviceRecord, DeviceControlRequest } from "../../../smartHome/records";
import { controlRequest } from "../../base/devices/controlRequest";
import { AloTDoorLockModel } from "./AloTDoorLockModel";
import { askEverySecond } from "./askEverySecond";
import {
  type DeviceStateReply,
  type DeviceStateRequest,
  isOn,
  type LockState,
  numberOf,
} from "./lockRecords";
import { openDoorResultMsgs } from "./openDoorResultMsgs";

export interface LockProps {
  device?: AIoTDeviceRecord;
}

/** How long a lock needs before asking for its verdict makes sense, in milliseconds. */
const OPENING = 4000;
/** After so many undecided answers the lock counts as silent. */
const ANSWERS = 42;
/** After so many in a row the service won't tell the verdict. */
const REFUSALS = 3;
/** When so much more time has passed, the phone has slept, and so may the lock by now. In milliseconds, too. */
const SLEPT = 10_000;

/** What a lock seems to be that can't be asked any more. */
const outOfReach: (string | undefined)[] = [
  openDoorResultMsgs.noAnswer,
  openDoorResultMsgs.offline,
  openDoorResultMsgs.notAwake,
];

type StateAnswer = Answer<DeviceStateReply | undefined>;

const noDevice: Refused = { ok: false, desc: openDoorResultMsgs.noAnswer };

/** A door lock behind the home's gateway: whether it may be opened from afar now, and its opening. */
export class AloTDoorLockVm {
  /** The lock is online and lets itself be opened from afar. */
  isControl = false;

  readonly device?: AIoTDeviceRecord;
  readonly model = new AloTDoorLockModel();
  readonly openDoorCode: string = "DoorOnOff";
  /** The lock's home: a tapped message may make another one current while the lock's screens are open. */
  private readonly groupId = currentGroupId();
  private timer?: ReturnType<typeof setInterval>;

  constructor({ device }: LockProps = {}) {
    this.device = device;
    makeObservable(this, { isControl: observable, setIsControl: actionBound });
  }

  setIsControl(isControl: boolean): void {
    this.isControl = isControl;
  }

  /** Nothing without a device. */
  getControlRequestParams(code: string, state: Record<string, unknown>): DeviceControlRequest | undefined {
    const { device, groupId } = this;
    return device && { ...controlRequest(device, code, state, Date.now()), groupId };
  }

  /** Nothing without a device. */
  getAcquireStateRequestParams(timestamp?: number): DeviceStateRequest | undefined {
    if (!this.device) return undefined;
    const { deviceId, gatewayId } = this.device;
    return { deviceIds: [deviceId], gatewayId, ...(timestamp && { timestamp }) };
  }

  async requestGetLockControlState(timestamp?: number, diagnosed?: boolean): Promise<StateAnswer> {
    const request = this.getAcquireStateRequestParams(timestamp);
    return request ? this.model.requestAcquireDeviceState(request, diagnosed) : noDevice;
  }

  /** Follows the lock from second to second, until `clearTimer`. */
  startTimer(): void {
    this.clearTimer();
    const answers = new NewestAnswer();
    let known = Date.now();
    const timer = setInterval(async () => {
      const asked = Date.now();
      // Nobody can tell any more whether it is awake.
      if (asked - known > SLEPT) runInAction(() => this.takeState());
      const counts = answers.ask();
      const answer = await this.requestGetLockControlState();
      if (this.timer !== timer || isLost(answer) || !counts(true)) return;
      known = asked;
      runInAction(() => this.follow(stateIn(answer)));
    }, 1000);
    this.timer = timer;
  }

  /** An opening that is under way goes on to its verdict. */
  clearTimer(): void {
    clearInterval(this.timer);
    this.timer = undefined;
  }

  /**
   * Opens the door from afar. Gives the lock's verdict, one of `openDoorResultMsgs`, or nothing where the lock has no
   * more to say.
   */
  async requestSetDoorLockState(password: string): Promise<string | undefined> {
    const sent = Date.now();
    const request = this.getControlRequestParams(this.openDoorCode, { doorPW: this.sent(password) });
    const answer = request && (await this.model.requestShadowUpdate(request));
    if (answer && isUnanswered(answer)) return openDoorResultMsgs.commandLost;
    if (!answer?.ok) return openDoorResultMsgs.noAnswer;
    await new Promise(resolve => setTimeout(resolve, OPENING));
    return this.openingVerdict(sent);
  }

  private async openingVerdict(sent: number): Promise<string | undefined> {
    const asked = Date.now();
    let questions = 0;
    let heard = 0;
    let hasMissed = false;
    let refusals = 0;
    const ask = async (): Promise<StateAnswer> => {
      const earlier = questions++;
      const answer = await this.requestGetLockControlState(asked, true);
      hasMissed = heard < earlier;
      if (answer.ok) heard += 1;
      return answer;
    };
    const { verdict: deciding } = askEverySecond(ANSWERS, ask, answer => {
      refusals = answer.ok || isLost(answer) ? 0 : refusals + 1;
      if (refusals === REFUSALS) return { text: openDoorResultMsgs.commandLost };
      return runInAction(() => this.judge(answer, asked));
    });
    const verdict = await deciding;
    if (!verdict) this.setIsControl(false);
    const { text } = verdict ?? { text: openDoorResultMsgs.noAnswer };
    // It may have opened while nobody heard of it, and be asleep again.
    const hasSlept = Date.now() - sent > OPENING + 1000 * questions + SLEPT;
    const isUnsure = hasSlept ? text !== openDoorResultMsgs.opened : hasMissed && outOfReach.includes(text);
    return isUnsure ? openDoorResultMsgs.commandLost : text;
  }

  private judge(answer: StateAnswer, asked: number): Verdict | undefined {
    if (!answer.ok) return undefined;
    const state = stateIn(answer);
    this.takeState(state);
    if (!state) return { text: openDoorResultMsgs.noAnswer };
    // The answer belongs to no opening, or to another one.
    if (numberOf(answer.data?.timestamp) !== asked) return {};
    const text = this.verdictOf(state);
    return text ? { text } : undefined;
  }

  /** The password as this kind of lock gets it. */
  protected sent(password: string): string {
    return password;
  }

  /** What the poll has found; nothing when the lock is out of reach. */
  protected follow(state?: LockState): void {
    this.takeState(state);
  }

  protected takeState(state?: LockState): void {
    this.isControl = isOn(state?.online) && isOn(state?.door_allow);
  }

  /** Nothing while the lock hasn't decided. */
  protected verdictOf({ online, door_allow, door_status }: LockState): string | undefined {
    const status = numberOf(door_status);
    if ((status === 0 || status === 1) && this.isControl) return openDoorResultMsgs.opened;
    if (!isOn(online)) return openDoorResultMsgs.offline;
    if (status === 2 || (status === 3 && !isOn(door_allow))) return openDoorResultMsgs.wrongPassword;
    return isOn(door_allow) ? undefined : openDoorResultMsgs.notAwake;
  }
}

interface Verdict {
  text?: string;
}

/** No readable reply at all, which says nothing about the lock. */
const isLost = (answer: Answer<unknown>): boolean => !answer.ok && !answer.reply;

const stateIn = (answer: StateAnswer): LockState | undefined =>
  answer.ok ? answer.data?.deviceStates?.[0]?.state : undefined;

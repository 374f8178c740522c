import { runInAction } from "mobx";
import { Loaded } from "../../../../common/Loaded";
import { makeStore } from "../../../../common/makeStore";
import type { AIoTBasePage } from "../../../../common/pages/AIoTBasePage";
import type { Answer } from "../../../../common/Requests";
import type { IrBrand } from "../../remote/IrBrand";
import type { NewRemote } from "../../remote/NewRemote";
import type { IrVirtualDevice } from "../../remote/records";
import { tryCodeSet } from "../../remote/remoteRequests";
import { askCodeSets } from "./codeSets";
import { matchingKeys } from "./matchingKeys";

export const UNSUPPORTED = "抱歉，暂时不支持您的遥控器";

/** A shorter touch is a tap, which does nothing. In milliseconds, as below. */
const PRESS = 200;
/** The time in which the resident can see or hear the appliance react to a code set. */
const REACTION = 2000;

interface Surroundings {
  remote: NewRemote;
  brand: IrBrand;
  /** The kind of the remote. */
  index: number;
  screen: AIoTBasePage;
  /** No code set is left to try. */
  onExhausted(): void;
}

/**
 * Finds the code set that an appliance obeys. While the resident holds the button the blaster sends one after another;
 * they let go when the appliance reacts. A second key of the same code set then makes sure of it.
 */
export class CodeSetTrial {
  /** How many code sets have been tried; the next one stands at this place. */
  indexData = 0;
  /** 0 during the first check, 1 during the second. */
  step: 0 | 1 = 0;
  /** The blaster is sending. */
  mateModalVisible = false;
  /** The resident is asked whether the appliance has reacted. */
  sureModalVisible = false;
  /** The last code set that was sent in the first check: the one to verify, and to bind. */
  stepOneData: unknown = undefined;
  readonly codeSets: Loaded<unknown[]>;

  /** Stands for the press that goes on, so that an answer to an earlier one is told from its own. */
  private hold: object | undefined = undefined;
  private endPressTimer: (() => void) | undefined = undefined;
  private endTrialTimer = () => {};
  private lastTrial: { isOpen: boolean; answered: Promise<void> } | undefined = undefined;

  constructor(private readonly around: Surroundings) {
    this.codeSets = new Loaded(
      () => askCodeSets(around.brand),
      refused => around.screen.tell(refused),
    );
    makeStore(this, {
      plain: ["codeSets", "around", "hold", "endPressTimer", "endTrialTimer", "lastTrial"],
      ref: ["stepOneData"],
    });
  }

  get deviceData(): unknown[] {
    return this.codeSets.data ?? [];
  }

  get virtualDevice(): IrVirtualDevice | undefined {
    return this.around.remote.device;
  }

  get isReady(): boolean {
    return this.codeSets.data !== undefined && this.virtualDevice !== undefined;
  }

  get hasFailed(): boolean {
    return this.codeSets.hasFailed || this.around.remote.hasFailed;
  }

  /** The number of the code set on trial, and how many there are. The second check has one alone. */
  get progress(): [number: number, count: number] {
    return this.step === 0 ? [this.indexData, this.deviceData.length] : [1, 1];
  }

  /** Asks for what the trial needs: the code sets, and a remote to try them with. */
  prepare(): void {
    this.codeSets.load();
    this.around.remote.create();
  }

  /** Asks once more for what hasn't come. */
  retry(): void {
    const { codeSets, around } = this;
    if (codeSets.hasFailed) codeSets.load();
    if (around.remote.hasFailed) around.remote.create();
  }

  press(): void {
    this.endTrialTimer();
    this.hold = {};
    this.endPressTimer = this.around.screen.life.after(PRESS, this.begin);
  }

  release(): void {
    const { hold, endPressTimer } = this;
    this.hold = undefined;
    this.endPressTimer = undefined;
    endPressTimer?.();
    if (!hold || endPressTimer) return;
    this.mateModalVisible = false;
    this.sureModalVisible = true;
  }

  /**
   * The appliance has reacted. Answers whether it has done so in both checks, so that its code set is found. While the
   * first check's answer is still to come the second one has sent nothing, and its candidate may be one that was denied.
   */
  confirm(): boolean {
    if (this.step === 1 && this.stepOneData !== undefined && !this.lastTrial?.isOpen) return true;
    this.step = 1;
    this.sureModalVisible = false;
    return false;
  }

  /** The appliance has not reacted: the next hold goes on with the next code set. */
  deny(): void {
    this.step = 0;
    this.sureModalVisible = false;
  }

  restart(): void {
    this.deny();
    this.indexData = 0;
  }

  closeQuestion(): void {
    this.sureModalVisible = false;
  }

  private begin(): void {
    this.endPressTimer = undefined;
    if (!this.virtualDevice || this.deviceData.length === 0) return;
    this.mateModalVisible = true;
    if (this.step === 0) this.tryNext();
    else this.verify();
  }

  private tryNext(): void {
    const { hold } = this;
    const codeSet = this.nextCodeSet();
    if (codeSet === undefined) return;
    this.indexData += 1;
    const position = this.indexData;
    // Once a later trial has followed, the resident has denied this one, and its answer no longer counts.
    const isLast = () => this.lastTrial === trial;
    const trial = {
      isOpen: true,
      answered: this.send(codeSet).then(answer =>
        runInAction(() => {
          trial.isOpen = false;
          if (answer.ok) {
            if (isLast()) this.stepOneData = codeSet;
            if (this.isHeld(hold)) this.endTrialTimer = this.around.screen.life.after(REACTION, this.goOn);
            return;
          }
          this.around.screen.tell(answer);
          if (isLast() && this.indexData === position) this.indexData -= 1;
          if (this.isHeld(hold)) this.mateModalVisible = false;
        }),
      ),
    };
    this.lastTrial = trial;
  }

  private goOn(): void {
    if (this.mateModalVisible) this.tryNext();
  }

  /** A quick resident is here before the first check's answer, which tells what there is to verify. */
  private async verify(): Promise<void> {
    const { hold } = this;
    await this.lastTrial?.answered;
    if (!this.isHeld(hold)) return;
    const codeSet = this.stepOneData ?? this.nextCodeSet();
    if (codeSet !== undefined) this.send(codeSet);
  }

  /** Whether the same press still goes on, with the blaster sending. */
  private isHeld(hold?: object): boolean {
    return this.mateModalVisible && this.hold === hold;
  }

  private nextCodeSet(): unknown {
    if (this.indexData < this.deviceData.length) return this.deviceData[this.indexData];
    this.hold = undefined;
    this.mateModalVisible = false;
    this.around.screen.showToast(UNSUPPORTED);
    this.around.onExhausted();
    return undefined;
  }

  private send(codeSet: unknown): Promise<Answer<unknown>> {
    const key = matchingKeys(this.around.index).checks[this.step];
    return tryCodeSet(this.virtualDevice?.deviceId ?? "", codeSet, key);
  }
}

import { runInAction } from "mobx";
import { LatestQuestion } from "../../../../common/LatestQuestion";
import { makeStore } from "../../../../common/makeStore";
import { type Answer, isUnanswered } from "../../../../common/Requests";
import type { FeebiIrKey } from "../keys/FeebiIrKey";
import { AirCode } from "../keys/keyCodes";
import type { AirCommand } from "../learning/FeebiIrCodeModel";
import { AirMode, AirStateItem, SWINGING } from "./AirStateItem";

const COOLEST = 16;
const WARMEST = 30;
const DEFAULT_TEMPERATURE = 25;

/**
 * Decides what each key changes. An air conditioner takes its whole state with every key. While it is off it hears its
 * power key alone.
 */
export class AirPageVm {
  readonly airPageStore = new AirStateItem();
  /** What the resident has set, for the modes that heat or cool. */
  private lastTemperature = DEFAULT_TEMPERATURE;
  /** The fixed direction that comes back after swinging. */
  private lastWindDirection = 2;
  /** What the repeater was last told and hasn't refused. */
  private toldPower = 0;
  private readonly commands = new LatestQuestion();

  constructor() {
    makeStore(this, { plain: ["airPageStore", "changes", "commands"] });
  }

  /** Takes a press in; answers true when there is nothing to send. */
  interceptClick(key?: FeebiIrKey): boolean {
    if (!key) return true;
    const { airPageStore: air } = this;
    if (key.keyCode === AirCode.KEY_POWER) {
      air.powerState.currPos = air.isPowerOn ? 0 : 1;
      return false;
    }
    const change = this.changes.get(key.keyCode);
    if (!change) return false;
    return !air.isPowerOn || change() === false;
  }

  /** A change that gives false is refused. */
  private readonly changes = new Map<number | undefined, () => unknown>([
    [AirCode.KEY_MODE, () => this.chgAirMode()],
    [AirCode.KEY_WIND_SPEED, () => this.chgAirSpeed()],
    [AirCode.KEY_WIND_DIRECTION, () => this.chgAirWindDirection()],
    [AirCode.KEY_AUTO_WIND_DIRECTION, () => this.chgAirAutoWindDirection()],
    [AirCode.KEY_TEMP_ADD, () => this.changeTemperature(1)],
    [AirCode.KEY_TEMP_SUB, () => this.changeTemperature(-1)],
  ]);

  private chgAirMode(): void {
    const { modePosStore, modeInfos } = this.airPageStore;
    modePosStore.currPos = (modePosStore.currPos + 1) % modeInfos.length;
    const keepsTemperature = modePosStore.currPos === AirMode.COOL || modePosStore.currPos === AirMode.HEAT;
    this.airPageStore.curTemperature = keepsTemperature ? this.lastTemperature : DEFAULT_TEMPERATURE;
  }

  private chgAirSpeed(): void {
    const { speedPosStore, speedInfos } = this.airPageStore;
    speedPosStore.currPos = (speedPosStore.currPos + 1) % speedInfos.length;
  }

  /** Out of swinging back to the last fixed direction, then on through the others. */
  private chgAirWindDirection(): void {
    const { directionPosStore: direction, directionInfos } = this.airPageStore;
    if (direction.currPos === SWINGING) direction.currPos = this.lastWindDirection;
    else direction.currPos = (direction.currPos % (directionInfos.length - 1)) + 1;
    this.lastWindDirection = direction.currPos;
  }

  private chgAirAutoWindDirection(): void {
    this.airPageStore.directionPosStore.currPos = SWINGING;
  }

  /** At either end the temperature is sent again: the appliance may have missed it. */
  private changeTemperature(by: number): boolean {
    const { airPageStore: air } = this;
    if (air.modePosStore.currPos === AirMode.AUTO) return false;
    air.curTemperature = Math.min(WARMEST, Math.max(COOLEST, air.curTemperature + by));
    this.lastTemperature = air.curTemperature;
    return true;
  }

  /** Takes the answer to the state as it is now. A refused power key would otherwise do the opposite next time. */
  async follow(sent: Promise<Answer<unknown>>): Promise<void> {
    const { power } = this.command;
    const isLatest = this.commands.ask();
    const answer = await sent;
    runInAction(() => {
      if (answer.ok || isUnanswered(answer)) this.toldPower = power;
      if (isLatest()) this.airPageStore.powerState.currPos = this.toldPower;
    });
  }

  /** The state in the gateway's numbers. */
  get command(): AirCommand {
    const { powerState, curTemperature, speedPosStore, directionPosStore, modePosStore } = this.airPageStore;
    const isSwinging = directionPosStore.currPos === SWINGING;
    return {
      power: powerState.currPos,
      temperature: curTemperature,
      windSpeed: speedPosStore.currPos + 1,
      windDirection: isSwinging ? this.lastWindDirection : directionPosStore.currPos,
      autoWindDirection: isSwinging ? 1 : 0,
      mode: modePosStore.currPos + 1,
      state: 0,
    };
  }
}

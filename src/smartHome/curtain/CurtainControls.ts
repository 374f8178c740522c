import { makeObservable, observable, runInAction } from "mobx";
import { Animated, Easing } from "react-native";
import { NewestAnswer } from "../../common/NewestAnswer";
import { showSwitched } from "../switched";

/** What a curtain can be told, in its own numbers. */
export const Curtain = { CLOSE: 0, OPEN: 1, STOP: 2 } as const;
export type CurtainCommand = (typeof Curtain)[keyof typeof Curtain];

/** A curtain's way from wall to wall, in milliseconds. */
const TRAVEL = 4000;

/** A curtain, and the picture that shows where it is. Each smart home reaches its curtains in its own way. */
export abstract class CurtainControls {
  /** How much of the closed curtain shows: 0 for an open window, 1 for a closed one, half while nobody knows. */
  readonly transparency = new Animated.Value(0.5);
  /** A command is out and not answered yet. */
  isControl = false;
  /** The answers to where it is. A command that it obeys outdates them. */
  protected readonly positions = new NewestAnswer();

  constructor(private readonly record: { deviceState?: number | string }) {
    makeObservable(this, { isControl: observable });
  }

  /** Answers whether the curtain obeys. */
  protected abstract send(command: CurtainCommand): Promise<boolean>;

  /** One command at a time: those that come meanwhile are dropped. */
  async controlCurtains(command: CurtainCommand, refused: () => void): Promise<void> {
    if (this.isControl) return;
    runInAction(() => (this.isControl = true));
    const obeys = await this.send(command);
    if (obeys) this.positions.outdate();
    runInAction(() => {
      this.isControl = false;
      if (obeys && command !== Curtain.STOP) showSwitched(this.record, command);
    });
    if (!obeys) refused();
    else if (command === Curtain.STOP) this.transparency.stopAnimation();
    else this.fade(command === Curtain.OPEN ? 0 : 1, TRAVEL);
  }

  protected fade(toValue: number, duration: number): void {
    const easing = Easing.linear;
    Animated.timing(this.transparency, { toValue, duration, easing, useNativeDriver: true }).start();
  }
}

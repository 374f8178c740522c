/*
 * Turns a long press into the report `prepared`. While the finger is down a timer fills the ring
 * step by step; let go too early, and a second timer drains it. The owner sets the lock's state
 * through updateLockState, and only `awaked` lets a press start filling. percent, lockState and
 * isPressing are shared by the timers, the touches and the drawing, so they are observable and
 * change inside actions.
 */
import { action, makeObservable, observable, runInAction } from "mobx";
import { Observer } from "mobx-react";
import { Component, type ReactNode } from "react";
import { Image, Pressable, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { ScreenLife } from "../../../common/ScreenLife";
import disc from "../../images/openLockDisc.png";
import finger from "../../images/openLockFinger.png";
import mask from "../../images/openLockMask.png";
import { LockStateEnum } from "../lock/lockRecords";
import { ProgressRing } from "./ProgressRing";

/** Between two steps of the ring, in milliseconds: it fills in about a second, and a touch in passing opens no door. */
const STEP = 16;
/** In percent of a circle. */
const FILL = 1.5;
/**
 * Draining outruns filling: 60 percent takes 40 steps to fill and 30 to empty, and the 31st falls
 * below zero and ends the timer.
 */
const DRAIN = 2;
/** Five sixths of a circle count as full. */
const FULL = 250 / 3;

/**
 * The label is looked up by state, so a new state needs its text here.
 */
const labels = {
  [LockStateEnum.sleeping]: "长按开锁",
  [LockStateEnum.awaked]: "长按开锁",
  [LockStateEnum.prepared]: "长按开锁",
  [LockStateEnum.requesting]: "开锁中",
  [LockStateEnum.opened]: "已开锁",
};

interface Props {
  /**
   * Called for each state set through updateLockState, and for the `prepared` that the ring
   * reaches by itself.
   */
  stateOnChanged?(state: LockStateEnum): void;
}

/** A ring that fills while it is held. Full, it reports `prepared`: the resident wants the door open. */
export class OpenLockButton extends Component<Props> {
  /**
   * Runs from 0 to FULL, about 83.3, and not to 100.
   */
  percent = 0;
  lockState: LockStateEnum = LockStateEnum.sleeping;
  isPressing = false;
  /**
   * Changes with `awaked` and `sleeping` only. During `requesting` the button may still take
   * touches, but they start nothing, because _onPressIn looks at lockState.
   */
  disabled = true;
  private readonly life = new ScreenLife();
  /**
   * Stops the timer started last. It does nothing until there has been one, so it can be called at
   * any time.
   */
  private stop = (): void => {};

  constructor(props: Props) {
    super(props);
    // The private `fill` and `drain` have to be named in the type argument to be accepted as keys.
    // They are actions because a timer calls them and they change observables.
    makeObservable<this, "fill" | "drain">(this, {
      percent: observable,
      lockState: observable,
      isPressing: observable,
      disabled: observable,
      fill: action,
      drain: action,
    });
  }

  override componentWillUnmount(): void {
    this.life.end();
  }

  updateLockState(state: LockStateEnum, done?: (state: LockStateEnum) => void): void {
    runInAction(() => {
      this.lockState = state;
      // Just these two states empty the ring. With `requesting` it stays full for as long as the
      // door takes to open.
      if (state === LockStateEnum.awaked || state === LockStateEnum.sleeping) {
        this.stop();
        this.percent = 0;
        this.disabled = state === LockStateEnum.sleeping;
      }
    });
    // Told after the action has ended, so a listener finds percent and disabled already settled.
    this.props.stateOnChanged?.(state);
    done?.(state);
  }

  private readonly _onPressIn = (): void => {
    this.setPressing(true);
    // The ring is still `prepared` when the password question was closed without an opening. This
    // empties it and makes it `awaked`, so the next line can start filling with the same press; in
    // the other order it would take two.
    if (this.lockState === LockStateEnum.prepared) this.updateLockState(LockStateEnum.awaked);
    if (this.lockState === LockStateEnum.awaked) this.run(this.fill);
  };

  /** The ring notices at its next step. */
  private readonly _onPressOut = (): void => this.setPressing(false);

  private setPressing(isPressing: boolean): void {
    runInAction(() => {
      this.isPressing = isPressing;
    });
  }

  private run(step: () => void): void {
    // At most one timer runs. With filling and draining both alive, the ring would creep back by
    // half a percent per step.
    this.stop();
    this.stop = this.life.every(STEP, step);
  }

  private readonly fill = (): void => {
    const percent = this.percent + FILL;
    this.percent = Math.min(percent, FULL);
    if (percent >= FULL) {
      // Stopped before the report, so one hold reports `prepared` once. Step 56 gets here with 84
      // percent, which is cut to FULL. A finger lifted just before this step still counts as
      // having held.
      this.stop();
      this.lockState = LockStateEnum.prepared;
      this.props.stateOnChanged?.(this.lockState);
    } else if (!this.isPressing) this.run(this.drain);
  };

  private readonly drain = (): void => {
    const percent = this.percent - DRAIN;
    this.percent = Math.max(percent, 0);
    if (percent < 0 || this.isPressing) this.stop();
  };

  private get dotColour(): string {
    // Sleep comes first, so a finger left on a sleeping lock doesn't turn the dot red.
    if (this.disabled || this.lockState === LockStateEnum.sleeping) return "#3A5534";
    return this.isPressing ? "#FF2E2E" : "white";
  }

  override render(): ReactNode {
    return <Observer>{() => this.renderButton()}</Observer>;
  }

  /**
   * percent is read only in the inner Observer. Its change every 16 ms redraws the arc alone, not
   * the pictures and the label.
   */
  private renderButton(): ReactNode {
    return (
      <Pressable
        accessibilityRole="button"
        disabled={this.disabled}
        style={[styles.button, this.lockState === LockStateEnum.sleeping && styles.asleep]}
        onPressIn={this._onPressIn}
        onPressOut={this._onPressOut}
      >
        {this.lockState !== LockStateEnum.opened && <Image source={mask} style={styles.mask} />}
        <Observer>{() => <ProgressRing radius={122} lineWidth={10} percent={this.percent} />}</Observer>
        <View style={styles.disc}>
          <Image source={disc} style={StyleSheet.absoluteFill} />
          <View style={[styles.dot, { backgroundColor: this.dotColour }]} />
          <Image source={finger} style={styles.finger} />
          <Text style={styles.label}>{labels[this.lockState]}</Text>
        </View>
      </Pressable>
    );
  }
}

/**
 * The button is as wide as the ring inside it: twice the radius of 122 plus the line of 10 makes
 * 254. Change them together.
 */
const styles = StyleSheet.create({
  button: { width: 254, height: 254, justifyContent: "center", alignItems: "center" },
  asleep: { opacity: 0.4 },
  mask: { position: "absolute", width: 246, height: 246 },
  disc: {
    width: 196,
    height: 196,
    justifyContent: "center",
    alignItems: "center",
    gap: 8,
    borderRadius: 98,
    overflow: "hidden",
    backgroundColor: "white",
  },
  dot: { width: 6, height: 6, borderRadius: 3 },
  finger: { width: 72, height: 72 },
  label: { fontSize: 17, color: colours.ink },
});

/*
 * Lets the resident pick how long the next temporary password serves, and hands the choice to
 * whoever opened the screen. The choice lives in the lock's view model, not in the page: a tap on
 * a row writes `validTime`, rendering reads it back, and the start button passes it to
 * `submitOnPress` after closing the screen. The same view model feeds the countdown to the lock's
 * sleep.
 */
import { runInAction } from "mobx";
import { Fragment, type ReactNode } from "react";
import { View } from "react-native";
import { ActionButton } from "../../../common/buttons/ActionButton";
import { colours } from "../../../common/colours";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import { RowLine } from "../../../common/rows/RowLine";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { ChoiceMark } from "../../../common/widgets/ChoiceMark";
import { AIoTWifiLockVM } from "../lock/AIoTWifiLockVM";
import { TempPasswordValidity } from "../lock/lockRecords";
import { leaveWithLock } from "../lock/screens/leaveWithLock";
import { SleepCountdown } from "../lock/screens/SleepCountdown";
import { LockRow } from "./LockRow";

interface ValidityParams extends Params {
  lockVM?: AIoTWifiLockVM;
  deviceId?: string;
  /** Called once the screen has slid away. */
  submitOnPress?(validTime: TempPasswordValidity): void;
}

/**
 * Shown in this order. The values also serve as React keys, so each may appear once.
 */
const choices = [
  { title: "单次使用（1天有效）", value: TempPasswordValidity.onceInOneDay },
  { title: "不限次数（3天有效）", value: TempPasswordValidity.threeDays },
];

/** How long the next temporary password is to serve. */
export class AIoTWifiLockSelectValidTimeListPage extends AIoTBasePage<ValidityParams> {
  override titleLabel = { title: "生成临时密码" };
  /**
   * With the opener's view model a choice outlasts this screen, even when it is left without
   * starting. One built here from `deviceId` goes with the page, and its choice gets out only
   * through `submitOnPress`.
   */
  private readonly lockVM = this.params.lockVM ?? new AIoTWifiLockVM({ deviceId: this.params.deviceId });

  override componentDidMount(): void {
    super.componentDidMount();
    leaveWithLock(this);
  }

  private choose(value: TempPasswordValidity): void {
    runInAction(() => {
      this.lockVM.validTime = value;
    });
  }

  /**
   * Closes first and calls back 300 ms later, so that what the callback opens doesn't meet a
   * screen that is still sliding away. The callback is taken from the params beforehand;
   * `validTime` is read only after the wait.
   */
  private readonly start = async (): Promise<void> => {
    const { submitOnPress } = this.params;
    this.closeScreen();
    await new Promise(resolve => setTimeout(resolve, 300));
    submitOnPress?.(this.lockVM.validTime);
  };

  override renderView(): ReactNode {
    const { lockVM } = this;
    return (
      <View style={styles.page}>
        {choices.map(({ title, value }, place) => {
          // Compared by value, as `onceInOneDay` is 0 and a test for truth would never mark it.
          const checked = value === lockVM.validTime;
          return (
            <Fragment key={value}>
              {place > 0 && <RowLine />}
              <LockRow
                title={title}
                accessibilityRole="radio"
                accessibilityState={{ checked }}
                onPress={() => this.choose(value)}
              >
                <ChoiceMark checked={checked} style={styles.tick} />
              </LockRow>
            </Fragment>
          );
        })}
        <View style={styles.countdown}>
          <SleepCountdown lockVM={lockVM} />
        </View>
        <ActionButton text="开始" style={styles.start} onPress={this.start} />
      </View>
    );
  }
}

/**
 * The automatic top margin pushes the countdown, and the button below it, to the bottom of the
 * page.
 */
const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: colours.ground },
  tick: { width: 20, height: 20 },
  countdown: { alignSelf: "flex-end", marginTop: "auto", margin: 20 },
  start: { height: 50, borderRadius: 0, marginBottom: ScreenUtil.getTabbarSafeHeight() },
}));

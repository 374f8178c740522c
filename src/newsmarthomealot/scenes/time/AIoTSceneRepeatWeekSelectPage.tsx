/*
 * Lets the resident tick weekdays and puts them into the scene editor's store, either as the days
 * of its timer or as the days on which the scene is valid. The ticks live in the page's state,
 * filled once from the store. Only the save button writes them back, so leaving any other way
 * changes nothing.
 */
import { runInAction } from "mobx";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { SceneEditorStore } from "../automation/SceneEditorStore";
import { RepeatType, repeatCode, repeatText, weekdays, weekdaysOf } from "../automation/times/repeatDays";
import { SceneSelectRow } from "./SceneSelectRow";

interface Opening extends Params {
  sceneManageVm?: SceneEditorStore;
  /** Whose days these are: one of `RepeatType`. */
  repeatType?: number;
}

/** The days on which a scene may run, or on which its timer does. */
export class AIoTSceneRepeatWeekSelectPage extends AIoTBasePage<Opening, { days: boolean[] }> {
  override titleLabel = { title: "重复" };
  override rightButton1 = { title: "保存" };
  private readonly store = this.params.sceneManageVm ?? new SceneEditorStore();
  /**
   * Any other value, or none, means the days of the valid time.
   */
  private readonly isTimer = this.params.repeatType === RepeatType.TIMER;

  /**
   * Reads `store` and `isTimer`, so both must be declared above it: class fields are set in order.
   */
  override state = {
    days: weekdaysOf(this.isTimer ? this.store.conditionTimerRepeat : this.store.repeatWeek),
  };

  private toggle(day: number): void {
    this.setState(({ days }) => ({ days: days.map((counts, at) => (at === day ? !counts : counts)) }));
  }

  override _rightBtnPress1(): void {
    const { store, isTimer } = this;
    const repeatType = isTimer ? RepeatType.TIMER : RepeatType.VALID_TIME;
    // For the valid time, unticking Saturday in "00000011" leaves "00000001" and the text "周天".
    const code = repeatCode(this.state.days, repeatType);
    const text = repeatText(code, repeatType);
    // Code and text change in one action, so an observer of the store never sees the new days
    // beside the old text.
    runInAction(() => {
      if (isTimer) Object.assign(store, { conditionTimerRepeat: code, conditionTimerRepeatText: text });
      else Object.assign(store, { repeatWeek: code, weekText: text });
    });
    this.closeScreen();
  }

  override renderView(): ReactNode {
    return (
      <ScrollView>
        {this.isTimer && <Text style={styles.hint}>不勾选将默认只执行一次</Text>}
        {weekdays.map((title, day) => (
          <SceneSelectRow
            key={title}
            title={title}
            isOneOfMany
            isSelect={this.state.days[day]}
            onPress={() => this.toggle(day)}
          />
        ))}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  hint: { paddingHorizontal: 15, paddingVertical: 10, fontSize: 14, color: colours.grey },
});

/*
 * Sets the hour and minute at which a timer starts, on wheels that begin at the present time. The
 * wheels write to plain fields, and saving joins these into one text for the store. The days are
 * chosen on a second page, which gets the same store and saves into it by itself; they therefore
 * stay even when this page is left without saving.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { DateFormat } from "../../../common/DateFormat";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { HourMinutePicker } from "../../../common/pickers/HourMinutePicker";
import { RowLine } from "../../../common/rows/RowLine";
import { SceneEditorStore } from "../automation/SceneEditorStore";
import { RepeatType } from "../automation/times/repeatDays";
import { SceneSelectRow } from "./SceneSelectRow";

interface Opening extends Params {
  sceneManageVm?: SceneEditorStore;
}

/** The time of day at which a timer starts its scene. */
export class AIoTSceneTimingSelectPage extends AIoTBasePage<Opening> {
  override titleLabel = { title: "设定启动时间" };
  override rightButton1 = { title: "保存" };
  override bottomLine = { hidden: true };
  private readonly store = this.params.sceneManageVm ?? new SceneEditorStore();
  /**
   * Read once, so hour and minutes belong to the same moment: two readings around 09:59 could give
   * 09 and 00.
   */
  private readonly opened = Date.now();
  private hour = DateFormat.formatDate(this.opened, "hh");
  private minutes = DateFormat.formatDate(this.opened, "mm");

  override _rightBtnPress1(): void {
    // Opened at 09:05 with the minutes turned on by one, this hands over "09:06".
    this.store.setConditionTimer(`${this.hour}:${this.minutes}`);
    this.closeScreen();
  }

  private readonly openDays = (): void =>
    this.openScreen("AIoTSceneRepeatWeekSelectPage", {
      sceneManageVm: this.store,
      repeatType: RepeatType.TIMER,
    });

  override renderView(): ReactNode {
    return (
      <View>
        <HourMinutePicker
          defaultHour={this.hour}
          defaultMinutes={this.minutes}
          onHourSelected={hour => {
            this.hour = hour;
          }}
          onMinutesSelected={minutes => {
            this.minutes = minutes;
          }}
        />
        <RowLine />
        <SceneSelectRow title="重复" desc={this.store.conditionTimerRepeatText} onPress={this.openDays} />
      </View>
    );
  }
}

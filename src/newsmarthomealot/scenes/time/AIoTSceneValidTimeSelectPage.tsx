/*
 * Chooses the hours in which a scene may run: one of the preset rows, or hours turned on wheels in
 * a sheet. The choice stays in the page's state, taken from the store on opening, until the save
 * button writes it back. The days are edited on another page that saves into the same store at
 * once, so they stay even when the hours here are dropped.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { SceneEditorStore } from "../automation/SceneEditorStore";
import { RepeatType } from "../automation/times/repeatDays";
import { validTimes, validTimeText } from "../automation/times/validTime";
import { SceneSelectRow } from "./SceneSelectRow";
import { ValidTimePanel, type WindowTimes } from "./ValidTimePanel";

interface Opening extends Params {
  sceneManageVm?: SceneEditorStore;
}

/**
 * Holds the wheels' four fields directly, so what the panel reports can be merged by `setState` as
 * it comes.
 */
interface State extends WindowTimes {
  isPicking: boolean;
  /** The place of the chosen row. */
  chosen: number;
  /** What the custom row stands for. The wheels may have been turned since, and then left with "取消". */
  custom: { start: string; end: string };
  /** The same as the row tells it, once the resident has set hours. */
  customText?: string;
}

/** The row of the hours that the resident sets. */
const CUSTOM = validTimes.length - 1;

function stateFor({ validStartTime: start, validEndTime: end }: SceneEditorStore): State {
  const custom = { start, end };
  // A preset is recognised by its text: 18:00:00 to 06:00:00 reads "夜间", which is a row's title.
  // For 19:30:00 to 20:00:00 the text is "19:30~20:00", no title matches, and the custom row is
  // chosen.
  const preset = validTimes.findIndex(({ title }) => title === validTimeText(start, end));
  const whole = { startHour: "00", startMin: "00", endHour: "23", endMin: "59" };
  if (preset >= 0) return { ...whole, isPicking: false, chosen: preset, custom };
  // The seconds are dropped here, as the wheels have none; `confirm` puts them back as ":00".
  const [startHour, startMin] = start.split(":");
  const [endHour, endMin] = end.split(":");
  const wheels = { startHour, startMin, endHour, endMin };
  return { ...wheels, isPicking: false, chosen: CUSTOM, custom, customText: `${start} ~ ${end}` };
}

/** The hours of the day in which a scene may run, and the way to its days. */
export class AIoTSceneValidTimeSelectPage extends AIoTBasePage<Opening, State> {
  override titleLabel = { title: "选择生效时间段" };
  override rightButton1 = { title: "保存" };
  private readonly store = this.params.sceneManageVm ?? new SceneEditorStore();
  override state = stateFor(this.store);

  private readonly confirm = (): void => {
    const { startHour, startMin, endHour, endMin } = this.state;
    const start = `${startHour}:${startMin}`;
    const end = `${endHour}:${endMin}`;
    // Only here do the wheels' values become the custom hours; after a cancel, saving still uses
    // the old `custom`.
    this.setState({
      isPicking: false,
      chosen: CUSTOM,
      custom: { start: `${start}:00`, end: `${end}:00` },
      customText: `${start} ~ ${end}`,
    });
  };

  override _rightBtnPress1(): void {
    const { chosen, custom } = this.state;
    // A row without a window of its own stands for the custom hours.
    const { start, end } = validTimes[chosen].window ?? custom;
    this.store.setValueTime({ activeStart: start, activeEnd: end });
    this.closeScreen();
  }

  private readonly openDays = (): void =>
    this.openScreen("AIoTSceneRepeatWeekSelectPage", {
      sceneManageVm: this.store,
      repeatType: RepeatType.VALID_TIME,
    });

  override renderView(): ReactNode {
    const { chosen, customText, isPicking } = this.state;
    // Tapping the custom row opens the panel without choosing the row. Cancelling closes it but
    // leaves the wheels as they were turned, ready for the next opening.
    return (
      <ScrollView>
        {validTimes.map(({ title, subTitle }, place) => (
          <SceneSelectRow
            key={title}
            title={title}
            subTitle={place === CUSTOM ? (customText ?? subTitle) : subTitle}
            isSelect={place === chosen}
            onPress={() =>
              place === CUSTOM ? this.setState({ isPicking: true }) : this.setState({ chosen: place })
            }
          />
        ))}
        <View style={styles.gap} />
        <SceneSelectRow title="重复" desc={this.store.weekText} onPress={this.openDays} />
        <ValidTimePanel
          visible={isPicking}
          times={this.state}
          onChange={changed => this.setState(changed as State)}
          onCancel={() => this.setState({ isPicking: false })}
          onSure={this.confirm}
        />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({ gap: { height: 10 } });

import { runInAction } from "mobx";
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

interface State extends WindowTimes {
  isPicking: boolean;
}

/** The row of the hours that the resident sets. */
const CUSTOM = validTimes.length - 1;

/** The hours of the day in which a scene may run, and the way to its days. */
export class AIoTSceneValidTimeSelectPage extends AIoTBasePage<Opening, State> {
  override titleLabel = { title: "选择生效时间段" };
  override rightButton1 = { title: "保存" };
  override state: State = { startHour: "00", startMin: "00", endHour: "23", endMin: "59", isPicking: false };
  private readonly store = this.params.sceneManageVm ?? new SceneEditorStore();
  /** What the custom row stands for. The wheels may have been turned since, and then left with "取消". */
  private custom = { start: this.store.validStartTime, end: this.store.validEndTime };

  override componentDidMount(): void {
    super.componentDidMount();
    const { store } = this;
    store.getSceneValidTime(
      {},
      () => this.showStored(),
      () => {},
    );
  }

  private showStored(): void {
    const { start, end } = this.custom;
    const preset = validTimes.findIndex(({ title }) => title === validTimeText(start, end));
    if (preset >= 0) {
      this.select(preset);
      return;
    }
    this.select(CUSTOM, `${start} ~ ${end}`);
    const [startHour, startMin] = start.split(":");
    const [endHour, endMin] = end.split(":");
    this.setState({ startHour, startMin, endHour, endMin });
  }

  private select(chosen: number, subTitle?: string): void {
    runInAction(() => {
      this.store.sceneValidTimeData.forEach((row, index) => {
        row.isSelect = index === chosen;
        if (row.isSelect && subTitle) row.subTitle = subTitle;
      });
    });
  }

  private readonly confirm = (): void => {
    const { startHour, startMin, endHour, endMin } = this.state;
    const start = `${startHour}:${startMin}`;
    const end = `${endHour}:${endMin}`;
    this.custom = { start: `${start}:00`, end: `${end}:00` };
    this.select(CUSTOM, `${start} ~ ${end}`);
    this.setState({ isPicking: false });
  };

  override _rightBtnPress1(): void {
    const { store, custom } = this;
    const chosen = store.sceneValidTimeData.findIndex(({ isSelect }) => isSelect);
    const { start, end } = validTimes[chosen]?.window ?? custom;
    runInAction(() => {
      store.validStartTime = start;
      store.validEndTime = end;
      store.validTimeText = validTimeText(start, end);
    });
    this.closeScreen();
  }

  private readonly openDays = (): void =>
    this.openScreen("AIoTSceneRepeatWeekSelectPage", {
      sceneManageVm: this.store,
      repeatType: RepeatType.VALID_TIME,
    });

  override renderView(): ReactNode {
    const { sceneValidTimeData, weekText } = this.store;
    return (
      <ScrollView>
        {sceneValidTimeData.map((row, index) => (
          <SceneSelectRow
            key={row.title}
            item={row}
            onPress={() => (index === CUSTOM ? this.setState({ isPicking: true }) : this.select(index))}
          />
        ))}
        <View style={styles.gap} />
        <SceneSelectRow item={{ title: "重复" }} desc={weekText} onPress={this.openDays} />
        <ValidTimePanel
          visible={this.state.isPicking}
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

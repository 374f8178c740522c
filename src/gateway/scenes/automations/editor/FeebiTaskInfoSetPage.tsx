/*
 * Edits one automation in a form whose values live in a `TaskEdit`, not in the page's own state.
 * The screens opened from here get the present choice as parameters and hand the new one back
 * through the setters of `edit.info`, which the form reads again when it is drawn. An automation
 * that the gateway knows is loaded first, and both the form and the save button wait for its data.
 * Saving and deleting share `change`, which leaves the page only when `submit` reports success.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { colours } from "../../../../common/colours";
import { Loaded } from "../../../../common/Loaded";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import type { Answer } from "../../../../common/Requests";
import { ChoiceRow } from "../../../../common/rows/ChoiceRow";
import { TextInputRow } from "../../../../common/rows/TextInputRow";
import { TextRow } from "../../../../common/sheets/TextRow";
import { LoadedView } from "../../../../common/views/LoadedView";
import { GatewayChange, markChanged } from "../../../../smartHome/gatewayChanges";
import type { FeebiTask } from "../FeebiTask";
import { FeebiOneConditionDialog } from "../trigger/FeebiOneConditionDialog";
import { isClimate, SensirionType } from "../triggers";
import { TaskType } from "./FeebiTaskBean";
import { TaskEdit } from "./TaskEdit";

interface TaskParams extends Params {
  /** The automation to change; without it a new one is made. */
  linkage?: FeebiTask;
  /** All automations of the opener, whose names are taken. */
  allTask: FeebiTask[];
  editTaskResult?(): unknown;
  /** The home shows automations, too. */
  taskHomeFresh?(): unknown;
}

/**
 * Used for the field's limit and for the hint that tells of it, so that the two can't disagree.
 */
const NAME_LIMIT = 12;
const UNSURE = "暂未确认保存结果，自动化可能已按新设置开启，请重新保存";
/** Stands for no device, or no scene. */
const NONE = -999;

/**
 * The keys are the very texts that the dialog offers, in this order, so the timer is the one it
 * proposes. `chooseKind` compares with the text itself: a key that is reworded has to change
 * there, too.
 */
const triggerKinds = { 定时启动: TaskType.time, 某个设备触发: TaskType.device };
type TriggerKind = keyof typeof triggerKinds;

/** An automation: its name, what sets it off, and the scene that it runs. */
export class FeebiTaskInfoSetPage extends CommunityBasePage<TaskParams, { isChoosing: boolean }> {
  override titleLabel = { title: "自动化设置" };
  override state = { isChoosing: false };
  /**
   * Made once from the parameters and kept as long as the page: what the resident has filled in
   * survives each new drawing.
   */
  private readonly edit = new TaskEdit(this.params.linkage);
  private readonly detail = new Loaded(() => this.edit.load());

  override componentDidMount(): void {
    super.componentDidMount();
    // An automation with neither `taskId` nor `taskID`, or with an empty one, counts as new and
    // has nothing to ask the gateway for.
    if (this.edit.isLive) this.afterOpening(this.detail.load);
  }

  /** What the gateway hasn't told yet would be lost with a save. */
  protected override bar() {
    return this.edit.isLive && !this.detail.data ? {} : { rightButton1: { title: "保存" } };
  }

  override _rightBtnPress1(): unknown {
    const { allTask, linkage } = this.params;
    // Its own name isn't taken, or saving under an unchanged name would be refused. This checks
    // the opener's list, which may be old by now; `TaskEdit.save` checks again with the names that
    // the gateway tells.
    const taken = allTask.map(({ taskName }) => taskName).filter(name => name !== linkage?.taskName);
    const fault = this.edit.info.faultBeside(taken);
    return fault ? this.showToast(fault) : this.change(this.edit.save(), "添加");
  }

  private readonly delete = async (): Promise<void> => {
    if (await this.asks({ title: "", text: "请确认是否删除", yes: "删除" }))
      await this.change(this.edit.delete(), "删除");
  };

  /** `what` is done, in the resident's words. */
  private async change(request: Promise<Answer<unknown>>, what: "添加" | "删除"): Promise<void> {
    const { editTaskResult, taskHomeFresh } = this.params;
    // The callbacks are optional, but the mark is set whether or not the opener gave them.
    const reload = () => {
      editTaskResult?.();
      taskHomeFresh?.();
      markChanged(GatewayChange.automations);
    };
    const otherwise = `${what}失败`;
    // A save can end unsure although the gateway has taken it, for example when the server's
    // record couldn't be kept, so the text mustn't say that nothing changed. A delete is looked up
    // again before `TaskEdit` counts it as failed.
    const lost = what === "添加" ? UNSURE : otherwise;
    if (!(await this.submit(request, { otherwise, lost, reload }))) return;
    this.closeScreen();
    this.showToast(`${what}成功`);
  }

  private readonly chooseKind = (kind: TriggerKind): void => {
    const { info } = this.edit;
    // Both are read before `chooseType` runs, so what the next screen opens at doesn't depend on
    // what that does to them.
    const { taskTimer, taskDevice } = info;
    this.setState({ isChoosing: false });
    info.chooseType(triggerKinds[kind]);
    if (kind === "定时启动") {
      this.openScreen("FeebiTaskTimer", {
        deviceTiming: taskTimer ? { week: taskTimer.workMode, h: taskTimer.h, m: taskTimer.m } : {},
        getSelectedTimerInfo: info.setTimer,
      });
      return;
    }
    // Only a climate device passes a `sensirionType`, humidity where none is known. For a door,
    // spreading `false` adds nothing, and it passes just { condition: 2, data: 0 }, for example.
    const { condition, data, sensirionType = SensirionType.humidity } = taskDevice ?? {};
    this.openScreen("FeebiTaskCondition", {
      uId: taskDevice?.uId ?? NONE,
      passInfo: taskDevice ? { condition, data, ...(isClimate(taskDevice) && { sensirionType }) } : {},
      getSelectDeviceInfo: info.setDevice,
    });
  };

  private readonly chooseScene = (): void => {
    // Taken off `info` and called by another screen, so this setter, like those for timer and
    // device, must work without `info` as its `this`.
    const { taskScene, setScene } = this.edit.info;
    this.openScreen("FeebiTaskSence", { senceId: taskScene?.senceID ?? NONE, getSelectedSence: setScene });
  };

  override renderView(): ReactNode {
    if (!this.edit.isLive) return this.renderForm();
    return <LoadedView of={this.detail}>{() => this.renderForm()}</LoadedView>;
  }

  private renderForm(): ReactNode {
    const { info, isLive } = this.edit;
    return (
      <ScrollView keyboardShouldPersistTaps="handled">
        <TextInputRow
          title="名称"
          placeholder={`请输入联动名称(最多${NAME_LIMIT}个字)`}
          maxLength={NAME_LIMIT}
          textInputFontSize={15}
          textInputValue={info.taskName}
          enableLineTop={false}
          style={styles.name}
          onChangeText={info.setName}
          onClearText={() => info.setName("")}
        />
        <ChoiceRow
          label="触发条件"
          value={info.conditionName}
          placeholder="前往设置"
          onPress={() => this.setState({ isChoosing: true })}
        />
        <ChoiceRow
          label="联动场景"
          value={info.taskScene?.senceName}
          placeholder="前往设置"
          onPress={this.chooseScene}
        />
        {isLive && <TextRow text="删除" color={colours.green} style={styles.delete} onPress={this.delete} />}
        {this.state.isChoosing && (
          <FeebiOneConditionDialog
            options={Object.keys(triggerKinds) as TriggerKind[]}
            onSureClick={this.chooseKind}
            onCancleClick={() => this.setState({ isChoosing: false })}
          />
        )}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  name: { height: 50, backgroundColor: "white" },
  delete: { marginTop: 10, backgroundColor: "white" },
});

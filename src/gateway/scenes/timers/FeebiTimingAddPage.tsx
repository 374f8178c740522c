/*
 * Sets the time, weekdays and action of a timer, and saves or deletes it. The screen only checks
 * that the choice is complete and shows the outcome; `TimerEdit` holds what is chosen and does the
 * requests. Saving and deleting both run through `change`, which has the list beneath refreshed,
 * and closes the screen only on success.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";
import type { Params } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import type { Answer } from "../../../common/Requests";
import { TextRow } from "../../../common/sheets/TextRow";
import { Touch } from "../../../common/Touch";
import { TimeArea } from "../time/TimeArea";
import type { DeviceTiming, TimingDevice } from "./FeebiTimer";
import { TimerActionRow } from "./TimerActionRow";
import { TimerEdit } from "./TimerEdit";

interface Opening extends Params {
  device: TimingDevice;
  /** The timer to change; without it a new one is made. */
  deviceTiming?: DeviceTiming;
  deviceTimingRefresh?(changed: boolean): void;
}

/** Sets a timer of a device. */
export class FeebiTimingAddPage extends CommunityBasePage<Opening> {
  override rightButton1 = { title: "完成" };
  /**
   * One edit for as long as the screen lives. It remembers whether the old timer is deleted
   * already and which timers there were before, so a second press after a failure goes on where
   * the first stopped.
   */
  private readonly edit = new TimerEdit(this.params.device, this.params.deviceTiming);

  protected override stackHeader() {
    return {
      title: this.params.deviceTiming ? "编辑定时" : "添加定时",
      headerLeft: () => (
        <Touch style={styles.cancel} onPress={() => this.closeScreen()}>
          <Text style={styles.cancelText}>取消</Text>
        </Touch>
      ),
    };
  }

  override _rightBtnPress1(): unknown {
    const { action, time } = this.edit;
    // Both checks come before `save`, as that may delete the old timer: an incomplete choice has
    // to end here, without any request.
    if (!action) return this.showToast("请选择执行动作");
    if (!time.repeatDate) return this.showToast("请选择日期");
    // A changed timer is reported as "添加" too, since it is deleted and then added anew.
    return this.change(this.edit.save(action), "添加");
  }

  /** `what` is done, in the resident's words. */
  private async change(request: Promise<Answer<unknown>>, what: string): Promise<void> {
    // Whatever comes of it, the list beneath shows what the gateway has now; also when this screen has been left.
    const answered = request.finally(() => this.params.deviceTimingRefresh?.(true));
    // After a failure the screen stays open with its choices, so that the resident can press
    // again.
    if (!(await this.submit(answered))) return;
    this.closeScreen();
    this.showToast(`${what}成功`);
  }

  override renderView(): ReactNode {
    const { deviceTiming } = this.params;
    return (
      <ScrollView bounces={false}>
        <TimeArea choice={this.edit.time}>
          <TimerActionRow edit={this.edit} />
        </TimeArea>
        {deviceTiming && (
          <TextRow
            text="删除"
            color={colours.green}
            style={styles.delete}
            onPress={() => this.change(this.edit.delete(deviceTiming), "删除")}
          />
        )}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  cancel: { height: 40, justifyContent: "center", paddingHorizontal: 15 },
  cancelText: { fontSize: 16, color: colours.green },
  delete: { marginVertical: 10, backgroundColor: "white" },
});

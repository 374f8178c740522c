/*
 * Lets the resident set time and days in a `TimeChoice`, which `TimeArea` gets to show and this
 * page reads when the button in the bar is pressed. Until then the opener learns nothing, so going
 * back leaves its timer as it was.
 */
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { TimeArea } from "../../time/TimeArea";
import { TimeChoice } from "../../time/TimeChoice";
import type { TaskTimer } from "../triggers";

interface TimerParams extends Params {
  /** What counts so far; empty where nothing does. */
  deviceTiming: ConstructorParameters<typeof TimeChoice>[0];
  getSelectedTimerInfo(timer: TaskTimer): void;
}

/** Chooses the time and the weekdays at which an automation runs. */
export class FeebiTaskTimer extends CommunityBasePage<TimerParams> {
  override titleLabel = { title: "定时启动" };
  override rightButton1 = { title: "完成" };
  private readonly choice = new TimeChoice(this.params.deviceTiming);

  override _rightBtnPress1(): void {
    const { repeatDate, workMode, h, m } = this.choice;
    // Without a day the page stays open, and no timer is handed over.
    if (!repeatDate) {
      this.showToast("请选择日期");
      return;
    }
    this.closeScreen();
    this.params.getSelectedTimerInfo({ workMode, h, m });
  }

  override renderView(): ReactNode {
    return (
      <ScrollView bounces={false}>
        <TimeArea choice={this.choice} />
      </ScrollView>
    );
  }
}

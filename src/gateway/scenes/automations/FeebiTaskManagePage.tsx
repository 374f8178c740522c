import type { ReactNode } from "react";
import { keepFresh } from "../../../common/keepFresh";
import { PagedList } from "../../../common/lists/PagedList";
import { PagedListView } from "../../../common/lists/PagedListView";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { CommonNoDataView } from "../../../common/views/CommonNoDataView";
import noDevice from "../../../newsmarthomealot/images/noDevice.png";
import { GatewayChange, markChanged } from "../../../smartHome/gatewayChanges";
import type { FeebiTask } from "./FeebiTask";
import { FeebiTaskItemView } from "./FeebiTaskItemView";
import { FeebiTaskVm } from "./FeebiTaskVm";

/** The automations of the house, to be made, changed, and turned on and off. */
export class FeebiTaskManagePage extends CommunityBasePage {
  override titleLabel = { title: "自动化管理" };
  private readonly vm = new FeebiTaskVm();
  private readonly list = new PagedList<FeebiTask>(
    async () => {
      await this.vm.getTaskList();
      return this.vm.hasFailed ? undefined : this.vm.taskList;
    },
    { whole: true },
  );

  override componentDidMount(): void {
    super.componentDidMount();
    keepFresh(this, this.list.lookAgain);
  }

  /** A new automation would replace one of the same name, so the names have to be known first. */
  protected override bar() {
    return this.vm.isKnown ? { rightButton1: { title: "添加" } } : {};
  }

  override _rightBtnPress1(): void {
    this.edit();
  }

  private readonly edit = (linkage?: FeebiTask): void =>
    this.openScreen("FeebiTaskInfoSetPage", {
      linkage,
      allTask: this.vm.taskList,
      editTaskResult: this.list.reload,
    });

  /** Only what the gateway has can be turned on; the rest has to be finished first. */
  private readonly turn = async (task: FeebiTask): Promise<void> => {
    if (!task.taskId) this.edit(task);
    // The home shows the automation, too.
    else if (!(await this.vm.switchTaskState(task, () => markChanged(GatewayChange.automations))))
      this.list.reload();
  };

  override renderView(): ReactNode {
    return (
      <PagedListView
        list={this.list}
        numColumns={2}
        keyExtractor={({ tId, taskName }) => String(tId ?? taskName)}
        row={task => (
          <FeebiTaskItemView
            linkageInfo={task}
            linkageBgColor="white"
            top={16}
            onItemClick={this.edit}
            onSwitchButtonClick={this.turn}
          />
        )}
        empty={<CommonNoDataView imageuRL={noDevice} startText="您暂未设置自动化" />}
        end=""
      />
    );
  }
}

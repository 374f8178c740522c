/*
 * Shows the house's automations as cards in a row that scrolls sideways, with a last card for a
 * new one. Editing is open to managers and switching to members, each through its own guard. How
 * far the automations and the devices have loaded decides whether the cards, a wait or a line for
 * trying again is shown.
 */
import { observer } from "mobx-react";
import { Image, ScrollView } from "react-native";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import { RetryLine } from "../../../../common/views/RetryLine";
import { WaitingView } from "../../../../common/views/WaitingView";
import type { FeebiTask } from "../../../scenes/automations/FeebiTask";
import { cardSize, FeebiTaskItemView } from "../../../scenes/automations/FeebiTaskItemView";
import type { GatewayHome } from "../stores/GatewayHome";
import { asManager, asMember } from "./allowed";
import add from "./images/smartAddSence.png";

/** The house's automations side by side, and the way to a new one. */
export const AutomationStrip = observer(function AutomationStrip({ home }: { home: GatewayHome }) {
  const { taskVm, deviceVm } = home;
  const { taskList, isKnown, isFresh, hasFailed } = taskVm;

  // Without a task the screen opens for a new automation: `linkage` is then left out altogether,
  // not passed as undefined.
  const edit = (task?: FeebiTask) =>
    asManager(home, () =>
      home.openScreen("FeebiTaskInfoSetPage", {
        allTask: taskList,
        taskHomeFresh: home.refreshtask,
        ...(task && { linkage: task }),
      }),
    );
  // After a refused switch the list is loaded again.
  const turn = async (task: FeebiTask) => {
    if (!(await taskVm.switchTaskState(task))) home.refreshtask();
  };
  // A task without a `taskId` can't be switched, so its button leads to editing, which takes a
  // manager.
  const onSwitchButtonClick = (task: FeebiTask) =>
    task.taskId ? asMember(home, () => turn(task)) : edit(task);

  // Failed devices count as a failure of the automations too, unless a main device is known.
  const isHouseMissing = deviceVm.state === "failed" && !deviceVm.isHaveMainDevice;
  const failure = (isHouseMissing || hasFailed) && (
    <RetryLine text="自动化加载失败" onRetry={home.refreshtask} />
  );
  // A list that isn't known yet gives way to the failure, and otherwise to the wait. Once it is
  // known it stays on screen, even when empty, and a failure only goes in front of its cards.
  if (!isKnown) {
    if (failure) return failure;
    if (isFresh || deviceVm.state === "loading") return <WaitingView />;
  }
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.cards}
    >
      {failure}
      {taskList.map(task => (
        <FeebiTaskItemView
          key={task.tId ?? task.taskName}
          linkageInfo={task}
          onItemClick={edit}
          onSwitchButtonClick={onSwitchButtonClick}
        />
      ))}
      <Touch accessibilityLabel="添加自动化" onPress={() => edit()}>
        <Image source={add} style={styles.add} />
      </Touch>
    </ScrollView>
  );
});

const styles = makeStyles(() => ({
  cards: { paddingHorizontal: 2.5, paddingVertical: 15 },
  add: { ...cardSize, marginHorizontal: 12.5, resizeMode: "contain" },
}));

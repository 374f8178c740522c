import { runInAction } from "mobx";
import { indicate } from "../../../common/indicator";
import { LatestQuestion } from "../../../common/LatestQuestion";
import { makeStore } from "../../../common/makeStore";
import { isUnanswered } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { shared } from "../../../common/shared";
import { NetworkManager } from "../../../host/NetworkManager";
import { FB } from "../../../smartHome/FB";
import { houseKnown } from "../../base/houseKnown";
import { houseIds } from "../../base/requests/feibitRequest";
import { sameHouse } from "../../base/requests/sameHouse";
import { exampleTasks, type FeebiTask } from "./FeebiTask";
import { FeebiTaskModel } from "./FeebiTaskModel";
import { mergedTasks } from "./mergedTasks";

/** The automations of the house. */
export class FeebiTaskVm {
  taskList: FeebiTask[] = [];
  /** The list is on its way. */
  isFresh = false;
  /** The last load came to nothing; the list is that from before. */
  hasFailed = false;

  private readonly model = new FeebiTaskModel();
  private readonly questions = new LatestQuestion();

  constructor() {
    makeStore(this, { plain: ["model", "questions"], ref: ["taskList"] });
  }

  /** Only the latest load counts, and only while the house is still the one that it was for. */
  async getTaskList(): Promise<void> {
    const isLatest = this.questions.ask();
    this.isFresh = true;
    this.hasFailed = false;
    await houseKnown();
    const isHere = sameHouse();
    const tasks = FB().isAddMaster === false ? exampleTasks.map(shared<FeebiTask>) : await this.loadTasks();
    if (!isLatest()) return;
    runInAction(() => {
      this.isFresh = false;
      this.hasFailed = !tasks || !isHere();
      if (tasks && !this.hasFailed) this.taskList = tasks;
    });
  }

  private async loadTasks(): Promise<FeebiTask[] | undefined> {
    const isHere = sameHouse();
    const tasks = await this.model.getAllTask();
    if (!tasks.ok || !isHere()) return undefined;
    const mirrors = await this.model.getAllTaskFromServer();
    return mirrors.ok ? mergedTasks(listFrom(tasks.data), mirrors.data) : undefined;
  }

  /**
   * Turns an automation on or off, from what the resident sees; answers whether the list holds then: the gateway may not
   * have said what the automation is now, and a list that has come meanwhile may be older than the change.
   * `answered` runs once the gateway has replied, well or not.
   */
  async switchTaskState(task: FeebiTask, answered = () => {}): Promise<boolean> {
    const house = houseIds();
    const isHere = sameHouse();
    const endIndicator = indicate(NetworkManager);
    const wanted = Number(task.status) > 0 ? 0 : 1;
    let status = await this.turnOver(task, wanted);
    // Somebody else had switched it before.
    if (status !== undefined && status !== wanted && isHere())
      status = await this.turnOver(task, wanted, status);
    answered();
    if (status !== undefined) runInAction(() => (task.status = status));
    const isKept = status !== undefined && (await this.tellServer(task, house));
    endIndicator();
    NetworkManager.logErrorMsg({ desc: isKept && status === wanted ? "操作成功" : "操作失败" });
    return status !== undefined && !this.isFresh && this.taskList.includes(task);
  }

  /**
   * The gateway can only turn an automation the other way. Gives what it is then: after a refusal what it was `before`,
   * and nothing where nobody knows.
   */
  private async turnOver(task: FeebiTask, wanted: number, before?: number): Promise<number | undefined> {
    const answer = await this.model.switchTaskState(task);
    if (answer.ok) return Number(answer.data?.taskEnable ?? wanted);
    return isUnanswered(answer) ? undefined : before;
  }

  /** The gateway's own list doesn't say which automations are on. */
  private async tellServer(
    { taskName, status }: FeebiTask,
    house: ReturnType<typeof houseIds>,
  ): Promise<boolean> {
    const { ok } = await this.model.keepRecord([taskName], house, (known = {}) => {
      const { deviceType = "", zoneType = "", deviceName = "", deviceNo, sceneName, sceneNo } = known;
      const trigger = { deviceType, zoneType, deviceName, deviceNo };
      return { name: taskName, taskId: taskName, srcType: 2, status, ...trigger, sceneName, sceneNo };
    });
    return ok;
  }

  clearAll(): void {
    this.questions.forget();
    this.taskList = [];
    this.isFresh = false;
    this.hasFailed = false;
  }
}

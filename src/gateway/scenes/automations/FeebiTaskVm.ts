import { runInAction } from "mobx";
import { indicate, toast } from "../../../common/indicator";
import { Loaded } from "../../../common/Loaded";
import { makeStore } from "../../../common/makeStore";
import { type Answer, isUnanswered, NO_REPLY, type Refused } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { shared } from "../../../common/shared";
import { whole } from "../../../common/whole";
import { NetworkManager } from "../../../host/NetworkManager";
import { FB } from "../../../smartHome/FB";
import { houseKnown } from "../../base/houseKnown";
import { houseIds } from "../../base/requests/feibitRequest";
import { sameHouse } from "../../base/requests/sameHouse";
import { exampleTasks, type FeebiTask } from "./FeebiTask";
import { FeebiTaskModel } from "./FeebiTaskModel";
import { mergedTasks } from "./mergedTasks";

const unanswered: Refused = { ok: false, desc: NO_REPLY };

/** The automations of the house. */
export class FeebiTaskVm {
  /** Nothing before they are first asked for. */
  private tasks?: Loaded<FeebiTask[]> = undefined;
  private readonly model = new FeebiTaskModel();

  constructor() {
    makeStore(this, { plain: ["model"], ref: ["tasks"] });
  }

  get taskList(): FeebiTask[] {
    return this.tasks?.data ?? [];
  }

  /** The house has these automations, or none: the list has arrived. Later looks take nothing of that away. */
  get isKnown(): boolean {
    return this.tasks?.data !== undefined;
  }

  /** The list is on its way for the first time. */
  get isFresh(): boolean {
    return this.tasks !== undefined && !this.isKnown && !this.hasFailed;
  }

  /** The last load came to nothing; the list is that from before. */
  get hasFailed(): boolean {
    return this.tasks?.hasFailed ?? false;
  }

  getTaskList(): Promise<void> {
    this.tasks ??= new Loaded(() => this.loadTasks());
    return this.tasks.load();
  }

  /** What comes when the house isn't the same any more is no answer. */
  private async loadTasks(): Promise<Answer<FeebiTask[]>> {
    await houseKnown();
    if (FB().isAddMaster === false) return { ok: true, data: exampleTasks.map(shared<FeebiTask>), reply: {} };
    const isHere = sameHouse();
    const tasks = await this.model.getAllTask();
    if (!tasks.ok || !isHere()) return unanswered;
    const mirrors = await this.model.getAllTaskFromServer();
    if (!mirrors.ok || !isHere()) return unanswered;
    return { ...mirrors, data: mergedTasks(listFrom(tasks.data), mirrors.data) };
  }

  /**
   * Turns an automation on or off, from what the resident sees; answers whether the list holds then: the gateway may not
   * have said what the automation is now, and a list that has come meanwhile, or is to come, may be older than the change.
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
    toast(NetworkManager, isKept && status === wanted ? "操作成功" : "操作失败");
    return status !== undefined && this.taskList.includes(task) && !this.tasks?.outdate();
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
      const { deviceType = "", zoneType = "", deviceName = "" } = known;
      const { deviceNo, sceneName, sceneNo } = whole(known);
      const trigger = { deviceType, zoneType, deviceName, deviceNo };
      return { name: taskName, taskId: taskName, srcType: 2, status, ...trigger, sceneName, sceneNo };
    });
    return ok;
  }

  clearAll(): void {
    this.tasks = undefined;
  }
}

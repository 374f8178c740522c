import { runInAction } from "mobx";
import { Loaded } from "../../common/Loaded";
import { makeStore } from "../../common/makeStore";
import { NewestAnswer } from "../../common/NewestAnswer";
import { listed } from "../../common/replies";
import { aiotUserId, currentGroupId } from "../../smartHome/FB";
import { isAllowed } from "../base/isAllowed";
import { SceneItem } from "../base/SceneItem";
import { AutomationType } from "./automation/AutomationRecord";
import { type AutomationListItem, SceneService, type SceneTemplate } from "./SceneService";

interface SceneSection {
  sectionName: string;
  scenes: SceneItem[];
}

/** By the type of their automations, in the order shown. Automations of other types are managed elsewhere. */
const sections: [type: number, name: string][] = [
  [AutomationType.MANUAL, "手动触发"],
  [AutomationType.AUTOMATIC, "自动触发"],
  [AutomationType.BOTH, "多重触发"],
];

/** The scenes and automations of the current family group that the user may use, and those recommended to it. */
export class SceneListStore {
  smartHomeSceneList: SceneItem[] = [];
  /** They have arrived. Until then an empty list doesn't tell of a home without scenes. */
  isLoaded = false;
  /** They were asked for and didn't arrive. Another try isn't a failure yet. */
  hasFailed = false;

  readonly homeSceneModel = new SceneService();
  readonly templates: Loaded<SceneTemplate[]>;
  private readonly lists = new NewestAnswer();
  /** The group that the templates were recommended to: they may name its devices. */
  private templateGroup = "";

  constructor() {
    this.templates = new Loaded(() => {
      const group = { userId: aiotUserId(), familyGroupId: currentGroupId() };
      return listed(this.homeSceneModel.getSceneTemplateList(group));
    });
    makeStore(this, {
      plain: ["homeSceneModel", "templates", "lists", "templateGroup"],
      shallow: ["smartHomeSceneList"],
    });
  }

  /** The list by type, without empty sections. */
  get sceneGroupData(): SceneSection[] {
    return sections
      .map(([type, sectionName]) => ({
        sectionName,
        scenes: this.smartHomeSceneList.filter(({ automaticType }) => automaticType === type),
      }))
      .filter(({ scenes }) => scenes.length > 0);
  }

  /** What stands stays until the list has come. */
  async getAllScene(body: { userId: string; familyGroup: string }): Promise<void> {
    const counts = this.lists.ask();
    this.hasFailed = false;
    const answer = await listed(this.homeSceneModel.queryScenes(body));
    if (body.familyGroup !== currentGroupId() || !counts(answer.ok)) return;
    runInAction(() => {
      this.hasFailed = !answer.ok;
      if (answer.ok) this.take(answer.data);
    });
  }

  getSceneTemplateList(): Promise<void> {
    if (this.templateGroup !== currentGroupId()) this.templates.take([]);
    this.templateGroup = currentGroupId();
    return this.templates.load();
  }

  /** What has been switched since is newer than any list that is still on its way. */
  outdate(): void {
    this.lists.outdate();
  }

  clearAll(): void {
    // It may be for another user.
    this.outdate();
    this.smartHomeSceneList = [];
    this.isLoaded = false;
    this.hasFailed = false;
  }

  /** An automation that was there before keeps its entry: a command that is under way lands on what is shown. */
  private take(list: AutomationListItem[]): void {
    this.isLoaded = true;
    const known = new Map(this.smartHomeSceneList.map(item => [item.automaticId, item]));
    this.smartHomeSceneList = list.filter(isAllowed).map(sent => {
      const { automaticId, automaticName, deviceId, icon } = sent;
      return Object.assign(known.get(automaticId) ?? new SceneItem(), {
        automaticId,
        automaticName,
        automaticType: Number(sent.automaticType),
        automaticState: Number(sent.automaticState),
        deviceId,
        icon,
        devCount: sent.devCount ?? 0,
      });
    });
  }
}

import { makeAutoObservable, observableShallow } from "mobx";
import type { DoneCallback } from "../../common/callbacks";
import { listFrom } from "../../common/replies";
import { currentGroupId } from "../home/base/FB";
import { isAllowed } from "../home/base/isAllowed";
import { LatestQuestion } from "../home/base/LatestQuestion";
import { SceneItem } from "../home/base/SceneItem";
import { type AutomationListItem, SceneService } from "./SceneService";

/** The scenes and automations of the current family group that the user may use. */
export class SceneListStore {
  smartHomeSceneList: SceneItem[] = [];
  /** They have arrived. Until then an empty list doesn't tell of a home without scenes. */
  isLoaded = false;
  /** They didn't arrive when they were last asked for. */
  hasFailed = false;

  readonly homeSceneModel = new SceneService();
  private readonly lists = new LatestQuestion();

  constructor() {
    makeAutoObservable<this, "lists">(
      this,
      { smartHomeSceneList: observableShallow, homeSceneModel: false, lists: false },
      { autoBind: true },
    );
  }

  /** Loads the list and answers it unfiltered, or nothing when that failed. */
  getAllScene(
    body: { userId: string; familyGroup: string },
    callback?: (list?: AutomationListItem[]) => void,
  ): Promise<void> {
    const isLatest = this.lists.ask();
    return this.homeSceneModel.getAllSence(body, (_, list) => {
      if (isLatest() && body.familyGroup === currentGroupId()) {
        this.hasFailed = !list;
        if (list) this.take(list);
      }
      callback?.(list ?? undefined);
    });
  }

  controlScene(body: object, callback: DoneCallback): Promise<void> {
    return this.homeSceneModel.controlScene(body, callback);
  }

  setLinkageState(body: object, callback: DoneCallback): Promise<void> {
    return this.homeSceneModel.setLinkageState(body, callback);
  }

  clearAll(): void {
    this.smartHomeSceneList = [];
    this.isLoaded = false;
    this.hasFailed = false;
  }

  private take(list: AutomationListItem[]): void {
    this.isLoaded = true;
    const usable = listFrom(list).filter(isAllowed);
    this.smartHomeSceneList = usable.map(entry => {
      const {
        automaticName,
        automaticType,
        automaticId,
        automaticState,
        deviceId,
        icon,
        devCount = 0,
      } = entry;
      return Object.assign(new SceneItem(), {
        automaticName,
        automaticType,
        automaticId,
        automaticState,
        deviceId,
        icon,
        devCount,
      });
    });
  }
}

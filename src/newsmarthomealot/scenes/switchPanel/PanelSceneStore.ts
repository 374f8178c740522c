import { observable, runInAction } from "mobx";
import { Loaded } from "../../../common/Loaded";
import { type Answer, isUnanswered, type Refused } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { events, HomeChange } from "../../../host/events";
import { userInGroup } from "../../../smartHome/FB";
import { type AutomationListItem, SceneService } from "../SceneService";

/** The family group's automations, and those that a scene-switch panel runs. */
export class PanelSceneStore {
  /** Of every type, and also those that the user may not use. */
  readonly smartHomeSceneList: Loaded<AutomationListItem[]>;
  readonly bingIds = observable.set<string>();
  private readonly service = new SceneService();

  /** `refused` tells the resident that the automations didn't arrive. */
  constructor(
    private readonly deviceId: string | undefined,
    refused: (answer: Refused) => void,
  ) {
    this.smartHomeSceneList = new Loaded(() => this.ask(), refused);
  }

  /** Has the panel run an automation, or no longer. */
  async toggle({ automaticId }: AutomationListItem): Promise<Answer<unknown>> {
    const { service, bingIds, deviceId } = this;
    const body = { ...userInGroup(), deviceId, automaticIds: [automaticId] };
    const releases = bingIds.has(automaticId);
    const answer = await (releases ? service.delSceneAuto(body) : service.bindSceneAuto(body));
    if (answer.ok) runInAction(() => (releases ? bingIds.delete(automaticId) : bingIds.add(automaticId)));
    else if (isUnanswered(answer)) this.smartHomeSceneList.load();
    return answer;
  }

  async run({ automaticId }: AutomationListItem): Promise<Answer<unknown>> {
    const answer = await this.service.controlScene({ ...userInGroup(), automaticId });
    // The automation has switched devices.
    if (answer.ok || isUnanswered(answer)) events.emit("updateMain", HomeChange.devices);
    return answer;
  }

  /** One without the other would show automations as free that are not. */
  private async ask(): Promise<Answer<AutomationListItem[]>> {
    const [scenes, bound] = await Promise.all([
      this.service.queryScenes(userInGroup()),
      this.service.querySceneAuto({ ...userInGroup(), deviceId: this.deviceId }),
    ]);
    if (!bound.ok) return bound;
    if (scenes.ok)
      runInAction(() => this.bingIds.replace(listFrom(bound.data).map(({ automaticId }) => automaticId)));
    return scenes;
  }
}

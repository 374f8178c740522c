import { runInAction } from "mobx";
import { Loaded } from "../../../common/Loaded";
import { type Answer, isUnanswered, type Refused } from "../../../common/Requests";
import { listed } from "../../../common/replies";
import { shared } from "../../../common/shared";
import { events, HomeChange } from "../../../host/events";
import { userInGroup } from "../../../smartHome/FB";
import { type AutomationListItem, SceneService } from "../SceneService";

/** An automation, and whether the panel runs it. */
export interface PanelScene extends AutomationListItem {
  isBound: boolean;
}

/** The family group's automations, and those that a scene-switch panel runs. */
export class PanelSceneStore {
  /** Of every type, and also those that the user may not use. */
  readonly smartHomeSceneList: Loaded<PanelScene[]>;
  private readonly service = new SceneService();

  /** `refused` tells the resident that the automations didn't arrive. */
  constructor(
    private readonly deviceId: string | undefined,
    refused: (answer: Refused) => void,
  ) {
    this.smartHomeSceneList = new Loaded(() => this.ask(), refused);
  }

  /** Has the panel run an automation, or no longer. */
  async toggle(scene: PanelScene): Promise<Answer<unknown>> {
    const { service, deviceId, smartHomeSceneList } = this;
    const body = { ...userInGroup(), deviceId, automaticIds: [scene.automaticId] };
    const answer = await (scene.isBound ? service.delSceneAuto(body) : service.bindSceneAuto(body));
    if (answer.ok) {
      runInAction(() => (scene.isBound = !scene.isBound));
      smartHomeSceneList.outdate();
    }
    // A lost answer leaves open what holds now, and a list that has come meanwhile may be older than the change.
    smartHomeSceneList.lookAgain();
    return answer;
  }

  async run({ automaticId }: AutomationListItem): Promise<Answer<unknown>> {
    const answer = await this.service.controlScene({ ...userInGroup(), automaticId });
    // The automation has switched devices.
    if (answer.ok || isUnanswered(answer)) events.emit("updateMain", HomeChange.devices);
    return answer;
  }

  /** One without the other would show automations as free that are not. */
  private async ask(): Promise<Answer<PanelScene[]>> {
    const [scenes, bound] = await Promise.all([
      listed(this.service.queryScenes(userInGroup())),
      listed(this.service.querySceneAuto({ ...userInGroup(), deviceId: this.deviceId })),
    ]);
    if (!scenes.ok) return scenes;
    if (!bound.ok) return bound;
    const ids = bound.data.map(({ automaticId }) => automaticId);
    const data = scenes.data.map(scene => shared({ ...scene, isBound: ids.includes(scene.automaticId) }));
    return { ...scenes, data };
  }
}

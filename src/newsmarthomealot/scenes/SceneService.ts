import { type Answer, post } from "../../common/Requests";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import type { AutomationRecord } from "./automation/AutomationRecord";

const { SCENE_URL } = ServiceUrlTable;

/** An automation as the server lists it. */
export interface AutomationListItem {
  automaticId: string;
  automaticName: string;
  automaticType: number;
  automaticState: number;
  icon: string;
  devCount?: number;
  deviceId?: string;
  /** 1 when the user may use it. */
  auth?: number;
}

/** A recommended automation, which begins a new one in the editor. */
export type SceneTemplate = Omit<AutomationRecord, "automaticId">;

/** The automation service's calls for whole scenes. */
export class SceneService {
  controlScene(body: object): Promise<Answer<unknown>> {
    return post(SCENE_URL.controlScene, body);
  }

  /** All automations of a group, and which of them the user may use. */
  queryScenes(body: object): Promise<Answer<AutomationListItem[]>> {
    return post(SCENE_URL.getAllScene, body);
  }

  getSceneDetail(body: object): Promise<Answer<AutomationRecord | null>> {
    return post(SCENE_URL.getSceneDetail, body);
  }

  createScene(body: AutomationRecord): Promise<Answer<unknown>> {
    return post(SCENE_URL.createScene, body);
  }

  updateScene(body: AutomationRecord): Promise<Answer<unknown>> {
    return post(SCENE_URL.updateScene, body);
  }

  setLinkageState(body: object): Promise<Answer<unknown>> {
    return post(SCENE_URL.setLinkageState, body);
  }

  deleteLinkage(body: object): Promise<Answer<unknown>> {
    return post(SCENE_URL.deleteDevScene, body);
  }

  /** Has a scene-switch panel run the automations, too. */
  bindSceneAuto(body: object): Promise<Answer<unknown>> {
    return post(SCENE_URL.bindSceneAuto, body);
  }

  delSceneAuto(body: object): Promise<Answer<unknown>> {
    return post(SCENE_URL.delSceneAuto, body);
  }

  /** What a scene-switch panel runs. */
  querySceneAuto(body: object): Promise<Answer<Pick<AutomationListItem, "automaticId">[]>> {
    return post(SCENE_URL.querySceneAuto, body);
  }

  getSceneTemplateList(body: object): Promise<Answer<SceneTemplate[]>> {
    return post(SCENE_URL.getSceneTemplateList, body);
  }
}

import { answerData, answerDone, type DataCallback, type DoneCallback } from "../../common/callbacks";
import { post } from "../../common/Requests";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";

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

/** The automation service's calls for whole scenes. */
export class SceneService {
  controlScene(body: object, callback: DoneCallback): Promise<void> {
    return answerDone(post(SCENE_URL.controlScene, body), callback);
  }

  getAllSence(body: object, callback: DataCallback<AutomationListItem[]>): Promise<void> {
    return answerData(post(SCENE_URL.getAllScene, body), callback);
  }

  setLinkageState(body: object, callback: DoneCallback): Promise<void> {
    return answerDone(post(SCENE_URL.setLinkageState, body), callback);
  }
}

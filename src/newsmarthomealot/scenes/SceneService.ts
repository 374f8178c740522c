import { type Answer, post } from "../../common/Requests";
import { ServiceUrlTable } from "../../shell/ServiceUrlTable";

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

/** Gets the failure (a reply, or a record with a general `msg`), or else the result. */
export type SceneCallback<T> = (error: object | null, result: T | null) => void;

/** The automation service's calls for whole scenes. */
export class SceneService {
  controlScene(body: object, callback: SceneCallback<"success">): Promise<void> {
    return settle<"success">(post(SCENE_URL.controlScene, body), callback, () => "success");
  }

  getAllSence(body: object, callback: SceneCallback<AutomationListItem[]>): Promise<void> {
    return settle(post(SCENE_URL.getAllScene, body), callback, data => data);
  }

  setLinkageState(body: object, callback: SceneCallback<"success">): Promise<void> {
    return settle<"success">(post(SCENE_URL.setLinkageState, body), callback, () => "success");
  }
}

async function settle<T>(
  request: Promise<Answer<unknown>>,
  callback: SceneCallback<T>,
  result: (data: T) => T,
): Promise<void> {
  const answer = await request;
  if (answer.ok) callback(null, result(answer.data as T));
  else callback(answer.reply ?? { msg: answer.desc }, null);
}

import { type Answer, post } from "../../common/Requests";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { settle } from "../home/base/settle";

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
    return done(post(SCENE_URL.controlScene, body), callback);
  }

  getAllSence(body: object, callback: SceneCallback<AutomationListItem[]>): Promise<void> {
    return settle<AutomationListItem[]>(
      post(SCENE_URL.getAllScene, body),
      list => callback(null, list),
      error => callback(error, null),
    );
  }

  setLinkageState(body: object, callback: SceneCallback<"success">): Promise<void> {
    return done(post(SCENE_URL.setLinkageState, body), callback);
  }
}

const done = (request: Promise<Answer<unknown>>, callback: SceneCallback<"success">): Promise<void> =>
  settle(
    request,
    () => callback(null, "success"),
    error => callback(error, null),
  );

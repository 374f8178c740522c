/*
 * Sends the gateway home's scene requests and keeps no state: listing and running scenes go
 * through `sdkRequest`, the server's names through `feibitRequest`. Callers get the answer as it
 * came and have to look at it themselves.
 */
import type { Answer } from "../../../../common/Requests";
import { FeebiRequestCode } from "../../base/FeebiRequestCode";
import type { FeebiScene } from "../../base/records";
import { feibitRequest } from "../../base/requests/feibitRequest";
import { sdkRequest } from "../../base/requests/sdkRequest";

export class FeebiHomeSceneModel {
  /** The gateway's scenes. */
  getSceneList(): Promise<Answer<FeebiScene[]>> {
    return sdkRequest(FeebiRequestCode.GET_ALL_SCENE_LIST);
  }

  /** The scenes whose names the estate's server keeps. */
  getServerScenes(): Promise<Answer<{ id: number | string; name: string }[]>> {
    return feibitRequest("scenes", {}, { muteHost: true });
  }

  /**
   * Takes a scene's `senceID`, but the request names it `sceneId`.
   */
  setSceneId(sceneId: FeebiScene["senceID"]): Promise<Answer<unknown>> {
    return sdkRequest(FeebiRequestCode.SET_TO_SENCE, { sceneId });
  }
}

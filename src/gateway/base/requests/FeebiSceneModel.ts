import { type Failed, type Found, settle } from "../../../common/callbacks";
import { listed } from "../../../common/replies";
import { FB } from "../../../smartHome/FB";
import { FeebiRequestCode } from "../FeebiRequestCode";
import type { FeebiDevice, FeebiScene, FeebiSceneMember } from "../records";
import { feibitRequest } from "./feibitRequest";
import { sdkRequest } from "./sdkRequest";

type Done = () => void;
type SceneId = Pick<FeebiScene, "senceID" | "senceName">;

/** A scene's new name for the copy that the estate's server keeps. */
interface SceneRename {
  xid?: string;
  roomCode?: string;
  unitId?: string;
  sceneName: string;
  /** The scene's `senceID`. */
  sceneNo: string;
}

/**
 * The scenes of a gateway and their members. The estate's server keeps a copy of their names, and placeholders that
 * the gateway doesn't know.
 */
export class FeebiSceneModel {
  getAllSceneList(_: unknown, ok: Found<FeebiScene[]>, fail: Failed): Promise<void> {
    return settle(listed(sdkRequest<FeebiScene[]>(FeebiRequestCode.GET_ALL_SCENES_IN_HOST)), ok, fail);
  }

  /** Deletes a placeholder. */
  deleteSystemScene({ id }: Pick<FeebiScene, "id">, ok: Done, fail: Failed): Promise<void> {
    const body = { id: Number.parseInt(String(id), 10) };
    return settle(feibitRequest("scene/del", body, { ids: { xid: FB().xid } }), () => ok(), fail);
  }

  deleteScene(scene: SceneId, ok: Done, fail: Failed): Promise<void> {
    return settle(sdkRequest(FeebiRequestCode.DELETE_SCENE, scene), () => ok(), fail);
  }

  modifySceneName(scene: SceneId, ok: Done, fail: Failed): Promise<void> {
    return settle(sdkRequest(FeebiRequestCode.CHANGE_SENCE_NAME, scene), () => ok(), fail);
  }

  updateSceneNameToServer(rename: SceneRename, ok: Done, fail: Failed): Promise<void> {
    const options = { ids: {}, suffix: "app/wygl/feibit/scene/update" };
    return settle(feibitRequest("scene/update", rename, options), () => ok(), fail);
  }

  getSceneDeviceList(scene: SceneId, ok: Found<FeebiSceneMember[]>, fail: Failed): Promise<void> {
    const request = sdkRequest<FeebiSceneMember[]>(FeebiRequestCode.GET_SCENE_DEVICE_LIST, scene);
    return settle(listed(request), ok, fail);
  }

  deleteDeviceFromSence(
    member: SceneId & { uid: FeebiSceneMember["uID"] },
    ok: Done,
    fail: Failed,
  ): Promise<void> {
    return settle(sdkRequest(FeebiRequestCode.DELETE_DEVICE_FROM_SENCE, member), () => ok(), fail);
  }

  getCanAddedToSceneDeviceList(input: object, ok: Found<FeebiDevice[]>, fail: Failed): Promise<void> {
    const request = sdkRequest<FeebiDevice[]>(FeebiRequestCode.GET_CAN_ADDED_TO_SCENE_DEVICE_LIST, input);
    return settle(listed(request), ok, fail);
  }

  /** With the first member the scene itself comes into being: the answer is its `senceID` and `senceName`. */
  addDeviceToSence(member: FeebiSceneMember, ok: Found<SceneId | undefined>, fail: Failed): Promise<void> {
    return settle(sdkRequest<SceneId | undefined>(FeebiRequestCode.ADD_DEVICE_TO_SENCE, member), ok, fail);
  }
}

import { runInAction } from "mobx";
import type { FeebiScene } from "../../../home/base/records";
import type { FeebiSceneVm, PlacedMember, SceneId } from "./FeebiSceneVm";

/**
 * The gateway has added a device to the scene that the editor holds. `made` is what it answered, and `id` that of the
 * placeholder that the scene was made from.
 */
export const applyAddToEditor = (
  senceVm: FeebiSceneVm,
  member: PlacedMember,
  made: SceneId | undefined,
  id: FeebiScene["id"] | null,
): void =>
  runInAction(() => {
    const isFirst = Boolean(member.isEmptySence);
    const { _deviceList } = senceVm;
    if (isFirst) _deviceList.data = [member];
    else if (_deviceList.data) _deviceList.data = [..._deviceList.data, member];
    // The others haven't arrived, and it isn't to look like the only one.
    else _deviceList.load();
    senceVm._needRefresh = true;
    senceVm._isEmptySence = false;
    if (!isFirst) return;
    if (made) {
      senceVm._sceneID = made.senceID;
      senceVm._latestSenceName = made.senceName;
    }
    if (id) senceVm.deleteSceneRecord({ id });
  });

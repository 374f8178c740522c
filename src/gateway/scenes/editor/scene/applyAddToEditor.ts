import { runInAction } from "mobx";
import type { FeebiScene } from "../../../base/records";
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
    const known = isFirst ? [] : _deviceList.data;
    // One that was added twice has its new state.
    if (known) _deviceList.take([...known.filter(({ uID }) => String(uID) !== String(member.uID)), member]);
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

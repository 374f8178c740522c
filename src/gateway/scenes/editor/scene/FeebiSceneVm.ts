import { answerOf } from "../../../../common/callbacks";
import { Loaded } from "../../../../common/Loaded";
import { makeStore } from "../../../../common/makeStore";
import type { Answer } from "../../../../common/Requests";
import type { FeebiScene, FeebiSceneMember } from "../../../base/records";
import { FeebiSceneModel } from "../../../base/requests/FeebiSceneModel";
import { houseIds } from "../../../base/requests/feibitRequest";
import { loadRoomsOf, type Place } from "../../../base/requests/loadRoomsOf";
import { scenesChanged } from "../scenesChanged";

/** What the gateway knows a scene by. */
export type SceneId = Pick<FeebiScene, "senceID" | "senceName">;
export type PlacedMember = FeebiSceneMember & Place;

/** The scene that is edited. The screens that add a device to it get this store from the editor. */
export class FeebiSceneVm {
  _sceneID: SceneId["senceID"];
  _latestSenceName: SceneId["senceName"];
  /** The gateway doesn't have the scene yet: it comes into being with its first device. */
  _isEmptySence: boolean;
  /** The scene has changed, which the editor's opener is to learn. */
  _needRefresh = false;
  /** The scene's devices. There are none to load before the gateway has the scene. */
  readonly _deviceList = new Loaded(() => this.getSceneDeviceList());

  private readonly model = new FeebiSceneModel();
  private lastAdded: Promise<unknown> = Promise.resolve();

  constructor({ senceID, senceName }: SceneId, isEmptySence: boolean) {
    this._sceneID = senceID;
    this._latestSenceName = senceName;
    this._isEmptySence = isEmptySence;
    makeStore(this, { plain: ["_deviceList", "model", "lastAdded"] });
  }

  private get ids(): SceneId {
    return { senceID: this._sceneID, senceName: this._latestSenceName };
  }

  private async getSceneDeviceList(): Promise<Answer<PlacedMember[]>> {
    const answer = await answerOf<FeebiSceneMember[]>((ok, fail) =>
      this.model.getSceneDeviceList(this.ids, ok, fail),
    );
    return answer.ok ? { ...answer, data: await loadRoomsOf(answer.data) } : answer;
  }

  /** Devices are added one after the other: a second one on its way would make the scene once more. */
  inTurn<T>(add: () => Promise<T>): Promise<T> {
    const added = this.lastAdded.then(add);
    this.lastAdded = added;
    return added;
  }

  /** Answers what the gateway knows the scene by, where this device has brought it into being. */
  addDeviceToSence(member: FeebiSceneMember): Promise<Answer<SceneId | undefined>> {
    return answerOf((ok, fail) =>
      this.model.addDeviceToSence(
        member,
        scene => {
          scenesChanged();
          ok(scene);
        },
        fail,
      ),
    );
  }

  deleteDeviceFromSence(member: PlacedMember): Promise<Answer<void>> {
    return answerOf((ok, fail) =>
      this.model.deleteDeviceFromSence(
        { ...this.ids, uid: member.uID },
        () => {
          this._deviceList.data = this._deviceList.data?.filter(other => other !== member);
          this._needRefresh = true;
          ok();
        },
        fail,
      ),
    );
  }

  /** Names the scene anew on the gateway; the estate's server gets a copy, whatever it makes of it. */
  modifySceneName(senceName: string): Promise<Answer<void>> {
    // By the time of the answer the home may show another house.
    const copy = { ...houseIds(), sceneName: senceName, sceneNo: String(this._sceneID) };
    return answerOf((ok, fail) =>
      this.model.modifySceneName(
        { ...this.ids, senceName },
        () => {
          this._latestSenceName = senceName;
          this._needRefresh = true;
          scenesChanged();
          this.model.updateSceneNameToServer(copy, ignore, ignore);
          ok();
        },
        fail,
      ),
    );
  }

  /** A placeholder has become a scene of the gateway. Should its record stay, the lists leave it out by its name. */
  deleteSceneRecord(placeholder: Pick<FeebiScene, "id">): void {
    this.model.deleteSystemScene(placeholder, ignore, ignore);
  }
}

const ignore = (): void => {};

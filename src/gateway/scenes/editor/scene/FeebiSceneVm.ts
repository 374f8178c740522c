import { runInAction } from "mobx";
import { answerOf } from "../../../../common/callbacks";
import { Loaded } from "../../../../common/Loaded";
import { makeStore } from "../../../../common/makeStore";
import { type Answer, isUnanswered, NO_REPLY } from "../../../../common/Requests";
import type { FeebiScene, FeebiSceneMember } from "../../../base/records";
import { FeebiSceneModel } from "../../../base/requests/FeebiSceneModel";
import { houseIds } from "../../../base/requests/feibitRequest";
import { loadRoomsOf, type Place } from "../../../base/requests/loadRoomsOf";
import { sameHouse } from "../../../base/requests/sameHouse";
import { getCanBindSceneList } from "../grid/SceneList";
import { scenesChanged } from "../scenesChanged";

/** What the gateway knows a scene by. */
export type SceneId = Pick<FeebiScene, "senceID" | "senceName">;
export type PlacedMember = FeebiSceneMember & Place;

/** What an adding may have made: a scene of this name, out of the placeholder with this `id`. */
type Making = Pick<FeebiSceneMember, "senceName"> & Partial<Pick<FeebiScene, "id">>;

const idOf = ({ senceID }: FeebiScene): string => String(senceID);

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
  private lastChange: Promise<unknown> = Promise.resolve();
  /** The ids of the gateway's scenes when it was last asked. */
  private known: readonly string[] = [];
  /** A change that the gateway never answered, and what it had `before`. */
  private unheard?: Making & { before: readonly string[] } = undefined;

  constructor({ senceID, senceName }: SceneId, isEmptySence: boolean) {
    this._sceneID = senceID;
    this._latestSenceName = senceName;
    this._isEmptySence = isEmptySence;
    makeStore(this, { plain: ["_deviceList", "model", "lastChange", "known", "unheard"] });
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

  /**
   * Devices join and leave one after the other. A second one on its way would make the scene once more, and the list that
   * is loaded after a lost answer could be from before its change.
   */
  inTurn<T>(change: () => Promise<T>): Promise<T> {
    const changed = this.lastChange.then(change);
    this.lastChange = changed;
    return changed;
  }

  /** Gives the answer on. Without one the scene has perhaps changed, so all that show it load it anew. */
  private async heard<T>(request: Promise<Answer<T>>, making: Making = {}): Promise<Answer<T>> {
    const answer = await request;
    if (!isUnanswered(answer)) return answer;
    runInAction(() => {
      this._needRefresh = true;
    });
    scenesChanged();
    this.unheard = { ...making, before: this.known };
    this.inTurn(() => this.lookAgain());
    return answer;
  }

  /**
   * Comes before a change: the gateway finds a scene by its name, and somebody else may have given it another. After a
   * change that was never answered it may have the scene by now, or have other devices in it.
   */
  async lookAgain(): Promise<Answer<unknown>> {
    const { unheard } = this;
    const scenes = await getCanBindSceneList();
    if (!scenes.ok) {
      // A scene that turns up later is somebody else's.
      if (unheard) unheard.senceName = undefined;
      return scenes;
    }
    this.unheard = undefined;
    this.known = scenes.data.map(idOf);
    const held = scenes.data.find(scene =>
      this._isEmptySence
        ? scene.senceName === unheard?.senceName && !unheard?.before.includes(idOf(scene))
        : idOf(scene) === String(this._sceneID),
    );
    if (!held) return scenes;
    if (this._isEmptySence && unheard?.id) this.deleteSceneRecord({ id: unheard.id });
    runInAction(() => {
      this._sceneID = held.senceID;
      this._latestSenceName = held.senceName;
      this._isEmptySence = false;
    });
    if (unheard) await this._deviceList.load();
    return scenes;
  }

  /**
   * Answers what the gateway knows the scene by, where this device has brought it into being: maybe out of the
   * placeholder with this `id`.
   */
  addDeviceToSence(
    member: FeebiSceneMember,
    id?: FeebiScene["id"] | null,
  ): Promise<Answer<SceneId | undefined>> {
    const request = answerOf<SceneId | undefined>((ok, fail) =>
      this.model.addDeviceToSence(
        member,
        scene => {
          scenesChanged();
          ok(scene);
        },
        fail,
      ),
    );
    return this.heard(request, { senceName: member.senceName, id: id ?? undefined });
  }

  deleteDeviceFromSence({ uID: uid }: PlacedMember): Promise<Answer<void>> {
    const isHere = sameHouse();
    return this.inTurn(async () => {
      if (!isHere()) return { ok: false, desc: NO_REPLY };
      const request = answerOf<void>((ok, fail) =>
        this.model.deleteDeviceFromSence(
          { ...this.ids, uid },
          () => {
            this._deviceList.take(this._deviceList.data?.filter(({ uID }) => String(uID) !== String(uid)));
            this._needRefresh = true;
            ok();
          },
          fail,
        ),
      );
      return this.heard(request);
    });
  }

  /**
   * Names the scene anew on the gateway; the estate's server gets a copy, whatever it makes of it. A name that the resident
   * has left as it was gives way to one that somebody else has chosen meanwhile.
   */
  async modifySceneName(typed: string): Promise<Answer<void>> {
    const house = houseIds();
    const isHere = sameHouse();
    const isKept = typed === this._latestSenceName;
    const known = await this.lookAgain();
    if (!known.ok) return known;
    if (!isHere()) return { ok: false, desc: NO_REPLY };
    const senceName = isKept ? this._latestSenceName : typed;
    const copy = { ...house, sceneName: senceName, sceneNo: String(this._sceneID) };
    const request = answerOf<void>((ok, fail) =>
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
    return this.heard(request);
  }

  /** A placeholder has become a scene of the gateway. Should its record stay, the lists leave it out by its name. */
  deleteSceneRecord(placeholder: Pick<FeebiScene, "id">): void {
    this.model.deleteSystemScene(placeholder, ignore, ignore);
  }
}

const ignore = (): void => {};

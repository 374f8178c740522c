import { runInAction } from "mobx";
import { answerOf } from "../../../../common/callbacks";
import { Loaded } from "../../../../common/Loaded";
import { makeStore } from "../../../../common/makeStore";
import type { Answer, Refused } from "../../../../common/Requests";
import { listFrom } from "../../../../common/replies";
import { FB } from "../../../../smartHome/FB";
import { houseKnown } from "../../../base/houseKnown";
import type { FeebiScene } from "../../../base/records";
import { FeebiSceneModel } from "../../../base/requests/FeebiSceneModel";
import { feibitRequest } from "../../../base/requests/feibitRequest";
import { BUILT_IN_SCENES, placeholder } from "../../../base/scenes";

const model = new FeebiSceneModel();

/** The scenes that the gateway can run. */
export const getCanBindSceneList = (): Promise<Answer<FeebiScene[]>> =>
  answerOf((ok, fail) => model.getAllSceneList({}, ok, fail));

/** The scenes of the house: those of its gateway, behind the placeholders that only the estate's server knows. */
export class SceneList {
  readonly scenes: Loaded<FeebiScene[]>;
  /** The server's part didn't arrive. */
  isIncomplete = false;

  /** `refused` tells the resident that the scenes didn't arrive. */
  constructor(refused: (answer: Refused) => void) {
    this.scenes = new Loaded(() => this.getSceneList(), refused);
    makeStore(this, { plain: ["scenes"] });
  }

  private async getSceneList(): Promise<Answer<FeebiScene[]>> {
    await houseKnown();
    if (FB().isAddMaster === false) return { ok: true, data: BUILT_IN_SCENES, reply: {} };
    const [known, ofGateway] = await Promise.all([
      feibitRequest<{ id: number | string; name: string }[]>("scenes"),
      getCanBindSceneList(),
    ]);
    if (!ofGateway.ok) return ofGateway;
    runInAction(() => {
      this.isIncomplete = !known.ok;
    });
    const names = new Set(ofGateway.data.map(({ senceName }) => senceName));
    const placeholders = listFrom(known.ok ? known.data : []).filter(({ name }) => !names.has(name));
    return {
      ...ofGateway,
      data: [...placeholders.map(({ id, name }) => placeholder(id, name)), ...ofGateway.data],
    };
  }

  delete(scene: FeebiScene): Promise<Answer<void>> {
    return answerOf((ok, fail) => {
      const gone = () => {
        this.scenes.data = this.scenes.data?.filter(other => !isSame(other, scene));
        ok();
      };
      const { id, senceID, senceName } = scene;
      if (id === undefined) model.deleteScene({ senceID, senceName }, gone, fail);
      else model.deleteSystemScene({ id }, gone, fail);
    });
  }
}

/** The list may have been loaded anew since. */
const isSame = (one: FeebiScene, other: FeebiScene): boolean =>
  one.id === other.id && one.senceID === other.senceID;

import { answerOf } from "../../../../common/callbacks";
import { Loaded } from "../../../../common/Loaded";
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

interface HouseScenes {
  /** Those of its gateway, behind the placeholders that only the estate's server knows. */
  scenes: FeebiScene[];
  /** The server's part has never arrived. */
  isIncomplete: boolean;
}

/** The scenes of the house. */
export class SceneList {
  readonly house: Loaded<HouseScenes>;

  /** `refused` tells the resident that the scenes didn't arrive. */
  constructor(refused: (answer: Refused) => void) {
    this.house = new Loaded(() => this.getSceneList(), refused);
  }

  private async getSceneList(): Promise<Answer<HouseScenes>> {
    await houseKnown();
    if (FB().isAddMaster === false)
      return { ok: true, data: { scenes: BUILT_IN_SCENES, isIncomplete: false }, reply: {} };
    const [known, ofGateway] = await Promise.all([
      feibitRequest<{ id: number | string; name: string }[]>("scenes"),
      getCanBindSceneList(),
    ]);
    if (!ofGateway.ok) return ofGateway;
    const { scenes: before, isIncomplete } = this.house.data ?? { scenes: [], isIncomplete: true };
    // Where the server can't tell, what it has told before still holds.
    const placeholders = known.ok
      ? listFrom(known.data).map(({ id, name }) => placeholder(id, name))
      : before.filter(({ id }) => id !== undefined);
    const names = new Set(ofGateway.data.map(({ senceName }) => senceName));
    const scenes = [...placeholders.filter(({ senceName }) => !names.has(senceName)), ...ofGateway.data];
    return { ...ofGateway, data: { scenes, isIncomplete: isIncomplete && !known.ok } };
  }

  delete(scene: FeebiScene): Promise<Answer<void>> {
    return answerOf((ok, fail) => {
      const gone = () => {
        const { data } = this.house;
        this.house.take(data && { ...data, scenes: data.scenes.filter(other => !isSame(other, scene)) });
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

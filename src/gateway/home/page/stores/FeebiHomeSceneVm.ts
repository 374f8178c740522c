import { runInAction } from "mobx";
import { makeStore } from "../../../../common/makeStore";
import { NewestAnswer } from "../../../../common/NewestAnswer";
import { listFrom } from "../../../../common/replies";
import { FB, whileInHouse } from "../../../../smartHome/FB";
import { FeebiRequestCode } from "../../../base/FeebiRequestCode";
import type { FeebiScene } from "../../../base/records";
import { feibitRequest } from "../../../base/requests/feibitRequest";
import { sdkRequest } from "../../../base/requests/sdkRequest";
import { BUILT_IN_SCENES, placeholder } from "../../../base/scenes";

/** The scenes of the house: those of its gateway, behind those that only the estate's server knows. */
export class FeebiHomeSceneVm {
  sceneList: FeebiScene[] = [];
  /** The scenes didn't arrive when they were last asked for, or not all of them; nothing before the first answer. */
  hasFailed?: boolean = undefined;

  /** The server's latest list. */
  private serverArray: FeebiScene[] = [];
  private readonly answers = new NewestAnswer();

  constructor() {
    makeStore(this, { plain: ["serverArray", "answers"], ref: ["sceneList"] });
  }

  async getSceneList(): Promise<void> {
    if (!FB().isAddMaster) {
      this.answers.outdate();
      this.sceneList = BUILT_IN_SCENES;
      this.hasFailed = false;
      return;
    }
    const counts = this.answers.ask();
    const listed = await whileInHouse(
      feibitRequest<{ id: number | string; name: string }[]>("scenes", {}, { muteHost: true }),
    );
    const answer = await whileInHouse(sdkRequest<FeebiScene[]>(FeebiRequestCode.GET_ALL_SCENE_LIST));
    if (!counts(answer.ok)) return;
    runInAction(() => {
      // Without the server its last list still holds.
      if (listed.ok) this.serverArray = listFrom(listed.data).map(({ id, name }) => placeholder(id, name));
      this.hasFailed = !(answer.ok && listed.ok);
      if (answer.ok) this.sceneList = this.merged(listFrom(answer.data));
    });
  }

  /** A scene that both know is the gateway's. */
  private merged(ofGateway: FeebiScene[]): FeebiScene[] {
    const names = new Set(ofGateway.map(({ senceName }) => senceName));
    const ofServer = this.serverArray.filter(({ senceName }) => !names.has(senceName));
    const ids = new Set(ofServer.map(({ senceID }) => Number(senceID)));
    return [...ofServer, ...ofGateway.filter(({ senceID }) => !ids.has(Number(senceID)))];
  }

  /** The house couldn't be loaded, so neither could its scenes. Those that are there stay. */
  fail(): void {
    this.hasFailed ??= true;
  }

  /** Runs a scene of the gateway; answers whether it did. */
  async setScene(sceneId: FeebiScene["senceID"]): Promise<boolean> {
    const { ok } = await sdkRequest(FeebiRequestCode.SET_TO_SENCE, { sceneId });
    return ok;
  }

  clearAll(): void {
    this.sceneList = [];
    this.serverArray = [];
    this.hasFailed = undefined;
  }
}

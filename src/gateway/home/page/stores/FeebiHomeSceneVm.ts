import { runInAction } from "mobx";
import { LatestQuestion } from "../../../../common/LatestQuestion";
import { makeStore } from "../../../../common/makeStore";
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
  private readonly questions = new LatestQuestion();

  constructor() {
    makeStore(this, { plain: ["serverArray", "questions"], ref: ["sceneList"] });
  }

  async getSceneList(): Promise<void> {
    const isLatest = this.questions.ask();
    if (!FB().isAddMaster) {
      this.sceneList = BUILT_IN_SCENES;
      this.hasFailed = false;
      return;
    }
    const listed = await whileInHouse(
      feibitRequest<{ id: number | string; name: string }[]>("scenes", {}, { muteHost: true }),
    );
    if (!isLatest()) return;
    // Where the server can't be reached, its last list still holds.
    const isAnswered = listed.ok || listed.reply !== undefined;
    if (isAnswered) {
      const entries = listed.ok ? listFrom(listed.data) : [];
      this.serverArray = entries.map(({ id, name }) => placeholder(id, name));
    }

    const answer = await whileInHouse(sdkRequest<FeebiScene[]>(FeebiRequestCode.GET_ALL_SCENE_LIST));
    if (!isLatest()) return;
    runInAction(() => {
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

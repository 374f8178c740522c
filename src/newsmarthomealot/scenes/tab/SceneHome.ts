import type { FamilyGroupStore } from "../../home/base/family/FamilyGroupStore";
import type { FamilyGroupRecord } from "../../home/base/records";
import type { SceneItem } from "../../home/base/SceneItem";
import type { SceneListStore } from "../SceneListStore";

type Done = (result?: "success" | null) => void;

/** What scenes need of the home that shows them. */
export interface SceneHome {
  readonly sceneVm: SceneListStore;
  readonly groupVm: FamilyGroupStore;
  readonly indicator: { standFor(load: Promise<unknown>): Promise<void> };
  isOwner(): boolean;
  getCurrentGroup(): FamilyGroupRecord | undefined;
  getAllScene(): Promise<void>;
  controlScene(item: SceneItem, done: Done): void;
  setLinkageState(item: SceneItem, done: Done, automaticState: number): void;
}

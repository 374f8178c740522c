import type { FamilyGroupStore } from "../../home/base/family/FamilyGroupStore";
import type { FamilyGroupRecord } from "../../home/base/records";
import type { SceneItem } from "../../home/base/SceneItem";

type Done = (result?: "success" | null) => void;

/** What scenes need of the home that shows them. */
export interface SceneHome {
  readonly groupVm: FamilyGroupStore;
  isOwner(): boolean;
  getCurrentGroup(): FamilyGroupRecord | undefined;
  getAllScene(): Promise<void>;
  controlScene(item: SceneItem, done: Done): void;
  setLinkageState(item: SceneItem, done: Done, automaticState: number): void;
}

import type { FamilyGroupStore } from "../../home/base/family/FamilyGroupStore";
import type { FamilyGroupRecord } from "../../home/base/records";
import type { SceneItem } from "../../home/base/SceneItem";

/** What scenes need of the home that shows them. */
export interface SceneHome {
  readonly groupVm: FamilyGroupStore;
  isOwner(): boolean;
  getCurrentGroup(): FamilyGroupRecord | undefined;
  getAllScene(): Promise<void>;
  /** Both answer whether the service has agreed. */
  controlScene(item: SceneItem): Promise<boolean>;
  setLinkageState(item: SceneItem, automaticState: number): Promise<boolean>;
}

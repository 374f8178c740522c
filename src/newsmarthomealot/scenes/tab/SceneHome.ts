import type { FamilyGroupRecord } from "../../../smartHome/records";
import type { FamilyGroupStore } from "../../base/family/FamilyGroupStore";
import type { SceneItem } from "../../base/SceneItem";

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

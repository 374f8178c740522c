import type { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import type { HouseRecord } from "../../../../host/HouseRecord";
import type { FeebiHouseVm } from "../../../base/house/FeebiHouseVm";
import type { FeebiTaskVm } from "../../../scenes/automations/FeebiTaskVm";
import type { FeebiGroupVm } from "./FeebiGroupVm";
import type { FeebiHomeDeviceVm } from "./FeebiHomeDeviceVm";
import type { FeebiHomeSceneVm } from "./FeebiHomeSceneVm";
import type { FeebiInitVm } from "./FeebiInitVm";

type Page = Pick<CommunityBasePage, "openScreen" | "showToast" | "waitFor" | "_handleBackPress">;

/** The home's page as its views know it: the stores that they follow, and what their controls set off. */
export interface GatewayHome extends Page {
  readonly initVm: FeebiInitVm;
  readonly houseVm: FeebiHouseVm;
  readonly deviceVm: FeebiHomeDeviceVm;
  readonly senceVm: FeebiHomeSceneVm;
  readonly groupVm: FeebiGroupVm;
  readonly taskVm: FeebiTaskVm;
  /** iPhone: the host shows a page of its own. */
  readonly viewDisappear: boolean;

  /** The resident has pulled the home down. */
  _onRefresh(): unknown;
  /** Another house is to be shown, or the same one anew. */
  onSelectResult(house: HouseRecord): unknown;
  /** Loads the shown house, its scenes or its rooms once more, after that has failed. */
  reload(): unknown;
  reloadScenes(): unknown;
  reloadRooms(): unknown;
  /** Loads the automations. */
  refreshtask(): unknown;
  jumpDeviceMessageListPage(): unknown;
  applyToJoinFamily(): unknown;
  quitToFamily(): unknown;
  /** Tells the resident why something isn't for them. */
  refuse(text: string, title?: string): void;
}

import type { RouteName } from "../../../common/Navigation";
import { IrPageMode } from "../../../host/GatewayKitConstants";
import type { FeebiDevice } from "../records";
import { kindOf } from "./deviceState";
import { FeebiUtils } from "./FeebiUtils";

/** Where a virtual remote is used, and how it opens there; nothing for kinds without a screen. */
export function remotePage(remote: FeebiDevice): { page: RouteName; mode: number } | undefined {
  const page = FeebiUtils.getIrPage(kindOf(remote));
  return page && { page, mode: remote.learnType === 1 ? IrPageMode.STUDY : IrPageMode.ADD };
}

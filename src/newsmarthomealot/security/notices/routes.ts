/*
 * Links the names of the notice screens to their components. Each component is wrapped in a
 * function, so it is read when the route needs it; `satisfies` checks the table while keeping its
 * exact keys for the types.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AIoTSafetyProtectionContainerPage } from "./AIoTSafetyProtectionContainerPage";
import { AIoTSafetyProtectNoticePage } from "./AIoTSafetyProtectNoticePage";
import { AIoTSafetyProtectOtherNoticePage } from "./AIoTSafetyProtectOtherNoticePage";

export const noticesRoutes = {
  AIoTSafetyProtectionContainerPage: { screen: () => AIoTSafetyProtectionContainerPage, title: "安全防护" },
  AIoTSafetyProtectNoticePage: { screen: () => AIoTSafetyProtectNoticePage, title: "安全防护" },
  AIoTSafetyProtectOtherNoticePage: { screen: () => AIoTSafetyProtectOtherNoticePage, title: "安全防护" },
} satisfies RouteTable;

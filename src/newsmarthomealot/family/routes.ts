/*
 * Merges the route tables of the family's areas into one. Later spreads win, so a name used twice
 * silently keeps only its last entry.
 */
import type { RouteTable } from "../../common/RouteTable";
import { feedbackRoutes } from "./feedback/routes";
import { groupsRoutes } from "./groups/routes";
import { helpRoutes } from "./help/routes";
import { housesRoutes } from "./houses/routes";
import { membersRoutes } from "./members/routes";
import { permissionsRoutes } from "./permissions/routes";

export const familyRoutes = {
  ...groupsRoutes,
  ...membersRoutes,
  ...permissionsRoutes,
  ...housesRoutes,
  ...feedbackRoutes,
  ...helpRoutes,
} satisfies RouteTable;

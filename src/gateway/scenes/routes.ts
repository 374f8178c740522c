/*
 * Joins the editor, timer and automation routes into one table; on equal names the later spread
 * wins.
 */
import type { RouteTable } from "../../common/RouteTable";
import { automationRoutes } from "./automations/routes";
import { editorRoutes } from "./editor/routes";
import { timerRoutes } from "./timers/routes";

export const gatewayScenesRoutes = {
  ...editorRoutes,
  ...timerRoutes,
  ...automationRoutes,
} satisfies RouteTable;

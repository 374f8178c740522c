import type { RouteTable } from "../../common/RouteTable";
import { cashierRoutes } from "./cashier/routes";
import { homeRoutes } from "./home/routes";
import { prepaymentRoutes } from "./prepayment/routes";
import { recordRoutes } from "./records/routes";
import { unpaidRoutes } from "./unpaid/routes";

/** The second edition of life payment. */
export const secondEditionRoutes = {
  ...homeRoutes,
  ...unpaidRoutes,
  ...prepaymentRoutes,
  ...cashierRoutes,
  ...recordRoutes,
} satisfies RouteTable;

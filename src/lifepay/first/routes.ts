import type { RouteTable } from "../../common/RouteTable";
import { cashierRoutes } from "./cashier/routes";
import { homeRoutes } from "./home/routes";
import { prepaymentRoutes } from "./prepayment/routes";
import { recordRoutes } from "./records/routes";

/** The first edition of life payment. */
export const firstEditionRoutes = {
  ...homeRoutes,
  ...prepaymentRoutes,
  ...cashierRoutes,
  ...recordRoutes,
} satisfies RouteTable;

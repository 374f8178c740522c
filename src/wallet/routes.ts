/*
 * Joins the route tables of the wallet's parts into one. Names must differ between them, as a
 * later table replaces an equal name.
 */
import type { RouteTable } from "../common/RouteTable";
import { cardsRoutes } from "./cards/routes";
import { codeRoutes } from "./code/routes";
import { consumeCardRoutes } from "./consumeCard/routes";
import { passwordRoutes } from "./password/routes";
import { scanRoutes } from "./scan/routes";

export const walletRoutes = {
  ...cardsRoutes,
  ...passwordRoutes,
  ...codeRoutes,
  ...scanRoutes,
  ...consumeCardRoutes,
} satisfies RouteTable;

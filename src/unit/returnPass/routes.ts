/*
 * Ties the route name `backpage` to its page.
 */
import type { RouteTable } from "../../common/RouteTable";
import { ReturnPassPage } from "./ReturnPassPage";

export const returnPassRoutes = {
  backpage: { screen: () => ReturnPassPage },
} satisfies RouteTable;

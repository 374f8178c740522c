/*
 * Registers the hub page under its route name, with `isShowHead` set to false.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { PropertyPaymentPage } from "./PropertyPaymentPage";

export const hubRoutes = {
  PropertyPaymentPage: { screen: () => PropertyPaymentPage, isShowHead: false },
} satisfies RouteTable;

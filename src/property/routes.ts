/*
 * Merges the route tables of the property features into one and adds the house list. Screen names
 * have to differ between the tables, because a later spread silently replaces an entry of the same
 * name.
 */
import { MyHouseListPage } from "../common/houses/MyHouseListPage";
import type { RouteTable } from "../common/RouteTable";
import { doorRoutes } from "./doors/routes";
import { noticeRoutes } from "./notices/routes";
import { orderFormRoutes } from "./orderForms/routes";
import { orderRoutes } from "./orders/routes";
import { praiseRoutes } from "./praise/routes";
import { visitorRoutes } from "./visitors/routes";
import { voteRoutes } from "./votes/routes";

export const propertyRoutes = {
  ...orderRoutes,
  ...orderFormRoutes,
  ...praiseRoutes,
  ...visitorRoutes,
  ...doorRoutes,
  ...voteRoutes,
  ...noticeRoutes,
  MyHouseListPage: {
    screen: () => MyHouseListPage,
    // The callback does nothing here, as no screen waits for the choice.
    example: () => ({ selectCallback: () => {}, unitId: "unit-7" }),
  },
} satisfies RouteTable;

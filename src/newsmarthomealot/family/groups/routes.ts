/*
 * Maps the route of the group management page to its class and title.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AIoTFamilyGroupManagePage } from "./AIoTFamilyGroupManagePage";

export const groupsRoutes = {
  AIoTFamilyGroupManagePage: { screen: () => AIoTFamilyGroupManagePage, title: "家庭组管理" },
} satisfies RouteTable;

/*
 * Registers the family management page under its route name, with a title and sample parameters;
 * `satisfies` checks the table but keeps its exact keys.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { HomeInitStore } from "../../base/start/HomeInitStore";
import { AIoTFamilyManagePage } from "./AIoTFamilyManagePage";

export const housesRoutes = {
  AIoTFamilyManagePage: {
    screen: () => AIoTFamilyManagePage,
    title: "家庭管理",
    example: () => ({
      groupInfo: { groupId: "group-home", groupName: "3栋1201", identity: 0 },
      initVm: new HomeInitStore(),
    }),
  },
} satisfies RouteTable;

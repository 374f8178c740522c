/*
 * Adds one route to the family table: a screen looked up when needed, its title, and sample
 * parameters for a group, member and manager.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AIoTFamilyMemberDetailPage } from "./AIoTFamilyMemberDetailPage";

export const permissionsRoutes = {
  AIoTFamilyMemberDetailPage: {
    screen: () => AIoTFamilyMemberDetailPage,
    title: "家庭成员权限管理",
    example: () => ({
      groupInfo: { groupId: "group-home", groupName: "3栋1201" },
      member: { userId: "aiot-1002", username: "陈默", identity: 1, state: 1 },
      manager: { userId: "aiot-1001" },
    }),
  },
} satisfies RouteTable;

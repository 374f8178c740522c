/*
 * Ties the names of the member routes to their screens, titles and sample parameters. `screen` is
 * a function, so a component is read when that function is called, not while the table is built.
 * `satisfies` checks the entries yet keeps their exact keys.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AIoTAddMemberPage } from "./AIoTAddMemberPage";
import { AIoTFamilyMemberManagePage } from "./AIoTFamilyMemberManagePage";
import { AIoTMemberDetailPage } from "./AIoTMemberDetailPage";
import { CheckAccountHelpPage } from "./CheckAccountHelpPage";

/**
 * Identity 0 makes the samples open as the group's leader sees them.
 */
const groupInfo = { groupId: "group-home", groupName: "3栋1201", identity: 0 };
const user = { userId: "aiot-1004", username: "周敏", mobile: "13912345678" };

export const membersRoutes = {
  AIoTFamilyMemberManagePage: {
    screen: () => AIoTFamilyMemberManagePage,
    title: "家庭组管理",
    example: () => ({ groupInfo }),
  },
  AIoTAddMemberPage: { screen: () => AIoTAddMemberPage, title: "添加成员", example: () => ({ groupInfo }) },
  AIoTMemberDetailPage: {
    screen: () => AIoTMemberDetailPage,
    title: "成员详情",
    example: () => ({ groupInfo, user }),
  },
  CheckAccountHelpPage: { screen: () => CheckAccountHelpPage, title: "如何查看TA的帐号?" },
} satisfies RouteTable;

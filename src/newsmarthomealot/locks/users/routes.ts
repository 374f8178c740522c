/*
 * Registers the two screens for a lock's users, each under its route name with a title and example
 * parameters. `satisfies` checks the entries against RouteTable and still keeps their exact names
 * in the type.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AIoTWifiLockAddUserSuccessPage } from "./AIoTWifiLockAddUserSuccessPage";
import { AIotWifiDoorLockUserListPage } from "./AIotWifiDoorLockUserListPage";

export const usersRoutes = {
  AIotWifiDoorLockUserListPage: {
    screen: () => AIotWifiDoorLockUserListPage,
    title: "门锁合法用户",
    example: () => ({ deviceId: "wifi-lock" }),
  },
  AIoTWifiLockAddUserSuccessPage: {
    screen: () => AIoTWifiLockAddUserSuccessPage,
    title: "添加新用户",
    example: () => ({ deviceId: "wifi-lock", currentUser: { userId: "1", userName: "林晓" } }),
  },
} satisfies RouteTable;

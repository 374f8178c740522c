/*
 * Ties the names of the praise screens to their classes. The list page opens the detail and the
 * form by these names, so a key can't be changed here alone.
 */
import type { RouteTable } from "../../common/RouteTable";
import { PraiseRewardAddPage } from "./PraiseRewardAddPage";
import { PraiseRewardDetailPage } from "./PraiseRewardDetailPage";
import { PraiseRewardListPage } from "./PraiseRewardListPage";
import { ServiceUserListPage } from "./ServiceUserListPage";

const resident = { xid: "xid-1001", unitId: "unit-7" };

export const praiseRoutes = {
  PraiseRewardListPage: { screen: () => PraiseRewardListPage },
  PraiseRewardDetailPage: {
    screen: () => PraiseRewardDetailPage,
    example: () => ({ ...resident, id: 30020 }),
  },
  PraiseRewardAddPage: { screen: () => PraiseRewardAddPage, example: () => resident },
  ServiceUserListPage: {
    screen: () => ServiceUserListPage,
    // Does nothing, but has to be there: without a callback no row could be pressed.
    example: () => ({ ...resident, selectCallback: () => {} }),
  },
} satisfies RouteTable;

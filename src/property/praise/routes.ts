import type { RouteTable } from "../../common/RouteTable";
import { PraiseRewardAddPage } from "./PraiseRewardAddPage";
import { PraiseRewardDetailPage } from "./PraiseRewardDetailPage";
import { PraiseRewardListPage } from "./PraiseRewardListPage";
import { ServiceUserListPage } from "./ServiceUserListPage";

const resident = { xid: "xid-1001", unitId: "unit-7" };

export const praiseRoutes = {
  PraiseRewardListPage: { screen: () => PraiseRewardListPage, title: "表扬" },
  PraiseRewardDetailPage: {
    screen: () => PraiseRewardDetailPage,
    title: "表扬详情",
    example: () => ({ ...resident, id: 30020 }),
  },
  PraiseRewardAddPage: { screen: () => PraiseRewardAddPage, title: "表扬", example: () => resident },
  ServiceUserListPage: {
    screen: () => ServiceUserListPage,
    title: "选择人员",
    example: () => ({ ...resident, selectCallback: () => {} }),
  },
} satisfies RouteTable;

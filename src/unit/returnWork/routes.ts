import type { RouteTable } from "../../common/RouteTable";
import { ReturnToWorkApplyPage } from "./ReturnToWorkApplyPage";
import { ReturnToWorkDetailPage } from "./ReturnToWorkDetailPage";
import { ReturnToWorkPage } from "./ReturnToWorkPage";

export const returnWorkRoutes = {
  ReturnToWorkPage: { screen: () => ReturnToWorkPage, title: "复工出行" },
  ReturnToWorkApplyPage: { screen: () => ReturnToWorkApplyPage, title: "新增复工出行申请" },
  ReturnToWorkDetailPage: {
    screen: () => ReturnToWorkDetailPage,
    title: "申请消息",
    example: () => ({
      params: { id: 5001, passType: 3, outDateBegin: "2026-12-21", outDateEnd: "2026-12-25" },
    }),
  },
} satisfies RouteTable;

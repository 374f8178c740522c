import type { RouteTable } from "../../common/RouteTable";
import { ReleaseSheetAddPage } from "./ReleaseSheetAddPage";
import { ReleaseSheetDetailPage } from "./ReleaseSheetDetailPage";
import { ReleaseSheetListPage } from "./ReleaseSheetListPage";

export const sheetRoutes = {
  ReleaseSheetListPage: { screen: () => ReleaseSheetListPage, title: "放行申请" },
  ReleaseSheetDetailPage: {
    screen: () => ReleaseSheetDetailPage,
    title: "放行详情",
    example: () => ({ xid: "xid-1001", id: 801 }),
  },
  ReleaseSheetAddPage: { screen: () => ReleaseSheetAddPage, title: "放行申请" },
} satisfies RouteTable;

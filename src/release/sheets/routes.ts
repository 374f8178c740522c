/*
 * Maps the page names used for navigation to their classes. The keys must equal the strings given
 * to `openFresh`, or a page can't be found by its name.
 */
import type { RouteTable } from "../../common/RouteTable";
import { ReleaseSheetAddPage } from "./ReleaseSheetAddPage";
import { ReleaseSheetDetailPage } from "./ReleaseSheetDetailPage";
import { ReleaseSheetListPage } from "./ReleaseSheetListPage";

export const sheetRoutes = {
  ReleaseSheetListPage: { screen: () => ReleaseSheetListPage },
  ReleaseSheetDetailPage: {
    screen: () => ReleaseSheetDetailPage,
    example: () => ({ xid: "xid-1001", id: 801 }),
  },
  ReleaseSheetAddPage: { screen: () => ReleaseSheetAddPage },
} satisfies RouteTable;

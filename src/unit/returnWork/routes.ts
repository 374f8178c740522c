/*
 * Maps the names that openFresh is given here to their screens; a name changed here must change in
 * those calls too.
 */
import type { RouteTable } from "../../common/RouteTable";
import { ReturnToWorkApplyPage } from "./ReturnToWorkApplyPage";
import { ReturnToWorkDetailPage } from "./ReturnToWorkDetailPage";
import { ReturnToWorkPage } from "./ReturnToWorkPage";

export const returnWorkRoutes = {
  ReturnToWorkPage: { screen: () => ReturnToWorkPage },
  ReturnToWorkApplyPage: { screen: () => ReturnToWorkApplyPage },
  ReturnToWorkDetailPage: {
    screen: () => ReturnToWorkDetailPage,
    // Sample params for the detail, which is otherwise opened with a row's fields and a userId.
    example: () => ({
      params: {
        userId: "user-1001",
        id: 5001,
        passType: 3,
        outDateBegin: "2026-12-21",
        outDateEnd: "2026-12-25",
      },
    }),
  },
} satisfies RouteTable;

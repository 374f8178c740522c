/*
 * Names the strips' screens for the route table, each behind a function that gives its class when
 * called, with example params for the two that show a single strip.
 */
import type { RouteTable } from "../../common/RouteTable";
import { ReleaseStripDetail } from "./detail/ReleaseStripDetail";
import { ReleaseStripListScene } from "./list/ReleaseStripListScene";
import { ReleaseLog } from "./log/ReleaseLog";

const someStrip = () => ({ xid: "xid-1001", userId: "user-1001", id: 60_011 });

export const stripRoutes = {
  ReleaseStripListScene: { screen: () => ReleaseStripListScene },
  ReleaseStripDetail: { screen: () => ReleaseStripDetail, example: someStrip },
  ReleaseLog: { screen: () => ReleaseLog, example: someStrip },
} satisfies RouteTable;

import type { RouteTable } from "../../common/RouteTable";
import { ReleaseStripDetail } from "./detail/ReleaseStripDetail";
import { ReleaseStripListScene } from "./list/ReleaseStripListScene";
import { ReleaseLog } from "./log/ReleaseLog";

const someStrip = () => ({ xid: "xid-1001", userId: "user-1001", id: 60_011 });

export const stripRoutes = {
  ReleaseStripListScene: { screen: () => ReleaseStripListScene, title: "放行条" },
  ReleaseStripDetail: { screen: () => ReleaseStripDetail, title: "放行条详情", example: someStrip },
  ReleaseLog: { screen: () => ReleaseLog, title: "放行日志", example: someStrip },
} satisfies RouteTable;

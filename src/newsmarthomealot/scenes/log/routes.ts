/*
 * Lists the log's two screens under their route names. The detail screen's entry also has example
 * parameters, with a reload that does nothing.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AIotDailyRecordDetailPage } from "./AIotDailyRecordDetailPage";
import { AIotDailyRecordPage } from "./AIotDailyRecordPage";

export const logRoutes = {
  AIotDailyRecordPage: { screen: () => AIotDailyRecordPage, title: "智能场景执行日志" },
  AIotDailyRecordDetailPage: {
    // A function, so the class is looked up when the route is used, not while the table is built.
    screen: () => AIotDailyRecordDetailPage,
    title: "执行日志详情",
    example: () => ({
      info: { automaticId: "scene-back", snapshotTaskId: "run-11", automaticName: "回家", createTime: 0 },
      detailTitle: "智能场景执行日志",
      reloadData: () => {},
    }),
  },
} satisfies RouteTable;

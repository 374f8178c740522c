import type { RouteTable } from "../../common/RouteTable";
import { AddRoomReportRepairsPage } from "./AddRoomReportRepairsPage";
import { ComplaintPage } from "./ComplaintPage";
import { CounselPage } from "./CounselPage";

export const orderFormRoutes = {
  ComplaintPage: { screen: () => ComplaintPage, title: "投诉" },
  CounselPage: { screen: () => CounselPage, title: "报事" },
  AddRoomReportRepairsPage: { screen: () => AddRoomReportRepairsPage, title: "报修" },
} satisfies RouteTable;

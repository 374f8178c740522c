import type { RouteTable } from "../../common/RouteTable";
import { AddRoomReportRepairsPage } from "./AddRoomReportRepairsPage";
import { OfficeFormPage } from "./OfficeFormPage";

export const orderFormRoutes = {
  ComplaintPage: { screen: () => OfficeFormPage, title: "投诉" },
  CounselPage: { screen: () => OfficeFormPage, title: "报事" },
  AddRoomReportRepairsPage: { screen: () => AddRoomReportRepairsPage, title: "报修" },
} satisfies RouteTable;

import type { RouteTable } from "../../common/RouteTable";
import { ServiceConfirmPage } from "./ServiceConfirmPage";
import { ServiceDetailPage } from "./ServiceDetailPage";
import { ServiceListPage } from "./ServiceListPage";

const resident = { xid: "xid-1001", unitId: "unit-7" };

export const orderRoutes = {
  MyComplaintPage: { screen: () => ServiceListPage, title: "投诉" },
  MyReportRepairsPage: { screen: () => ServiceListPage, title: "报修" },
  MyCounselPage: { screen: () => ServiceListPage, title: "报事" },
  ComplaintDetailPage: {
    screen: () => ServiceDetailPage,
    title: "投诉详情",
    example: () => ({ ...resident, id: 20010 }),
  },
  ReportRepairsDetailPage: {
    screen: () => ServiceDetailPage,
    title: "报修详情",
    example: () => ({ ...resident, id: 50003 }),
  },
  CounselDetailPage: {
    screen: () => ServiceDetailPage,
    title: "报事详情",
    example: () => ({ ...resident, id: 60016 }),
  },
  ServiceConfirmPage: {
    screen: () => ServiceConfirmPage,
    title: "服务确认",
    example: () => ({ ...resident, id: 50004, projectType: 5, opType: 12, payStatus: 0 }),
  },
} satisfies RouteTable;

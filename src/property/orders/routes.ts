/*
 * Ties the routes of a resident's orders to three screens. The lists share one screen and the
 * details another; what sets them apart is kept by route name in `serviceLists` and
 * `serviceDetails`.
 */
import type { RouteTable } from "../../common/RouteTable";
import { ServiceConfirmPage } from "./ServiceConfirmPage";
import { ServiceDetailPage } from "./ServiceDetailPage";
import { ServiceListPage } from "./ServiceListPage";

const resident = { xid: "xid-1001", unitId: "unit-7" };

export const orderRoutes = {
  MyComplaintPage: { screen: () => ServiceListPage },
  MyReportRepairsPage: { screen: () => ServiceListPage },
  MyCounselPage: { screen: () => ServiceListPage },
  ComplaintDetailPage: { screen: () => ServiceDetailPage, example: () => ({ ...resident, id: 20010 }) },
  ReportRepairsDetailPage: { screen: () => ServiceDetailPage, example: () => ({ ...resident, id: 50003 }) },
  CounselDetailPage: { screen: () => ServiceDetailPage, example: () => ({ ...resident, id: 60016 }) },
  ServiceConfirmPage: {
    screen: () => ServiceConfirmPage,
    // Type 5 with operation 12 is the confirmation of a repair, as in `ServiceProjectType` and
    // `ServiceOpType`.
    example: () => ({ ...resident, id: 50004, projectType: 5, opType: 12, payStatus: 0 }),
  },
} satisfies RouteTable;

/*
 * Keeps what differs among the lists of complaints, repairs and reports, so that one screen can
 * serve them all. An entry is found by its route name and gives the type, the wording, the routes
 * for detail and form, and a row's time.
 */
import type { RouteName } from "../../common/Navigation";
import type { DetailLine } from "../details/RecordCard";
import { type ServiceOrder, ServiceProjectType } from "./ServiceOrder";

interface ServiceList {
  projectType: number;
  /** What the residents call such an order. */
  name: string;
  /** Its fee can be paid from the list. */
  isRepair?: boolean;
  detail: RouteName;
  form: RouteName;
  time(order: ServiceOrder): DetailLine;
}

/** The lists of a resident's orders, by their routes. */
export const serviceLists: Record<string, ServiceList> = {
  MyComplaintPage: {
    projectType: ServiceProjectType.complaint,
    name: "投诉",
    detail: "ComplaintDetailPage",
    form: "ComplaintPage",
    time: ({ submitTime }) => ({ label: "投诉时间", value: submitTime }),
  },
  MyReportRepairsPage: {
    projectType: ServiceProjectType.repair,
    name: "报修",
    isRepair: true,
    detail: "ReportRepairsDetailPage",
    form: "AddRoomReportRepairsPage",
    // An appointment wins over the time of reporting. An empty one counts as none, so such a row
    // falls back to `submitTime`.
    time: ({ startExpectDate, submitTime }) =>
      startExpectDate
        ? { label: "预约时间", value: startExpectDate }
        : { label: "报修时间", value: submitTime },
  },
  MyCounselPage: {
    projectType: ServiceProjectType.report,
    name: "报事",
    detail: "CounselDetailPage",
    form: "CounselPage",
    time: ({ submitTime }) => ({ label: "提交时间", value: submitTime }),
  },
};

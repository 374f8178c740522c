/*
 * Ties the order form routes to their screens. Complaint and report open the same one, and
 * officeForms has an entry under each of these two names, so the keys must match.
 */
import type { RouteTable } from "../../common/RouteTable";
import { AddRoomReportRepairsPage } from "./AddRoomReportRepairsPage";
import { OfficeFormPage } from "./OfficeFormPage";

export const orderFormRoutes = {
  ComplaintPage: { screen: () => OfficeFormPage },
  CounselPage: { screen: () => OfficeFormPage },
  AddRoomReportRepairsPage: { screen: () => AddRoomReportRepairsPage },
} satisfies RouteTable;

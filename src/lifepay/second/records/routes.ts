/*
 * Names the list of payment records and a record's detail as routes; the detail has example
 * parameters.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { PayDetailPage } from "./PayDetailPage";
import { PayRecordPage } from "./PayRecordPage";

export const recordRoutes = {
  PayRecordPage: { screen: () => PayRecordPage },
  PayDetailPage: {
    screen: () => PayDetailPage,
    example: () => ({ orderId: "", recId: "R20000001" }),
  },
} satisfies RouteTable;

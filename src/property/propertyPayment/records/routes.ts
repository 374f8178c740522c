/*
 * Registers the record list and the receipt page.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { PaymentRecordDetailPage } from "./PaymentRecordDetailPage";
import { PaymentRecordPage } from "./PaymentRecordPage";

export const recordRoutes = {
  PaymentRecordPage: { screen: () => PaymentRecordPage },
  PaymentRecordDetailPage: {
    screen: () => PaymentRecordDetailPage,
    // Sample params for a record without an order number, which `recId` identifies.
    example: () => ({ xqId: "unit-7", orderId: "", recId: "R20000001" }),
  },
} satisfies RouteTable;

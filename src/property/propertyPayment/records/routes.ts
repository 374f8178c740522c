import type { RouteTable } from "../../../common/RouteTable";
import { PaymentRecordDetailPage } from "./PaymentRecordDetailPage";

export const recordRoutes = {
  PaymentRecordDetailPage: {
    screen: () => PaymentRecordDetailPage,
    title: "缴费详情",
    example: () => ({ xqId: "unit-7", orderId: "", recId: "1" }),
  },
} satisfies RouteTable;

import type { RouteTable } from "../../../common/RouteTable";
import { PaymentRecordDetailPage } from "./PaymentRecordDetailPage";
import { PaymentRecordPage } from "./PaymentRecordPage";

export const recordRoutes = {
  PaymentRecordPage: { screen: () => PaymentRecordPage, title: "交易记录" },
  PaymentRecordDetailPage: {
    screen: () => PaymentRecordDetailPage,
    title: "缴费详情",
    example: () => ({ xqId: "unit-7", orderId: "", recId: "1" }),
  },
} satisfies RouteTable;

import type { RouteTable } from "../../../common/RouteTable";
import { PayDetailPage } from "./PayDetailPage";
import { PayRecordPage } from "./PayRecordPage";

export const recordRoutes = {
  PayRecordPage: { screen: () => PayRecordPage, title: "交易记录" },
  PayDetailPage: {
    screen: () => PayDetailPage,
    title: "交易详情",
    example: () => ({ orderId: "", recId: "1" }),
  },
} satisfies RouteTable;

import type { RouteTable } from "../../../common/RouteTable";
import { CouponListPage } from "./CouponListPage";
import { TotalPaymentPage } from "./TotalPaymentPage";

const example = () => ({ xid: "xid-1001", xqId: "unit-7", roomCode: "room-3-1201" });

export const billRoutes = {
  TotalPaymentPage: { screen: () => TotalPaymentPage, title: "全部账单", example },
  CouponListPage: { screen: () => CouponListPage, title: "优惠券", example },
} satisfies RouteTable;

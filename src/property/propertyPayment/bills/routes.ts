/*
 * Routes for the two bill screens, which share one example of a house; each screen is handed over
 * through a function.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { CouponListPage } from "./CouponListPage";
import { TotalPaymentPage } from "./TotalPaymentPage";

const example = () => ({ xid: "xid-1001", xqId: "unit-7", roomCode: "room-3-1201" });

export const billRoutes = {
  TotalPaymentPage: { screen: () => TotalPaymentPage, example },
  CouponListPage: { screen: () => CouponListPage, example },
} satisfies RouteTable;

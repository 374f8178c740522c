import type { RouteTable } from "../../../common/RouteTable";
import { PrePaymentPage } from "./PrePaymentPage";
import { UnPaymentPage } from "./UnPaymentPage";

const house = { xid: "xid-1001", xqId: "unit-7", roomCode: "room-3-1201" };

export const settlementRoutes = {
  UnPaymentPage: {
    screen: () => UnPaymentPage,
    example: () => ({ ...house, popValue: 1, beginYm: "2027-01-01", endYm: "2027-03-31" }),
  },
  PrePaymentPage: { screen: () => PrePaymentPage, example: () => ({ ...house, popValue: 1 }) },
} satisfies RouteTable;

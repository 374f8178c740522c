/*
 * Registers the cashier without the common head. In the example 12.5 is the shown amount and 1250
 * the same sum in hundredths for the server.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { PaymentCenterPage } from "./PaymentCenterPage";

const house = { xid: "xid-1001", xqId: "unit-7", roomCode: "room-3-1201" };

export const cashierRoutes = {
  PaymentCenterPage: {
    screen: () => PaymentCenterPage,
    isShowHead: false,
    example: () => ({
      ...house,
      amount: 12.5,
      paysFor: () => [],
      body: { ...house, totalAmount: 1250, dueList: [] },
      popValue: 1,
    }),
  },
} satisfies RouteTable;

/*
 * Registers the cashier under its route name, with sample parameters whose 1250 and 12.5 are one
 * sum.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { PayCheck } from "./PayCheck";

export const cashierRoutes = {
  PayCheck: {
    screen: () => PayCheck,
    isShowHead: false,
    example: () => ({ amount: 12.5, body: { totalAmount: 1250, dueList: [] }, paysFor: () => [] }),
  },
} satisfies RouteTable;

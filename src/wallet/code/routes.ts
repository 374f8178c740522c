/*
 * Ties the name PaymentCode to its screen, which is looked up when asked for.
 */
import type { RouteTable } from "../../common/RouteTable";
import { PaymentCode } from "./PaymentCode";

export const codeRoutes = {
  PaymentCode: { screen: () => PaymentCode },
} satisfies RouteTable;

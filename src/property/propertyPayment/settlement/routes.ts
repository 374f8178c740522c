/*
 * Registers the two screens for settling property bills, with example parameters that let each be
 * opened by itself.
 */
import { DateFormat } from "../../../common/DateFormat";
import type { RouteTable } from "../../../common/RouteTable";
import { PrePaymentPage } from "./PrePaymentPage";
import { UnPaymentPage } from "./UnPaymentPage";

const house = { xid: "xid-1001", xqId: "unit-7", roomCode: "room-3-1201" };

/** A day of a coming month; 0 is the last of the month before. */
function comingDay(month: number, day: number): string {
  // The Date constructor carries a month above 11 into the next year, so a call in November or
  // December needs no special case.
  const now = new Date();
  const then = new Date(now.getFullYear(), now.getMonth() + month, day);
  return DateFormat.formatDate(then.getTime(), "yyyy-MM-dd");
}

export const settlementRoutes = {
  UnPaymentPage: {
    screen: () => UnPaymentPage,
    // Covers three whole months, starting with the next one: in November 2024 it runs from
    // 2024-12-01 to 2025-02-28, as day 0 of March is the last of February.
    example: () => ({ ...house, popValue: 1, beginYm: comingDay(1, 1), endYm: comingDay(4, 0) }),
  },
  PrePaymentPage: { screen: () => PrePaymentPage, example: () => ({ ...house, popValue: 1 }) },
} satisfies RouteTable;

/*
 * Does at one go what would take the resident several screens: paying bills or using up a coupon.
 * Both payments go through pay, which orders the full sum owed, without offers, and settles it at
 * once.
 */
import { PayConstants } from "../../../../src/common/payment/payTypes";
import { ROOM } from "../../../estate/home/people";
import type { Act } from "../../Area";
import { chosen } from "../../chosen";
import { type Fee, owedOf, unpaidMonths } from "./fees";
import type { Ledger } from "./ledger";
import { couponsWith } from "./offers";
import { placeOrder, settle } from "./orders";

function pay(ledger: Ledger, fees: Fee[]): void {
  // Needs at least one fee, as the room is read from the first; an empty list throws before an
  // order is placed.
  const [{ roomCode }] = fees;
  const payType = PayConstants.PayTypeWeiXin;
  settle(ledger, placeOrder(ledger, { roomCode, fees, amount: owedOf(fees), payType }));
}

export const acts: Record<string, Act> = {
  /** All that the house owes by now. */
  "pays the house's bills"({ estate: { ledger } }, roomCode = ROOM) {
    pay(ledger, unpaidMonths(ledger, roomCode).flat());
  },
  "pays the house's oldest bill"({ estate: { ledger } }, roomCode = ROOM) {
    pay(ledger, unpaidMonths(ledger, roomCode).at(-1) ?? []);
  },
  "uses a coupon up"({ estate: { ledger } }, which) {
    chosen(couponsWith(ledger, 0), which).status = 1;
  },
};

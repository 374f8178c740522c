import { PayConstants } from "../../../../src/common/payment/payTypes";
import { ROOM } from "../../../estate/home/people";
import type { Act } from "../../Area";
import { owedOf, unpaidMonths } from "./fees";
import { placeOrder, settle } from "./orders";

export const acts: Record<string, Act> = {
  /** All that the house owes by now. */
  "pays the house's bills"({ estate: { ledger } }, roomCode = ROOM) {
    const fees = unpaidMonths(ledger, roomCode).flat();
    const payType = PayConstants.PayTypeWeiXin;
    settle(ledger, placeOrder(ledger, { roomCode, fees, amount: owedOf(fees), payType }));
  },
};

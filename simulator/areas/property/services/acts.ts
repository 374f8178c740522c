/*
 * Performs the resident's steps on service orders directly on the state, without the app's pages.
 * Each act first narrows the orders to those in the right condition and then picks one from them.
 */
import { COMMUNITY, RESIDENT, ROOM } from "../../../estate/home/people";
import type { Act } from "../../Area";
import { chosen } from "../../chosen";
import { doServPrePay, orderOf, settle } from "../propertyPayment/orders";
import { Payment, Review } from "./ServiceOrders";

export const acts: Record<string, Act> = {
  "pays a repair's fee"({ estate: { serviceOrders, ledger } }, which) {
    const owing = serviceOrders.all.filter(({ payStatus }) => payStatus === Payment.awaited);
    const { id, humanFee, materialFee, roomCode = ROOM } = chosen(owing, which);
    const fees = { humanAmount: Number(humanFee), materialAmount: Number(materialFee) };
    const house = { xid: RESIDENT, xqId: COMMUNITY, roomCode };
    const { orderNo } = doServPrePay(ledger, { ...house, ...fees, entityId: id });
    // This marks only the ledger's order as paid. The service order keeps awaiting its fee until
    // the area's goOn matches the two by entityId.
    settle(ledger, orderOf(ledger, orderNo));
  },
  "confirms an order at the office"({ estate: { serviceOrders } }, which) {
    // An order whose fee is still awaited is left out, since confirm itself doesn't look at the
    // payment.
    const done = serviceOrders.all.filter(
      order => order.reviewRatingStatus === Review.awaited && order.payStatus !== Payment.awaited,
    );
    serviceOrders.confirm(chosen(done, which), 5);
  },
  "cancels an order at the office"({ estate: { serviceOrders } }, which) {
    const waiting = serviceOrders.all.filter(order => serviceOrders.isWaiting(order));
    serviceOrders.withdraw(chosen(waiting, which));
  },
};

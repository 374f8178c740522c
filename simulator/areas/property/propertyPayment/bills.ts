/*
 * Answers the app's questions about a house's bills from the ledger: what is owed, a new order,
 * and how the order ended. The orderNo from doPrePay is the key for queryPayResult.
 */
import { answering, Refusal, type Service } from "../../../estate/service";
import { packOf, placeOrder, unpaidMonths } from "./ledger";

/** The property platform's bills: what a house owes, orders for it, and how these have ended. */
export const bills: Service = (app, state) => {
  const { get, post } = answering(app, "/velt-server-api/outapi/veltapi/custapp");

  get("/fee/replace-pay/query", ({ roomCode }) => unpaidMonths(state().ledger, roomCode).map(packOf));

  post("/wy/payment/doPrePay", ({ dueList, totalAmount, payType }) => {
    const ids = (dueList as { dueId: number }[]).map(({ dueId }) => dueId);
    const { orderNo, payInfo } = placeOrder(state().ledger, ids, totalAmount, payType);
    return { orderNo, payInfo, isPayed: "0" };
  });

  get("/wy/payment/queryPayResult", ({ orderNo }) => {
    const order = state().ledger.orders.find(one => one.orderNo === orderNo);
    if (!order) throw new Refusal("404", "订单不存在");
    // The result is JSON text within the reply: status 2 for a paid order, 6 for one not yet paid.
    return { payInfo: JSON.stringify({ status: order.paid ? 2 : 6 }) };
  });
};

import { PayConstants } from "../../../src/common/payment/payTypes";
import { answering, Refusal, type Service } from "../../estate/service";
import { orderOf, payAnew } from "../property/propertyPayment/orders";
import { bankPage } from "./bankPages";

/** What pays an order that the host itself has made, in the way that the resident has chosen. */
export const hostOrders: Service = (app, state) => {
  const { post } = answering(app, "/tessel-app-api/app/payment");

  const payInfo = (orderNo: unknown, payType: number): string => {
    const order = orderOf(state().ledger, orderNo);
    payAnew(order, payType);
    return order.payInfo;
  };

  post("/addPaymentRecordClient", ({ orderNo, userId, payTypeId }) => {
    if (!userId) throw new Refusal("400", "缺少付款人");
    return { sign: payInfo(orderNo, payTypeId) };
  });

  post("/addYueLife", ({ orderNo, clientIp }) => ({
    url: bankPage(payInfo(orderNo, PayConstants.PayTypeCCB), clientIp),
  }));
};

import { countFloatMul } from "../../../../src/common/payment/money";
import { PayConstants } from "../../../../src/common/payment/payTypes";
import { answering, Refusal, type Service } from "../../../estate/service";
import type { EstateState } from "../../../estate/state";
import { feesIn, roomOf } from "../../property/propertyPayment/fees";
import {
  cancel,
  type Order,
  orderInfo,
  orderOf,
  payAnew,
  placeOrder,
} from "../../property/propertyPayment/orders";
import { bankPage } from "../bankPages";
import { feesInAdvance } from "./prepayments";
import { reductionOf } from "./prepayOffers";

// biome-ignore lint/suspicious/noExplicitAny: a request's body
type Body = any;

/** The fees that are to be paid, and what the office takes off their price. */
function chosenIn({ ledger }: EstateState, body: Body) {
  const { asIds, preDeposit, preDepositMonth, preDepositDiscountIds = "" } = body;
  if (!preDeposit) {
    const dueList = asIds.split(",").map((dueId: string) => ({ dueId }));
    return { fees: feesIn(ledger, dueList), off: 0, title: "物业费" };
  }
  const choices = preDepositDiscountIds.split(",");
  const ahead = feesInAdvance(ledger, body, preDepositMonth, asIds);
  const off = ahead.reduce((sum, fees, index) => sum + reductionOf(fees, choices[index]), 0);
  return { fees: ahead.flat(), off, title: "物业费预存" };
}

function newOrder(state: EstateState, body: Body): Order {
  const { fees, off, title } = chosenIn(state, body);
  const prices = fees.map(({ owed, discount }) => owed + discount);
  const { payType, payRemark } = body;
  const amount = countFloatMul(100, body.amount);
  const order = placeOrder(state.ledger, {
    roomCode: roomOf(body),
    fees,
    off,
    title,
    amount,
    payType,
    payRemark,
  });
  state.lifePay.prices.set(order.orderNo, prices);
  return order;
}

/** The same order for another way to pay or another network. */
function sameOrder({ ledger }: EstateState, { orderNo, payType }: Body): Order {
  const order = orderOf(ledger, orderNo);
  payAnew(order, Number(payType));
  return order;
}

/** Orders of the first edition's cashier, and what it reports of them. */
export const orders: Service = (app, state) => {
  const { post } = answering(app, "/tessel-ecommunity-api/outapi/switchapi/app/wygl/payment/house");

  post("/pay", body => {
    const info = orderInfo(body.asIds ? newOrder(state(), body) : sameOrder(state(), body));
    const inBank = Number(body.payType) === PayConstants.PayTypeCCB;
    return inBank ? { ...info, payInfo: bankPage(info.payInfo, body.clientIp) } : info;
  });

  /** The money itself is heard of from the wallet or the bank. A phone's word only frees what it gives up. */
  post("/payed/callback", ({ orderNo, status }) => {
    const order = orderOf(state().ledger, orderNo);
    if (Number(status) === PayConstants.PayStatusFail) cancel(order);
    else if (!order.paid) throw new Refusal("500", "订单尚未支付");
  });
};

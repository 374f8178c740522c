import { yuan } from "../../../estate/replies/money";
import { answering, Refusal, type Service } from "../../../estate/service";
import { type Fee, feesAhead, owedOf, roomOf } from "../../property/propertyPayment/fees";
import type { Ledger } from "../../property/propertyPayment/ledger";
import { choicesFor, fixedFor, prepayOffers, type Reduction } from "./prepayOffers";

/** The chosen fees of a house for some months to come. Each is known by the id of its first month. */
export function feesInAdvance(
  ledger: Ledger,
  // biome-ignore lint/suspicious/noExplicitAny: a request's body
  house: any,
  months: number | string,
  ids: string,
): Fee[][] {
  const ahead = feesAhead(ledger, roomOf(house), Number(months));
  return ids.split(",").map(id => {
    const fees = ahead.find(([first]) => String(first.dueId) === id);
    if (!fees) throw new Refusal("500", "费用已变化，请重新选择");
    return fees;
  });
}

const model = ({ id, name, off }: Reduction) => ({ id, name, discountAmount: yuan(off) });

/** Fees to pay in advance, and what that saves. */
export const prepayments: Service = (app, state) => {
  const { post } = answering(app, "/tessel-ecommunity-api/outapi/switchapi/app/wygl/payment");

  post("/discounts", ({ limit }) => prepayOffers.slice(0, limit));

  post("/predeposits", body => {
    const ahead = feesAhead(state().ledger, roomOf(body), Number(body.month));
    return {
      totalAmount: owedOf(ahead.flat()) / 100,
      list: ahead.map(fees => ({
        id: fees[0].dueId,
        name: fees[0].dueName,
        calAmount: yuan(owedOf(fees)),
      })),
    };
  });

  // In an order of its own.
  post("/predeposit/detail", body =>
    feesInAdvance(state().ledger, body, body.month, body.ids)
      .reverse()
      .map(fees => {
        const fixed = fixedFor(fees);
        return {
          id: fees[0].dueId,
          paymentDiscountModels: choicesFor(fees).map(model),
          comPaymentDiscountModel: fixed && model(fixed),
        };
      }),
  );
};

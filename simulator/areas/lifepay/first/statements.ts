/*
 * Works out debts from the ledger anew on each request and changes nothing in it. The two amount
 * requests share one helper that goes through the houses of a unit, while the account statement
 * takes a single house and goes month by month.
 */
import { yuan } from "../../../estate/replies/money";
import { answering, type Service } from "../../../estate/service";
import { owedOf, roomOf, unpaidMonths } from "../../property/propertyPayment/fees";
import { itemOf, monthName } from "./feeItems";

/** What the resident's houses owe, altogether, by house, and item by item. */
export const statements: Service = (app, state) => {
  const { post } = answering(app, "/tessel-ecommunity-api/outapi/switchapi/app/wygl");

  // The ledger counts in hundredths of a yuan, so the sum here stays in whole numbers, and 26000
  // becomes 260 only in the reply. Houses without debts drop out, which gives an empty list and a
  // sum of 0.
  const owing = (unitId: string) =>
    state()
      .lifePay.housesIn(unitId)
      .map(({ rid = "", building_name, room_name }) => ({
        roomCode: rid,
        roomName: `${building_name}${room_name}`,
        amount: owedOf(unpaidMonths(state().ledger, rid).flat()),
      }))
      .filter(({ amount }) => amount > 0);

  post("/payment/amount/total", ({ unitId }) => ({
    totalAmount: yuan(owing(unitId).reduce((sum, { amount }) => sum + amount, 0)),
  }));

  post("/payment/amount/list", ({ unitId }) => ({
    list: owing(unitId).map(room => ({ ...room, amount: room.amount / 100 })),
  }));

  post("/payment/accountstatement/list", body => ({
    paySelect: state().lifePay.office(body.unitId).choice,
    list: unpaidMonths(state().ledger, roomOf(body)).map(fees => ({
      month: monthName(fees[0]),
      amount: owedOf(fees) / 100,
      list: fees.map(fee => ({
        ...itemOf(fee),
        id: fee.dueId,
        amount: fee.owed / 100,
        amountDiscount: fee.discount / 100,
      })),
    })),
  }));

  post("/unit/bankdetail", () => state().ledger.accepted);
};

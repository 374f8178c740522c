import type { Area } from "../../Area";
import { bills } from "./bills";
import { createLedger, type Ledger, settle } from "./ledger";

declare module "../../../estate/state" {
  interface EstateState {
    ledger: Ledger;
  }
}

export const propertyPayment: Area = {
  state: household => ({ ledger: createLedger(household) }),
  services: [bills],
  payable(payInfo, { ledger }) {
    const order = ledger.orders.find(one => one.payInfo === payInfo);
    if (!order?.fees.every(({ owed }) => owed > 0)) return undefined;
    return { title: "物业费", amount: (order.amount / 100).toFixed(2), pay: () => settle(order) };
  },
};

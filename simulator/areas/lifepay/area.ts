import { reaction } from "mobx";
import type { Area } from "../Area";
import { bankPages } from "./bankPages";
import { orders } from "./first/orders";
import { prepayments as firstPrepayments } from "./first/prepayments";
import { records } from "./first/records";
import { statements } from "./first/statements";
import { hostOrders } from "./hostOrders";
import { LifePay } from "./LifePay";
import { LifePayControls } from "./LifePayControls";
import { offices } from "./offices";
import { links, tiles } from "./openings";
import { bills } from "./second/bills";
import { prepayments } from "./second/prepayments";

declare module "../../estate/state" {
  interface EstateState {
    lifePay: LifePay;
  }
}

/** Both editions of life payment. What is owed, ordered and paid stands in the ledger of property payment. */
export const lifepay: Area = {
  state: () => ({ lifePay: new LifePay() }),
  services: [
    offices,
    statements,
    orders,
    records,
    firstPrepayments,
    bills,
    prepayments,
    hostOrders,
    bankPages,
  ],
  modules({ account, estate }) {
    // A house that the host has certified is the resident's for the property office, too.
    reaction(
      () => ({ houses: account.houses, lifePay: estate.state.lifePay }),
      ({ houses, lifePay }) => lifePay.setHouses(houses),
      { fireImmediately: true },
    );
    return {};
  },
  tiles,
  links,
  controls: [LifePayControls],
};

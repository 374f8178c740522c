import type { Area } from "../../Area";
import { createLedger, type Ledger } from "./ledger";
import { payable } from "./orders";
import { platform } from "./platform";

declare module "../../../estate/state" {
  interface EstateState {
    ledger: Ledger;
  }
}

export const propertyPayment: Area = {
  state: household => ({ ledger: createLedger(household) }),
  services: [platform],
  payable: (payInfo, { ledger }) => payable(payInfo, ledger),
};

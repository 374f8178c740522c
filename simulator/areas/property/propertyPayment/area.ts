/*
 * Joins property payments to the simulator. Each household gets one ledger in the estate's state,
 * which the acts, the controls and the payable lookup share.
 */
import bills from "@mdi/svg/svg/file-document-multiple-outline.svg?raw";
import type { Area } from "../../Area";
import { acts } from "./acts";
import { createLedger, type Ledger } from "./ledger";
import { payable } from "./orders";
import { PayWayControls } from "./PayWayControls";
import { platform } from "./platform";

/**
 * Adds the ledger to the type of the shared state, so that its users can read it without a cast.
 */
declare module "../../../estate/state" {
  interface EstateState {
    ledger: Ledger;
  }
}

export const propertyPayment: Area = {
  state: household => ({ ledger: createLedger(household) }),
  services: [platform],
  payable: (payInfo, { ledger }) => payable(payInfo, ledger),
  tiles: {
    kfunction_manager_property_payment: { title: "物业缴费", icon: bills, colour: "#ff8a3c", group: "缴费" },
  },
  acts,
  controls: [PayWayControls],
};

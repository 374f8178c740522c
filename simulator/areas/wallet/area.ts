/*
 * Joins the wallet's parts into one area: the state for a scenario, the services that work on it,
 * the host module, and the tiles and controls. The services and `payable` share the objects that
 * `state` makes, so a recharge ordered through a service can be found and paid here.
 */
import { yuan } from "../../estate/replies/money";
import type { Area } from "../Area";
import { bankCards } from "./bankCards";
import { CardControls } from "./CardControls";
import { type ConsumeCard, createConsumeCard, payInfoOf } from "./consumeCard/ConsumeCard";
import { consumeCardService } from "./consumeCard/consumeCardService";
import { tiles } from "./openings";
import { CardPayments } from "./payments/CardPayments";
import { cardPaymentService } from "./payments/cardPaymentService";
import { payPasswords } from "./payPasswords";
import { receiveTexts } from "./receiveTexts";
import { unionPayManager } from "./UnionPayManager";
import { createWallet, type Wallet } from "./Wallet";

/**
 * Merges these keys into the shared state's type; they have to match what `state` returns below.
 */
declare module "../../estate/state" {
  interface EstateState {
    wallet: Wallet;
    cardPayments: CardPayments;
    consumeCard: ConsumeCard;
  }
}

/** Bank cards, the pay password, the consume card, and what is paid with them. */
export const wallet: Area = {
  state: household => ({
    wallet: createWallet(household),
    cardPayments: new CardPayments(),
    consumeCard: createConsumeCard(household),
  }),
  services: [bankCards, payPasswords, cardPaymentService, consumeCardService],
  modules(host) {
    receiveTexts(host);
    return { UnionPayManager: unionPayManager(host) };
  },
  payable(payInfo, { consumeCard }) {
    // Finds a recharge such as `consume-card:U20000003` by its text. Payments are booked as done,
    // so they never match, nor does a recharge already credited.
    const recharge = consumeCard.transfers.find(one => payInfoOf(one) === payInfo && !one.done);
    if (!recharge) return undefined;
    return {
      title: `${consumeCard.cardName}充值`,
      amount: yuan(recharge.amount),
      // The balance grows only here, and `credit` ignores a second call.
      pay: () => consumeCard.credit(recharge),
    };
  },
  tiles,
  controls: [CardControls],
};

/*
 * Loads the password state and then the cards, and hands back the first refusal unchanged.
 */
import { NO_REPLY } from "../../common/Requests";
import type { BankCard } from "../base/BankCard";
import { cardList, hasNoPassword, passwordState, type WalletAnswer } from "../base/requests";
import { withUser } from "../base/withUser";

/** What a payment needs of the wallet. */
interface PayingWallet {
  hasPassword: boolean;
  cards: BankCard[];
}

export const payingWallet = (): Promise<WalletAnswer<PayingWallet>> =>
  withUser<PayingWallet>("userId", async userId => {
    const state = await passwordState(userId);
    if (!state.ok) return state;
    // A success without data says nothing about the password, so it counts as no reply.
    if (!state.data) return { ok: false, desc: NO_REPLY };
    const hasPassword = !hasNoPassword(state.data);
    // Takes 0 and "0" alike and saves the second request; with another value the list decides.
    if (String(state.data.isCardExist) === "0") return { ...state, data: { hasPassword, cards: [] } };
    const list = await cardList(userId);
    return list.ok ? { ...list, data: { hasPassword, cards: list.data } } : list;
  });

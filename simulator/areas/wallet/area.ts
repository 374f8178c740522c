import type { Area } from "../Area";
import { bankCards } from "./bankCards";
import { payPasswords } from "./payPasswords";
import { receiveTexts } from "./receiveTexts";
import { unionPayManager } from "./UnionPayManager";
import { createWallet, type Wallet } from "./Wallet";

declare module "../../estate/state" {
  interface EstateState {
    wallet: Wallet;
  }
}

/** Bank cards, the pay password, and what is paid with them. */
export const wallet: Area = {
  state: household => ({ wallet: createWallet(household) }),
  services: [bankCards, payPasswords],
  modules(host) {
    receiveTexts(host);
    return { UnionPayManager: unionPayManager(host) };
  },
};

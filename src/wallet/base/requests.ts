import { log } from "../../common/log";
import { type Accepted, any200, askHost, NO_REPLY, type Refused } from "../../common/Requests";
import { listed } from "../../common/replies";
import type { BankCard } from "./BankCard";
import { encryptPassword, type PasswordEntry } from "./identity";

/** What the resident is told depends on who has failed. Without either mark the service itself has refused. */
export interface WalletRefusal extends Refused {
  /** No answer came, or one without a code, so nobody knows what the service has made of the request. */
  lost?: boolean;
  /** The password couldn't be encrypted, so nothing was sent. */
  unsent?: boolean;
}

export type WalletAnswer<T> = Accepted<T> | WalletRefusal;

/** A request to the card services. Nothing of it is logged: they deal in card numbers and phones. */
export async function askWallet<T>(
  requestUrl: string,
  parameters: object,
  way: "0" | "1" = "0",
  limit?: number,
): Promise<WalletAnswer<T>> {
  let answered = false;
  const rule: typeof any200 = reply => {
    answered = Boolean(reply.code);
    return any200(reply);
  };
  const answer = await askHost<T>(requestUrl, parameters, { way, rule, limit });
  return answer.ok ? answer : { ...answer, lost: !answered };
}

/** The same for whatever needs the pay password. */
export async function askWithPassword<T>(requestUrl: string, entry: PasswordEntry): Promise<WalletAnswer<T>> {
  const encrypted = await encryptPassword(entry);
  if (!encrypted) return { ok: false, unsent: true, desc: NO_REPLY };
  return askWallet(requestUrl, { data: encrypted.text }, "1");
}

/** The cards in the order of the server; the first one is what pay sheets begin with. */
export const cardList = (userId: string): Promise<WalletAnswer<BankCard[]>> =>
  listed(askWallet<BankCard[]>("tessel-app-api/app/bindCard/getCardList", { userId }));

/** 1 for yes, 0 for no. */
export interface PayPasswordState {
  isPayPasswordExist: 0 | 1;
  isCardExist: 0 | 1;
}

/** Only a clear "none" may lead to setting a first password: that asks for no proof of who sets it. */
export const hasNoPassword = (state: PayPasswordState | undefined): boolean =>
  String(state?.isPayPasswordExist) === "0";

export async function passwordState(userId?: string): Promise<WalletAnswer<PayPasswordState | undefined>> {
  const answer = await askWallet<PayPasswordState | undefined>(
    "tessel-app-api/main/control/isPayPasswordExist",
    { userId },
  );
  log("The wallet's state", answer.reply);
  return answer;
}

/** Accepted with `data` true: the password is right. */
export const checkPayPassword = (userId: string, payPassword: string): Promise<WalletAnswer<boolean>> =>
  askWithPassword("tessel-app-api/main/control/checkPayPassword", { userId, payPassword });

import { NO_REPLY } from "../../common/Requests";
import { walletUser } from "./identity";
import type { WalletAnswer } from "./requests";

/** Sends what names the wallet's user or phone. Only the host knows them; nothing is sent while it can't say. */
export async function withUser<T>(
  field: "userId" | "tel",
  send: (value: string) => Promise<WalletAnswer<T>>,
): Promise<WalletAnswer<T>> {
  const value = (await walletUser())?.[field];
  return value ? send(value) : { ok: false, unsent: true, desc: NO_REPLY };
}

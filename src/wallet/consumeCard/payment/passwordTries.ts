/*
 * Asks the wallet how the tries of a pay password stand, or has a password checked; both go
 * through one helper that logs the reply.
 */
import { log } from "../../../common/log";
import { askWallet, askWithPassword, type WalletAnswer } from "../../base/requests";
import { withData } from "../withData";

/** Wrong passwords are counted; after too many the wallet pays nothing until the password is reset. */
export interface PasswordTries {
  errNumPass: boolean;
  maxErrNum: number;
}

interface PasswordCheck extends PasswordTries {
  pwdPass: boolean;
}

/**
 * Awaits the same promise twice, here and in withData, yet the request is sent once. An accepted
 * answer without data comes back as a refusal.
 */
async function tries<T>(request: Promise<WalletAnswer<T | undefined>>): Promise<WalletAnswer<T>> {
  log("Tries of the pay password", (await request).reply);
  return withData(request);
}

export const triesLeft = (xid: string) =>
  tries<PasswordTries>(askWallet("tessel-app-api/main/control/checkInputPayPwdNum", { xid }));

export const checkPassword = (userId: string, payPassword: string) =>
  tries<PasswordCheck>(
    askWithPassword("tessel-app-api/main/control/checkPayPasswordAndErrCount", { userId, payPassword }),
  );

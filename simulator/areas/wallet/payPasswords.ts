/*
 * Answers questions about the pay password and runs the SMS codes, leaving the rules to `Wallet`.
 * Password requests arrive sealed, and `opened` finds the wallet by the user id inside them; the
 * SMS routes find it by phone number instead.
 */
import { answering, Refusal, type Service } from "../../estate/service";
import { type PasswordRecord, unsealed } from "./sealedPasswords";
import { MAX_WRONG_TRIES, type Wallet, walletOf } from "./Wallet";

/** The pay password, and the SMS codes that prove whose it is. */
export const payPasswords: Service = (app, state) => {
  const { post } = answering(app, "/tessel-app-api/main/control");

  const opened = (data: unknown): PasswordRecord & { wallet: Wallet } => {
    const record = unsealed(data);
    return { ...record, wallet: walletOf(state(), record.userId) };
  };
  // `errNumPass` is true while tries are left, and turns false with the lock.
  const tries = ({ locked }: Wallet) => ({ errNumPass: !locked, maxErrNum: MAX_WRONG_TRIES });

  post("/isPayPasswordExist", ({ userId }) => {
    const { password, cards } = walletOf(state(), userId);
    return { isPayPasswordExist: password ? 1 : 0, isCardExist: cards.length > 0 ? 1 : 0 };
  });

  // Asked where nothing is paid: it costs no try, and answers also while payments are locked.
  post("/checkPayPassword", ({ data }) => {
    const { wallet, payPassword } = opened(data);
    return payPassword === wallet.password;
  });

  post("/setUserPayPassword", ({ data }) => {
    const { wallet, payPassword } = opened(data);
    // Refuses anything but six digits, or the present password; success also clears the wrong
    // tries.
    wallet.setPassword(payPassword);
  });

  post("/checkInputPayPwdNum", ({ xid }) => tries(walletOf(state(), xid)));

  post("/checkPayPasswordAndErrCount", ({ data }) => {
    const { wallet, payPassword } = opened(data);
    // Has to run before `tries` reads the lock: a fifth wrong try in a row then already answers
    // with `errNumPass` false. While locked, `pwdPass` is false even for the right password.
    const pwdPass = wallet.tryPassword(payPassword);
    return { pwdPass, ...tries(wallet) };
  });

  const sms = answering(app, "/tessel-app-api/app/sms");

  const walletWith = (phone: string): Wallet => {
    const { wallet } = state();
    if (phone !== wallet.phone) throw new Refusal("500", "手机号与钱包不符");
    return wallet;
  };

  sms.post("/getPhoneVerifyCode", ({ phone }) => walletWith(phone).sendSmsCode());
  // A code that passes is cleared, so checking it again is refused.
  sms.post("/checkVerifyCode", ({ phone, verifyCode }) => walletWith(phone).checkSmsCode(verifyCode));
};

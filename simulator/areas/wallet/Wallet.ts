import { makeAutoObservable } from "mobx";
import type { BankCard } from "../../../src/wallet/base/BankCard";
import { people, RESIDENT } from "../../estate/home/people";
import { Refusal } from "../../estate/service";
import type { Scenario } from "../../estate/state";

/** How often in a row a payment may be tried with a wrong password. */
export const MAX_WRONG_TRIES = 5;

const SMS_VALID = 5 * 60_000;

const { hostUserId, mobile } = people.resident;

/** What the card services keep of the resident: their cards, and the password that all payments need. */
export class Wallet {
  readonly phone = mobile;
  password?: string;
  wrongTries = 0;
  cards: BankCard[] = [];
  /** Cards whose binding the resident hasn't confirmed at the bank yet, by the form's sign. */
  readonly bindings: Record<string, BankCard> = {};
  /** The last code that went out, and until when it counts. */
  sms?: { code: string; until: number };
  /** Texts on their way to the resident's phone. */
  readonly texts: string[] = [];

  constructor() {
    makeAutoObservable(this);
  }

  get locked(): boolean {
    return this.wrongTries >= MAX_WRONG_TRIES;
  }

  /** A new password ends a lock. */
  setPassword(password: string): void {
    if (!/^\d{6}$/.test(password)) throw new Refusal("400", "支付密码须为6位数字");
    if (password === this.password) throw new Refusal("488", "新密码不能与原密码相同");
    this.password = password;
    this.wrongTries = 0;
  }

  /** Whether a payment may go on. Wrong tries count until a right one; once locked even the right one is refused. */
  tryPassword(password: string): boolean {
    if (this.locked) return false;
    const right = password === this.password;
    this.wrongTries = right ? 0 : this.wrongTries + 1;
    return right;
  }

  card(bankCardNo: string, reservedPhone: string): BankCard {
    const card = this.cards.find(one => one.bankCardNo === bankCardNo);
    if (!card) throw new Refusal("500", "银行卡未绑定或已解绑");
    if (card.phone !== reservedPhone) throw new Refusal("500", "预留手机号有误");
    return card;
  }

  sendSmsCode(): void {
    const code = String(Math.floor(Math.random() * 1_000_000)).padStart(6, "0");
    this.sms = { code, until: Date.now() + SMS_VALID };
    this.texts.push(`【Corvane移动物业】验证码 ${code}，5分钟内有效，请勿泄露。`);
  }

  /** A code counts once. */
  checkSmsCode(code: string): void {
    if (code !== this.sms?.code || Date.now() > this.sms.until)
      throw new Refusal("500", "验证码错误或已失效");
    this.sms = undefined;
  }
}

const banks: [start: string, name: string, short: string][] = [
  ["621700", "中国建设银行", "CCB"],
  ["621226", "中国工商银行", "ICBC"],
  ["622588", "招商银行", "CMB"],
];

export function bankCard(bankCardNo: string, binding = Date.now()): BankCard {
  const [, bankName, bankShortName] = banks.find(([start]) => bankCardNo.startsWith(start)) ?? [
    "",
    "中国银行",
    "BOC",
  ];
  const credit = bankShortName === "CMB";
  return {
    bankName,
    bankShortName,
    cardType: credit ? "信用卡" : "借记卡",
    bankCardNo,
    logoUrl: "",
    phone: mobile,
    orderId: `bind-${binding}`,
    moneyQuota: "1000.00元",
  };
}

export const FIRST_PASSWORD = "147258";

export function createWallet(household: Scenario): Wallet {
  const wallet = new Wallet();
  if (household === "first-time") return wallet;
  wallet.password = FIRST_PASSWORD;
  wallet.cards = ["6217001234567890123", "6212261234567891234", "6225881234565678"].map(bankCard);
  return wallet;
}

/** The wallet of whoever a request names: the card services know the resident by one id, the payment services by another. */
export function walletOf({ wallet }: { wallet: Wallet }, id: unknown): Wallet {
  if (id !== hostUserId && id !== RESIDENT) throw new Refusal("404", "钱包用户不存在");
  return wallet;
}

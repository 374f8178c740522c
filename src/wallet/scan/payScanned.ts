import { NO_REPLY } from "../../common/Requests";
import type { BankCard } from "../base/BankCard";
import { encryptPassword, walletDevice } from "../base/identity";
import { askWallet, type WalletAnswer } from "../base/requests";
import { chargedWith, type ScanPayCoupon } from "./ScanPayCoupon";
import type { ScanPayParams } from "./ScanPayParams";

const payment = "tessel-app-api/app/payment";

/** The coupons that a card gets for the scanned order; `amount` is its price in fen. */
export async function couponsOf(
  { xid, transSeq, mchntCd, orderId, payeeInfo }: ScanPayParams,
  { bankCardNo: pan, phone }: BankCard,
  amount: number,
): Promise<WalletAnswer<{ couponList?: ScanPayCoupon[] | null } | undefined>> {
  const device = await walletDevice();
  if (!device) return { ok: false, unsent: true, desc: NO_REPLY };
  const { deviceID, lng, lat } = device;
  const order = { xid, transSeq, mchntCd, orderId, payeeInfo, transAt: amount };
  const card = { pan, phone, reservedPhone: phone };
  return askWallet(`${payment}/checkUnionpayCouponInfo`, { ...order, ...card, deviceID, lng, lat }, "1");
}

/** A payment as the resident has seen it when they entered the password. */
export interface ScanPayment {
  order: ScanPayParams;
  card: BankCard;
  /** The price in whole fen. */
  amount: number;
  coupon?: ScanPayCoupon;
}

/** Pays the scanned order, and gives the serial of the payment. `lost`: the money may be gone or not. */
export async function payScanned(
  { order, card, amount, coupon }: ScanPayment,
  payPassword: string,
): Promise<WalletAnswer<string>> {
  const encrypted = await encryptPassword({ payPassword });
  if (!encrypted?.device) return { ok: false, unsent: true, desc: NO_REPLY };
  const { transSeq, mchntCd, mchntNm, orderId, payeeInfo, qrCode, xid } = order;
  const { deviceID, lat, lng } = encrypted.device;
  const transAt = chargedWith(coupon, amount);
  const answer = await askWallet<{ transSeq?: string } | undefined>(
    `${payment}/payScanQrCode`,
    {
      ...{ transSeq, mchntCd, mchntNm, orderId, payeeInfo, qrCode, xid },
      ...{ pan: card.bankCardNo, panTp: card.cardType, reservedPhone: card.phone, phone: card.phone },
      ...{ deviceID, lat, lng, encryptedPwd: encrypted.text },
      ...{ amount, transAt, ticketAt: amount - transAt, ...(coupon && { ticketInfo: coupon.ticketId }) },
    },
    "1",
  );
  const serial = answer.ok && answer.data?.transSeq;
  if (serial) return { ok: true, data: String(serial), reply: {} };
  if (!answer.ok && !answer.lost) return answer;
  return { ok: false, lost: true, desc: NO_REPLY };
}

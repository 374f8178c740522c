import { payByRequest } from "../../common/payment/outcome";
import { purchase } from "../../common/payment/paidThings";
import { callBackKey, NO_REPLY } from "../../common/Requests";
import type { ScreenLife } from "../../common/ScreenLife";
import { whole } from "../../common/whole";
import type { BankCard } from "../base/BankCard";
import { encryptPassword, walletDevice } from "../base/identity";
import { askWallet, type WalletAnswer } from "../base/requests";
import { chargedWith, type ScanPayCoupon } from "./ScanPayCoupon";
import type { ScanPayParams } from "./ScanPayParams";

const payment = "tessel-app-api/app/payment";

/** Nobody waits longer at a till, in milliseconds: the coupons can be asked for again, and it goes without them. */
const PATIENCE = 5000;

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
  return askWallet(
    `${payment}/checkUnionpayCouponInfo`,
    { ...order, ...card, deviceID, lng, lat },
    "1",
    PATIENCE,
  );
}

/** A payment as the resident has seen it when they entered the password. */
export interface ScanPayment {
  order: ScanPayParams;
  card: BankCard;
  /** The price in whole fen. */
  amount: number;
  coupon?: ScanPayCoupon;
}

/** A merchant's code gets another order each time that it is scanned. */
export const paysForScanned = ({ mchntCd = "" }: ScanPayParams): string[] => [purchase(mchntCd)];

/** Pays the scanned order; nothing where the password couldn't be encrypted, and so nothing was sent. */
export async function payScanned(
  life: ScreenLife,
  { order, card, amount, coupon }: ScanPayment,
  payPassword: string,
) {
  const encrypted = await encryptPassword({ payPassword });
  if (!encrypted?.device) return undefined;
  const { transSeq, mchntCd, mchntNm, orderId, payeeInfo, qrCode, xid } = order;
  const { deviceID, lat, lng } = encrypted.device;
  const { bankCardNo: pan, cardType: panTp, phone } = whole(card);
  const transAt = chargedWith(coupon, amount);
  const parameters = {
    ...{ transSeq, mchntCd, mchntNm, orderId, payeeInfo, qrCode, xid },
    ...{ pan, panTp, reservedPhone: phone, phone },
    ...{ deviceID, lat, lng, encryptedPwd: encrypted.text },
    ...{ amount, transAt, ticketAt: amount - transAt, ...(coupon && { ticketInfo: coupon.ticketId }) },
  };
  return payByRequest<{ transSeq?: string }>(
    life,
    paysForScanned(order),
    { requestUrl: `${payment}/payScanQrCode`, callBackKey: callBackKey(), way: "1", parameters },
    { proves: data => Boolean(data?.transSeq) },
  );
}

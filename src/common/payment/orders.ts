import type { Params } from "../Navigation";
import type { Answer } from "../Requests";
import type { DueItem } from "./bills/BillPack";
import { countFloatMul, type Yuan } from "./money";
import { bill, feeInAdvance } from "./paidThings";
import type { PayTypeCode } from "./payTypes";

// What screens hand to a cashier, and what a server answers to an order.

/** An order for bills. */
export interface PayOrderBody {
  xid: string;
  roomCode: string;
  /** The community. */
  xqId: string | number;
  /** Fen. `billOrder` makes them of the sum that the resident reads. */
  totalAmount: number;
  /** As the bills' service sent them. */
  dueList: DueItem[];
  useProms?: { promId: string | number; promGiveUnitAmount: Yuan; canUseWithEc?: number | string }[];
  useEcards?: { recordId: string | number; ecGiveUnitAmount: Yuan }[];
  /** The cashier adds it, to a copy. */
  payType?: PayTypeCode;
}

/** An order for a service of the property office. Its sums are yuan. */
export interface ServiceFeeOrderBody {
  xid: string;
  roomCode: string;
  xqId: string | number;
  /** The service order that is paid. By this field cashiers tell the two bodies apart. */
  entityId: string | number;
  rewardAmount?: number;
  humanAmount?: number | null;
  materialAmount?: number | null;
  payType?: PayTypeCode;
}

/** What the property cashier, `PaymentCenterPage`, is opened with. */
export interface PaymentCenterParams extends Params {
  xid: string;
  xqId: string;
  /** Shown as it is, and never sent. */
  amount: Yuan;
  /** By the names of `paidThings`. */
  paysFor(): string[];
  body: PayOrderBody | ServiceFeeOrderBody;
  /** Refused where the fee isn't owed any more, or not as it is shown. The order of a service doesn't check that. */
  askFee?(): Promise<Answer<unknown>>;
  /** How many screens, the cashier included, are left together with it. */
  popValue: number;
  /** The resident leaves without having paid. */
  popCallback?(): void;
}

/** The order that a server has made. */
export interface PayOrderInfo {
  orderNo: string;
  /** For the wallet, which alone reads it; for 建行悦生活 the address of the bank's page. */
  payInfo: string;
  /** "1": there is nothing left to pay. */
  isPayed?: string;
  // For the page of Ruifeng bank.
  signature?: string;
  plain?: string;
  transId?: string;
  gateway?: string;
}

/** An order together with what pays it. It is launched, asked about and shown as this one record. */
export interface PayOrder extends Readonly<PayOrderInfo> {
  readonly payType: PayTypeCode;
}

/** An order for bills, the sum to show for it, which is the same one, and what it pays for. */
export function billOrder(
  amount: Yuan,
  body: Omit<PayOrderBody, "totalAmount" | "payType">,
  { inAdvance = false } = {},
): { amount: Yuan; body: PayOrderBody; paysFor(): string[] } {
  const { roomCode, dueList } = body;
  return {
    amount,
    body: { ...body, totalAmount: countFloatMul(100, amount) },
    paysFor: () =>
      dueList.map(due => (inAdvance ? feeInAdvance(roomCode, due.dueName) : bill(roomCode, due))),
  };
}

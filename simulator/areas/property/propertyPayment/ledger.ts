import { observable } from "mobx";
import type { PayChannelAvailability } from "../../../../src/common/payment/payTypes";
import type { Scenario } from "../../../estate/state";
import type { Fee } from "./fees";
import { billedFees, pastReceipts } from "./household";
import { type ECoupon, eCoupons, type Promotion, promotions } from "./offers";
import type { Order } from "./orders";
import type { Receipt } from "./receipts";

/**
 * What the houses owe and have paid. All services that take payments for bills write here, so that a fee paid in one is
 * gone in the others.
 */
export interface Ledger {
  fees: Fee[];
  orders: Order[];
  /** The newest first. */
  receipts: Receipt[];
  promotions: Promotion[];
  eCoupons: ECoupon[];
  /** The ways to pay that the community's office accepts. */
  accepted: PayChannelAvailability;
}

/** For transfers. */
export const bankAccount = {
  bankName: "中国建设银行深圳湾支行",
  accountName: "锦绣花园物业服务中心",
  account: "4420 1501 0000 5250 3301",
};

export function createLedger(household: Scenario): Ledger {
  const fees = billedFees(household);
  const hasOffers = fees.length > 0;
  return {
    fees,
    orders: [],
    receipts: pastReceipts(fees),
    promotions: hasOffers ? promotions() : [],
    eCoupons: hasOffers ? eCoupons() : [],
    accepted: observable<PayChannelAvailability>({
      wechatAvailable: true,
      aliplayAvailable: true,
      yuelifeAvailable: true,
      ruifengBankAvailable: true,
      ...bankAccount,
    }),
  };
}

import { type Answer, post, type SuccessRule } from "../../Requests";
import type { DueItem } from "../bills/BillPack";
import type { Yuan } from "../money";

/** A promotion that fits what is to be paid. */
export interface PromotionMatch {
  promId: number | string;
  promTitle: string;
  /** Its rules. */
  promInfo?: string;
  effDate: string;
  expDate: string;
  /** What it takes off. */
  promGiveUnitAmount: Yuan;
  /** Whether an e-coupon may be used with it. Services differ in what they mean by leaving it out. */
  canUseWithEc?: number | string;
}

/** An e-coupon of the resident that fits what is to be paid. */
export interface ECouponMatch {
  recordId: number | string;
  ecName: string;
  ecInfo?: string;
  effDate: string;
  expDate: string;
  /** Its face value, for reading only: 9 and 折, or 10 and 元. */
  ecGiveNum?: number | string;
  ecGiveUnit?: string;
  /** What it takes off, also where the face value is a rate. */
  ecGiveUnitAmount: Yuan;
}

export interface OfferMatches {
  matchPromList?: PromotionMatch[] | null;
  matchEcList?: ECouponMatch[] | null;
}

interface House {
  xid: string;
  xqId: string | number;
  roomCode: string;
}

/** Asks which offers fit some fees of a house. Each service has its own address, and they all know this form. */
export function askOffers(
  address: string,
  { xid, xqId, roomCode }: House,
  dueList: readonly DueItem[],
  rule?: SuccessRule,
): Promise<Answer<OfferMatches | undefined>> {
  return post(address, { xid, xqId, roomCode, ...(dueList.length > 0 && { dueList }) }, rule);
}

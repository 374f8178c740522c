/*
 * Keeps one fixed description of a house, made from the screen's parameters, and sends it with the
 * requests about that house's unpaid bills. The request for the list type leaves the room code
 * out, while the others send the whole house. Offers and price go through shared helpers, and the
 * price can be asked only once the chosen fees and the offers are both at hand.
 */
import type { Params } from "../../../common/Navigation";
import type { BillPack, DueItem } from "../../../common/payment/bills/BillPack";
import type { Yuan } from "../../../common/payment/money";
import { askOffers } from "../../../common/payment/offers/matches";
import type { Offers } from "../../../common/payment/offers/Offers";
import { type Answer, get } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { askOrderFee, type OrderFeeCalc } from "../OrderFeeCalc";

const { unPayListType, unPayList, queryUnPayPromAndEc, getUnPayMoney } = ServiceUrlTable.UNPAY_URL;

export interface UnPayListParams extends Params {
  xid: string;
  /** The community. */
  unitId: string;
  roomCode: string;
  paySuccessCallback?(): void;
}

/** Fees that a resident has chosen. */
export interface ChosenDues {
  selectDueList: DueItem[];
  totalAmount: Yuan;
}

/** What is asked about the unpaid bills of one house. */
export class UnPayListModel {
  private readonly house: { xid: string; xqId: string; roomCode: string };

  constructor({ xid, unitId, roomCode }: UnPayListParams) {
    // The screen says `unitId` where the requests say `xqId`; the renaming happens here once, so
    // the methods can send the house as it is.
    this.house = { xid, xqId: unitId, roomCode };
  }

  requestUnPayListType(): Promise<Answer<number | string>> {
    const { xid, xqId } = this.house;
    return get(unPayListType, { xid, xqId });
  }

  requestUnPayList(): Promise<Answer<Record<string, BillPack[] | Record<string, BillPack>> | undefined>> {
    return get(unPayList, this.house);
  }

  requestUnPayPromotionAndEc({ selectDueList }: ChosenDues) {
    return askOffers(queryUnPayPromAndEc, this.house, selectDueList);
  }

  requestUnPayMoney(
    { selectDueList: dueList, totalAmount }: ChosenDues,
    offers: Offers,
  ): Promise<Answer<OrderFeeCalc>> {
    // Later keys win in this object, so a key in `offers.taken` that is also named before it would
    // replace that value.
    const fees = { ...this.house, totalAmount, dueList, ...offers.taken };
    return askOrderFee(getUnPayMoney, fees, "feePriceAmount");
  }
}

import { runInAction } from "mobx";
import { makeStore } from "../../../common/makeStore";
import type { Params } from "../../../common/Navigation";
import { NewestAnswer } from "../../../common/NewestAnswer";
import {
  type BillPack,
  billPacks,
  type DueItem,
  packsTotal,
  sameMonth,
} from "../../../common/payment/bills/BillPack";
import type { Yuan } from "../../../common/payment/money";
import { askOffers, type ECouponMatch, type PromotionMatch } from "../../../common/payment/offers/matches";
import { Offers } from "../../../common/payment/offers/Offers";
import { billOrder } from "../../../common/payment/orders";
import { type Answer, any200, get, type Refused } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";

const { prepayMatch, promMatch, replacePay } = ServiceUrlTable.URL_WY2_PAY;

export interface UnPaymentParams extends Params {
  xid: string;
  /** The community. */
  xqId: string;
  roomCode: string;
  /** How many screens lie between this one and the hub, this one included. */
  popValue: number;
  /** The bills to settle. Without them those of a period to come are asked for. */
  billsData?: BillPack[];
  /** As 2024-11-15. */
  beginYm?: string;
  endYm?: string;
}

/** The bills that a resident settles, and the offers that they take for them. */
export class UnPaymentStore {
  /** Undefined until they have arrived. */
  billsData: readonly BillPack[] | undefined;
  offers = new Offers();
  /** The bills didn't arrive, or else the offers for them. `load` goes on from there. */
  hasFailed = false;
  private readonly answers = new NewestAnswer();

  constructor(private readonly params: UnPaymentParams) {
    const { billsData } = params;
    this.billsData = billsData?.length ? billsData : undefined;
    makeStore(this, { plain: ["answers", "params"], ref: ["billsData", "offers"] });
  }

  get selectDueList(): DueItem[] {
    return (this.billsData ?? []).flatMap(({ dueList }) => dueList);
  }

  get totalMoney(): Yuan {
    return packsTotal(this.billsData ?? []);
  }

  get amounts(): { promMoney: Yuan; eCMoney: Yuan; payMoney: Yuan } {
    return this.offers.deductedFrom(this.totalMoney);
  }

  /** What the cashier charges, and shows. */
  get order() {
    const { xid, xqId, roomCode } = this.params;
    const { selectDueList: dueList, offers, amounts } = this;
    return billOrder(
      amounts.payMoney,
      { xid, roomCode, xqId, dueList, ...offers.inOrder },
      { inAdvance: !this.params.billsData?.length },
    );
  }

  /** Gives the refusal, if there was one. */
  async load(): Promise<Refused | undefined> {
    this.hasFailed = false;
    const { billsData } = this;
    const refused = await (billsData ? this.loadOffers(billsData) : this.loadBills());
    runInAction(() => {
      this.hasFailed = refused !== undefined;
    });
    return refused;
  }

  private async loadBills(): Promise<Refused | undefined> {
    const counts = this.answers.ask();
    const answer = await this.askBills();
    if (!counts(answer.ok)) return undefined;
    if (!answer.ok) return answer;
    runInAction(() => {
      this.billsData = answer.data;
    });
    return this.loadOffers(answer.data);
  }

  /** The months to come, or what is still owed of those to settle. */
  private async askBills(): Promise<Answer<BillPack[]>> {
    const { xid, xqId, roomCode, beginYm, endYm, billsData } = this.params;
    const house = { xid, xqId, roomCode };
    const isMeant = (pack: BillPack) => !billsData?.length || sameMonth(billsData, pack) !== undefined;
    const answer = await (billsData?.length
      ? get<BillPack[]>(replacePay, house, any200)
      : get<BillPack[]>(prepayMatch, { ...house, beginYm, endYm }, any200));
    return answer.ok ? { ...answer, data: billPacks(answer.data).filter(isMeant) } : answer;
  }

  /** Somebody else may have paid some of it, or a coupon is used up. */
  async lookAgain(): Promise<void> {
    const counts = this.answers.ask();
    const answer = await this.askBills();
    if (answer.ok) await this.loadOffers(answer.data, counts);
  }

  /**
   * Other bills take the place of the old ones together with their offers. `counts` tells whether nothing newer has
   * arrived meanwhile.
   */
  private async loadOffers(
    bills: readonly BillPack[],
    counts = (_: boolean) => bills === this.billsData,
  ): Promise<Refused | undefined> {
    const dueList = bills.flatMap(pack => pack.dueList);
    const answer = dueList.length > 0 ? await askOffers(promMatch, this.params, dueList, any200) : undefined;
    if (!counts(answer?.ok !== false)) return undefined;
    if (answer?.ok === false) return answer;
    runInAction(() => {
      this.billsData = bills;
      this.offers = this.offers.renewed(answer?.data);
      this.hasFailed = false;
    });
    return undefined;
  }

  /** Takes an offer, or gives it back. Tells why it can't be taken. */
  choose(offer: PromotionMatch | ECouponMatch): string | undefined {
    const refusal = this.offers.refusal(offer);
    if (!refusal) this.offers = this.offers.toggled(offer);
    return refusal;
  }
}

import { runInAction } from "mobx";
import { makeStore } from "../../../common/makeStore";
import { NewestAnswer } from "../../../common/NewestAnswer";
import {
  type BillPack,
  sameMonth,
  type YearlyBills,
  yearlyBills,
} from "../../../common/payment/bills/BillPack";
import { sumOf } from "../../../common/payment/money";
import type { ECouponMatch, PromotionMatch } from "../../../common/payment/offers/matches";
import { billOrder } from "../../../common/payment/orders";
import type { Answer, Refused } from "../../../common/Requests";
import { PriceExchange } from "./PriceExchange";
import { type ChosenDues, UnPayListModel, type UnPayListParams } from "./UnPayListModel";

const packsIn = (years: YearlyBills): BillPack[] =>
  Object.values(years).flatMap(months => Object.values(months));

const chosenIn = (packs: readonly BillPack[]): ChosenDues => {
  const selectDueList = packs.flatMap(({ dueList }) => dueList.filter(({ isSelected }) => isSelected));
  return { selectDueList, totalAmount: sumOf(selectDueList.map(({ dueTotalAmount }) => dueTotalAmount)) };
};

/** The unpaid bills of a house, and what the resident chooses to pay of them. */
export class UnPayListStore {
  /** Undefined until they have arrived. A chosen month or fee is marked as `isSelected`. */
  payDict: YearlyBills | undefined = undefined;
  hasFailed = false;
  /** What can be left out: "1" months and single fees, "3" nothing, anything else months. */
  unPayListType = "";
  readonly prices: PriceExchange;
  private readonly model: UnPayListModel;
  private readonly answers = new NewestAnswer();

  constructor(private readonly params: UnPayListParams) {
    this.model = new UnPayListModel(params);
    this.prices = new PriceExchange(this.model);
    makeStore(this, { plain: ["prices", "model", "answers", "params"], ref: ["payDict"] });
  }

  private get packs() {
    return packsIn(this.payDict ?? {});
  }

  private get dues(): ChosenDues {
    return chosenIn(this.packs);
  }

  /** What the cashier charges, and shows. */
  get order() {
    const { xid, unitId, roomCode } = this.params;
    const { offers, fee } = this.prices.quote;
    const { selectDueList: dueList } = this.dues;
    return billOrder(fee.feePriceAmount, { xid, roomCode, xqId: unitId, dueList, ...offers.inOrder });
  }

  /** Gives the refusals to tell, as every step does. */
  async load(): Promise<Refused[]> {
    this.hasFailed = false;
    const counts = this.answers.ask();
    const bills = await this.askBills();
    if (!counts(bills.ok)) return [];
    runInAction(() => {
      this.hasFailed = !bills.ok;
      if (bills.ok) this.payDict = bills.data;
    });
    // The failed screen says enough of a missing type.
    if (!bills.ok) return this.unPayListType ? [bills] : [];
    return this.packs.length > 0 ? this.chooseAll() : [];
  }

  /** What can be left out has to be known before the bills are shown. */
  private async askBills(): Promise<Answer<YearlyBills>> {
    if (!this.unPayListType) {
      const type = await this.model.requestUnPayListType();
      if (!type.ok) return type;
      runInAction(() => {
        this.unPayListType = String(type.data);
      });
    }
    const bills = await this.model.requestUnPayList();
    return bills.ok ? { ...bills, data: yearlyBills(bills.data) } : bills;
  }

  /** Somebody else may have paid some of it, or a coupon is used up. What the resident has left out stays so. */
  async lookAgain(): Promise<void> {
    const { prices } = this;
    const counts = this.answers.ask();
    const bills = await this.askBills();
    if (!bills.ok) return;
    const { quote } = prices;
    const packs = packsIn(bills.data);
    for (const pack of packs) {
      const before = sameMonth(this.packs, pack);
      for (const due of pack.dueList) {
        const known = before?.dueList.find(one => one.dueId === due.dueId && one.dueName === due.dueName);
        due.isSelected = (known ?? before)?.isSelected ?? true;
      }
      pack.isSelected = pack.dueList.every(({ isSelected }) => isSelected);
    }
    const renewed = await prices.renewed(chosenIn(packs));
    if (!renewed) return;
    // The choice has changed meanwhile, and its price with it.
    if (prices.quote !== quote) return this.lookAgain();
    if (!counts(true)) return;
    runInAction(() => {
      this.payDict = bills.data;
      prices.take(renewed);
    });
  }

  private chooseAll(): Promise<Refused[]> {
    this.markAll(true);
    return this.prices.begin(this.dues, () => this.markAll(false));
  }

  private markAll(isSelected: boolean): void {
    for (const pack of this.packs) for (const one of [pack, ...pack.dueList]) one.isSelected = isSelected;
  }

  /** Asks again for what is missing of the price or of the offers. */
  async retryPrices(): Promise<Refused[]> {
    const { dues, prices } = this;
    if (prices.isOpen) return [];
    return dues.selectDueList.length > 0 ? prices.changeBills(dues, () => {}) : this.chooseAll();
  }

  /** Chooses a fee by its place or, with -1, the whole month; or leaves it out. */
  async selectMonthPay(year: string, key: number | string, item: number): Promise<Refused[]> {
    const pack = this.payDict?.[year]?.[key];
    if (!pack || this.prices.isOpen) return [];
    const marked = [pack, ...pack.dueList];
    const before = marked.map(({ isSelected }) => isSelected);
    const tapped = marked[item + 1];
    tapped.isSelected = !tapped.isSelected;
    if (tapped === pack) for (const due of pack.dueList) due.isSelected = pack.isSelected;
    else pack.isSelected = pack.dueList.every(({ isSelected }) => isSelected);
    return this.prices.changeBills(this.dues, () => {
      marked.forEach((one, place) => {
        one.isSelected = before[place];
      });
    });
  }

  /** Takes an offer that can be taken, or gives it back. */
  async choose(offer: PromotionMatch | ECouponMatch): Promise<Refused[]> {
    return this.prices.isOpen ? [] : this.prices.toggle(this.dues, offer);
  }
}

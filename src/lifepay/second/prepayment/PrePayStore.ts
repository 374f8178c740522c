import { runInAction, when } from "mobx";
import { makeStore } from "../../../common/makeStore";
import { type DueItem, dueItems } from "../../../common/payment/bills/BillPack";
import type { ECouponMatch, PromotionMatch } from "../../../common/payment/offers/matches";
import { Offers, saysNothingAgainst } from "../../../common/payment/offers/Offers";
import { billOrder } from "../../../common/payment/orders";
import type { Refused } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import type { OrderFeeCalc } from "../OrderFeeCalc";
import { allCalcCycles, type CalcCycle, cycleOf } from "./calcCycles";
import type { FeesByCycle, PrePayModel } from "./PrePayModel";

/** What a resident wants to pay ahead. */
interface Choice {
  easyToUseData: FeesByCycle;
  /** How many months, quarters and so on. */
  counts: Readonly<Record<CalcCycle, number>>;
  /** A fee that falls due in two cycles is chosen in both. */
  selectedDueNames: ReadonlySet<string>;
}

/** A choice with its offers and its price. They belong together, and none of them ever changes alone. */
interface Quote extends Choice {
  offers: Offers;
  fee: OrderFeeCalc;
}

type Staged = { ok: true; quote: Quote } | Refused;

const firstCounts = Object.fromEntries(
  allCalcCycles.map(cycle => [cycle, cycleOf(cycle).first]),
) as Choice["counts"];

function getSelectedDueList({ easyToUseData, selectedDueNames }: Choice): DueItem[] {
  const fees = [...easyToUseData.values()].flat();
  return fees
    .filter(({ dueName }) => selectedDueNames.has(dueName))
    .flatMap(({ dueList }) => dueItems(dueList));
}

/**
 * What a house can pay ahead, and what the resident chooses of it. Each step takes several answers. They are put in
 * place together when the last one is there; until then, and for good if one fails, everything stays as it was. Steps
 * give the refusal to tell. While one is under way, others do nothing.
 */
export class PrePayStore {
  /** Undefined until the first one has arrived. */
  quote: Quote | undefined = undefined;
  isAsking = false;
  hasFailed = false;

  constructor(private readonly model: Pick<PrePayModel, keyof PrePayModel>) {
    makeStore(this, { plain: ["model"], ref: ["quote"] });
  }

  /** What the cashier charges, and shows; nothing where no fee is chosen. */
  get order() {
    const dueList = this.quote && getSelectedDueList(this.quote);
    if (!this.quote || !dueList?.length) return undefined;
    const { fee, offers } = this.quote;
    return billOrder(
      fee.feePayAmount,
      { ...this.model.house, dueList, ...offers.taken },
      { inAdvance: true },
    );
  }

  /** Begins with all fees. */
  load(): Promise<Refused | undefined> {
    return this.step(async () => {
      const fees = await this.model.requestPrePayment();
      if (!fees.ok) return fees;
      const names = [...fees.data.values()].flat().map(({ dueName }) => dueName);
      return this.requestPromoAndCalc({
        easyToUseData: fees.data,
        counts: firstCounts,
        selectedDueNames: new Set(names),
      });
    });
  }

  /** Takes a fee, or leaves it out. */
  toggleFee(dueName: string): Promise<Refused | undefined> {
    return this.change(quote => {
      const selectedDueNames = new Set(quote.selectedDueNames);
      if (!selectedDueNames.delete(dueName)) selectedDueNames.add(dueName);
      return this.requestPromoAndCalc({ ...quote, selectedDueNames });
    });
  }

  async choosePeriod(cycle: CalcCycle, count: number): Promise<Refused | undefined> {
    if (this.quote?.counts[cycle] === count) return undefined;
    return this.change(async quote => {
      const fees = await this.model.requestPrePaymentWithPeriod(count * cycleOf(cycle).months, cycle);
      if (!fees.ok) return fees;
      const others = [...quote.easyToUseData].filter(([other]) => other !== cycle);
      return this.requestPromoAndCalc({
        ...quote,
        easyToUseData: new Map([...others, [cycle, listFrom(fees.data)]]),
        counts: { ...quote.counts, [cycle]: count },
      });
    });
  }

  /** Takes an offer that can be taken, or gives it back. */
  choose(offer: PromotionMatch | ECouponMatch): Promise<Refused | undefined> {
    return this.change(async quote => {
      const offers = quote.offers.toggled(offer);
      const fee = await this.model.requestPrePayMoney(getSelectedDueList(quote), offers);
      return fee.ok ? { ok: true, quote: { ...quote, offers, fee: fee.data } } : fee;
    });
  }

  /** A coupon may be used up. */
  async lookAgain(): Promise<void> {
    await when(() => !this.isAsking);
    const { quote } = this;
    const staged = quote && (await this.requestPromoAndCalc(quote, quote.offers));
    if (!staged?.ok) return;
    // The resident has chosen something else meanwhile, or another look has come first, which may be an older one.
    if (this.isAsking || this.quote !== quote) return this.lookAgain();
    runInAction(() => (this.quote = staged.quote));
  }

  /** Offers have to be chosen anew after it, unless those from before are given. */
  private async requestPromoAndCalc(choice: Choice, before?: Offers): Promise<Staged> {
    const dues = getSelectedDueList(choice);
    const matches = await this.model.requestPrePayPromotionAndEc(dues);
    if (!matches.ok) return matches;
    const offers = before?.renewed(matches.data) ?? new Offers(matches.data, saysNothingAgainst);
    const fee = await this.model.requestPrePayMoney(dues, before && offers);
    if (!fee.ok) return fee;
    return { ok: true, quote: { ...choice, offers, fee: fee.data } };
  }

  private async change(stage: (quote: Quote) => Promise<Staged>): Promise<Refused | undefined> {
    const { quote } = this;
    return quote && this.step(() => stage(quote));
  }

  private async step(stage: () => Promise<Staged>): Promise<Refused | undefined> {
    if (this.isAsking) return undefined;
    this.isAsking = true;
    const staged = await stage();
    runInAction(() => {
      this.isAsking = false;
      this.hasFailed = !staged.ok;
      if (staged.ok) this.quote = staged.quote;
    });
    return staged.ok ? undefined : staged;
  }
}

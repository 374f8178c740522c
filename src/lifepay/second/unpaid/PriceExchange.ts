import { runInAction } from "mobx";
import { LatestQuestion } from "../../../common/LatestQuestion";
import { makeStore } from "../../../common/makeStore";
import type { ECouponMatch, PromotionMatch } from "../../../common/payment/offers/matches";
import { Offers } from "../../../common/payment/offers/Offers";
import type { Answer, Refused } from "../../../common/Requests";
import type { OrderFeeCalc } from "../OrderFeeCalc";
import type { ChosenDues, UnPayListModel } from "./UnPayListModel";

/** The offers for some fees, and what the fees cost with those that the resident takes. */
interface Quote {
  readonly offers: Offers;
  readonly fee: OrderFeeCalc;
  /** Something of it didn't arrive, and can be asked for again. */
  readonly isPartial?: boolean;
}

const noFee = { feeInitAmount: 0, feePromAmount: 0, feeEccardAmount: 0, feePriceAmount: 0, feePayAmount: 0 };
const noQuote: Quote = { offers: new Offers(), fee: noFee };

interface Outcome {
  /** Missing where the step has to be undone. */
  quote?: Quote;
  refusals: Refused[];
}

const refusalsIn = (...answers: Answer<unknown>[]): Refused[] => answers.filter(answer => !answer.ok);

/**
 * Has the server price whatever a resident chooses. Quotes are replaced and never changed, so the old one is all that it
 * takes to undo a step that the server didn't answer. Each step gives the refusals to tell.
 */
export class PriceExchange {
  quote = noQuote;
  /** Answers are on their way. There is no price until they are here: nothing can be chosen, or paid. */
  isOpen = false;
  private readonly steps = new LatestQuestion();

  constructor(
    private readonly model: Pick<UnPayListModel, "requestUnPayPromotionAndEc" | "requestUnPayMoney">,
  ) {
    makeStore(this, { plain: ["model", "steps"], ref: ["quote"] });
  }

  /** For all bills, as a screen begins. It begins with none, by `undo`, unless both answers arrive. */
  begin(dues: ChosenDues, undo: () => void): Promise<Refused[]> {
    this.quote = { ...noQuote, isPartial: true };
    return this.step(noQuote, this.priceBills(dues), undo);
  }

  /** For a change of bills, which `undo` takes back. Offers have to be chosen anew then. */
  async changeBills(dues: ChosenDues, undo: () => void): Promise<Refused[]> {
    const { offers } = this.quote;
    if (dues.selectDueList.length > 0)
      return this.step({ offers: offers.unchosen(), fee: noFee }, this.priceBills(dues, offers), undo);
    this.quote = noQuote;
    return [];
  }

  /** Takes an offer, or gives it back. */
  toggle(dues: ChosenDues, offer: PromotionMatch | ECouponMatch): Promise<Refused[]> {
    const next = { ...this.quote, offers: this.quote.offers.toggled(offer) };
    return this.step(next, this.priceOffers(dues, next));
  }

  /** The same choice of offers for other bills. It takes no place yet, and is nothing where an answer is missing. */
  async renewed(dues: ChosenDues): Promise<Quote | undefined> {
    if (dues.selectDueList.length === 0) return { ...noQuote, isPartial: this.quote.isPartial };
    const matches = await this.model.requestUnPayPromotionAndEc(dues);
    if (!matches.ok) return undefined;
    const offers = this.quote.offers.renewed(matches.data);
    return (await this.priceOffers(dues, { offers, fee: noFee })).quote;
  }

  /** Takes the place of the last quote, and of one that is still awaited. */
  take(quote: Quote): void {
    this.steps.forget();
    this.isOpen = false;
    this.quote = quote;
  }

  private async step(meanwhile: Quote, answers: Promise<Outcome>, undo = () => {}): Promise<Refused[]> {
    const isLatest = this.steps.ask();
    const before = this.quote;
    this.quote = meanwhile;
    this.isOpen = true;
    const { quote, refusals } = await answers;
    if (!isLatest()) return [];
    runInAction(() => {
      this.isOpen = false;
      this.quote = quote ?? before;
      if (!quote) undo();
    });
    return refusals;
  }

  /** The offers from before stay where the new ones don't arrive. */
  private async priceBills(dues: ChosenDues, before?: Offers): Promise<Outcome> {
    const [matches, fee] = await Promise.all([
      this.model.requestUnPayPromotionAndEc(dues),
      this.model.requestUnPayMoney(dues, noQuote.offers),
    ]);
    const refusals = refusalsIn(matches, fee);
    if (!fee.ok) return { refusals };
    if (matches.ok) return { quote: { offers: new Offers(matches.data), fee: fee.data }, refusals };
    if (!before) return { refusals };
    const quote = { offers: before, fee: fee.data, isPartial: true };
    const { promotion, eCoupon } = before.chosen;
    if (!promotion && !eCoupon) return { quote, refusals };
    const priced = await this.priceOffers(dues, quote);
    return { ...priced, refusals: [...refusals, ...priced.refusals] };
  }

  private async priceOffers(dues: ChosenDues, quote: Quote): Promise<Outcome> {
    const fee = await this.model.requestUnPayMoney(dues, quote.offers);
    return fee.ok ? { quote: { ...quote, fee: fee.data }, refusals: [] } : { refusals: [fee] };
  }
}

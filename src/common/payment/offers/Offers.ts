import { listFrom } from "../../replies";
import { whole } from "../../whole";
import { countFloatSub, formatMoneyNumber, sumOf, type Yuan } from "../money";
import type { PayOrderBody } from "../orders";
import type { ECouponMatch, OfferMatches, PromotionMatch } from "./matches";

type CombineRule = (canUseWithEc: PromotionMatch["canUseWithEc"]) => boolean;

/** A promotion that says nothing stands alone. */
const saysCombinable: CombineRule = canUseWithEc => Boolean(Number.parseInt(String(canUseWithEc ?? ""), 10));

/** A promotion that says nothing can be combined. */
export const saysNothingAgainst: CombineRule = canUseWithEc => String(canUseWithEc) !== "0";

interface Chosen {
  promotion?: PromotionMatch;
  eCoupon?: ECouponMatch;
}

/**
 * The promotions and e-coupons for a payment, of which a resident takes one each at most. It never changes: a tap gives
 * new offers. A store keeps the old ones for undoing a step, or the new ones until the server has agreed. It holds them
 * by reference (`observableRef`).
 */
export class Offers {
  readonly promotions: readonly PromotionMatch[];
  readonly eCoupons: readonly ECouponMatch[];

  constructor(
    matches?: OfferMatches | null,
    private readonly combines = saysCombinable,
    readonly chosen: Chosen = {},
  ) {
    this.promotions = listFrom(matches?.matchPromList);
    this.eCoupons = listFrom(matches?.matchEcList);
  }

  isChosen(offer: PromotionMatch | ECouponMatch): boolean {
    return offer === this.chosen.promotion || offer === this.chosen.eCoupon;
  }

  /** Why an offer can't be taken beside what is chosen already. */
  refusal(offer: PromotionMatch | ECouponMatch): string | undefined {
    const { promotion, eCoupon } = this.chosen;
    if (isPromotion(offer))
      return eCoupon && !this.combines(offer.canUseWithEc) ? "不能与电子券同时使用" : undefined;
    return promotion && !this.combines(promotion.canUseWithEc) ? "不能与优惠活动同时使用" : undefined;
  }

  /** The offers after a tap: it takes the offer in place of the one before, or gives it back. */
  toggled(offer: PromotionMatch | ECouponMatch): Offers {
    const taken = this.isChosen(offer) ? undefined : offer;
    return this.with({ ...this.chosen, [isPromotion(offer) ? "promotion" : "eCoupon"]: taken });
  }

  /** The same offers with none of them chosen. */
  unchosen(): Offers {
    return this.with({});
  }

  /** What is offered by now. What was chosen stays so, unless it is gone. */
  renewed(matches?: OfferMatches | null): Offers {
    const { promotion, eCoupon } = this.chosen;
    return new Offers(matches, this.combines, {
      promotion:
        promotion && listFrom(matches?.matchPromList).find(({ promId }) => promId === promotion.promId),
      eCoupon:
        eCoupon && listFrom(matches?.matchEcList).find(({ recordId }) => recordId === eCoupon.recordId),
    });
  }

  private with(chosen: Chosen): Offers {
    return new Offers(
      { matchPromList: [...this.promotions], matchEcList: [...this.eCoupons] },
      this.combines,
      chosen,
    );
  }

  /** The chosen promotion as requests carry it: a list of one, or of none. */
  get selectProms(): NonNullable<PayOrderBody["useProms"]> {
    const { promotion } = this.chosen;
    if (!promotion) return [];
    const { promId, promGiveUnitAmount, canUseWithEc } = whole(promotion);
    return [{ promId, promGiveUnitAmount, canUseWithEc }];
  }

  get selectECs(): NonNullable<PayOrderBody["useEcards"]> {
    const { eCoupon } = this.chosen;
    if (!eCoupon) return [];
    const { recordId, ecGiveUnitAmount } = whole(eCoupon);
    return [{ recordId, ecGiveUnitAmount }];
  }

  /** What is chosen, as requests carry it. */
  get taken(): Pick<PayOrderBody, "useProms" | "useEcards"> {
    const { selectProms, selectECs } = this;
    return {
      ...(selectProms.length > 0 && { useProms: selectProms }),
      ...(selectECs.length > 0 && { useEcards: selectECs }),
    };
  }

  /** The same for an order for bills: where e-coupons were offered, it also says that none was taken. */
  get inOrder(): Pick<PayOrderBody, "useProms" | "useEcards"> {
    return { ...this.taken, ...(this.eCoupons.length > 0 && { useEcards: this.selectECs }) };
  }

  /** For services that leave the sum to the phone. */
  deductedFrom(totalMoney: Yuan): { promMoney: Yuan; eCMoney: Yuan; payMoney: Yuan } {
    const promMoney = sumOf([this.chosen.promotion?.promGiveUnitAmount]);
    const eCMoney = sumOf([this.chosen.eCoupon?.ecGiveUnitAmount]);
    const left = [promMoney, eCMoney]
      .filter(amount => formatMoneyNumber(amount) > 0)
      .reduce(countFloatSub, totalMoney);
    return { promMoney, eCMoney, payMoney: formatMoneyNumber(left) > 0 ? left : 0 };
  }
}

const isPromotion = (offer: PromotionMatch | ECouponMatch): offer is PromotionMatch => !("recordId" in offer);

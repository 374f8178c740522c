import type { ECouponMatch, PromotionMatch } from "./matches";
import { OfferSection } from "./OfferSection";
import type { Offers } from "./Offers";
import { OffersRetry } from "./OffersRetry";
import { PrePayECouponItem } from "./PrePayECouponItem";
import { PrePayPromotionItem } from "./PrePayPromotionItem";

interface Props {
  offers: Offers;
  /** An offer was tapped. The holder asks `offers.refusal`, and then takes `offers.toggled`. */
  choose(offer: PromotionMatch | ECouponMatch): unknown;
  /** The colour of e-coupons. */
  accent?: string;
  /** Everything there is to say of each offer; a kind without offers keeps its heading. */
  whole?: boolean;
  /** The offers couldn't be had: asks for them again. */
  retry?(): unknown;
}

/** The promotions and e-coupons for a payment, to choose from. */
export function OfferSections({ offers, choose, accent, whole, retry }: Props) {
  const { promotions, eCoupons } = offers;
  if (retry) return <OffersRetry onPress={retry} />;
  return (
    <>
      {(whole || promotions.length > 0) && (
        <OfferSection title="优惠活动">
          {promotions.map(promotion => (
            <PrePayPromotionItem
              key={promotion.promId}
              value={promotion}
              isChoice={offers.isChosen(promotion)}
              clickSelectionItem={() => choose(promotion)}
              openAtFirst={whole}
            />
          ))}
        </OfferSection>
      )}
      {(whole || eCoupons.length > 0) && (
        <OfferSection title="电子券">
          {eCoupons.map(eCoupon => (
            <PrePayECouponItem
              key={eCoupon.recordId}
              value={eCoupon}
              isChoice={offers.isChosen(eCoupon)}
              clickECouponItem={() => choose(eCoupon)}
              accent={accent}
              whole={whole}
            />
          ))}
        </OfferSection>
      )}
    </>
  );
}

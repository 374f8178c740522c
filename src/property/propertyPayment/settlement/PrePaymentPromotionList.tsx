import type { PromotionMatch } from "../../../common/payment/offers/matches";
import { OfferSection } from "../../../common/payment/offers/OfferSection";
import { PrePayPromotionItem } from "../../../common/payment/offers/PrePayPromotionItem";

/** What runs at the moment, for reading. It is chosen along with the bills. */
export const PrePaymentPromotionList = ({ promotions }: { promotions: readonly PromotionMatch[] }) => (
  <OfferSection title="优惠活动">
    {promotions.map(promotion => (
      <PrePayPromotionItem key={promotion.promId} value={promotion} />
    ))}
  </OfferSection>
);

/*
 * Draws the reasons to pay ahead as a title over a scrolling list. It observes a `Loaded` that the
 * page's model owns and replaces for each chosen house, and leaves the first loading to that
 * model. Without promotions it draws a line to try again if loading failed, and otherwise nothing.
 * Pressing that line loads again, and the observer redraws once the list has changed.
 */
import { observer } from "mobx-react";
import { Image, ScrollView, Text, View } from "react-native";
import type { Loaded } from "../../../common/Loaded";
import type { PromotionMatch } from "../../../common/payment/offers/matches";
import { OffersRetry } from "../../../common/payment/offers/OffersRetry";
import { SpacedDashLine } from "../../../common/widgets/SpacedDashLine";
import { device } from "../../../phone/device";
import promotion from "../../images/promotion.png";
import { LifePayStyle as styles } from "./LifePayStyle";

/** Why to pay ahead. Without promotions nothing stands here. */
export const PrePayPromotions = observer(({ promotions }: { promotions: Loaded<PromotionMatch[]> }) => {
  // Before the first answer `data` may be missing; the default lets the next line treat that like
  // an empty list. A failure counts only there, so promotions already loaded would stay.
  const { data = [], hasFailed, load } = promotions;
  if (data.length === 0) return hasFailed ? <OffersRetry onPress={load} /> : null;
  return (
    <View style={styles.promotions}>
      <Text style={styles.promotionsTitle}>预缴优惠活动</Text>
      <ScrollView style={styles.promotionList}>
        {data.map(({ promTitle, promInfo, effDate, expDate }, place) => (
          <View key={place} style={styles.promotion}>
            <SpacedDashLine
              width={device().width - 26}
              dashThickness={1}
              dashColor="rgba(151, 151, 151, 0.3)"
            />
            <View style={styles.promotionBody}>
              <Image source={promotion} />
              <View style={styles.promotionTexts}>
                <Text numberOfLines={1} style={styles.promotionTitle}>
                  {promTitle}
                </Text>
                <Text style={styles.promotionText}>{promInfo}</Text>
                <Text style={styles.promotionText}>
                  ∙ {effDate} 至 {expDate}
                </Text>
              </View>
            </View>
          </View>
        ))}
      </ScrollView>
    </View>
  );
});

/*
 * Draws a radio row for each coupon and keeps no choice of its own: a tap hands the coupon to the
 * caller, and the mark follows `selected` in the list that is passed in.
 */
import { ScrollView, type StyleProp, StyleSheet, Text, type ViewStyle } from "react-native";
import { THEME } from "../../common/Theme";
import { Touch } from "../../common/Touch";
import { ChoiceMark } from "../../common/widgets/ChoiceMark";
import type { ScanPayCoupon } from "./ScanPayCoupon";

interface Props {
  /** The coupons; the one in use is `selected`. */
  bankCardData: ScanPayCoupon[];
  /**
   * Also called for a tap on the coupon that is already selected.
   */
  choosePreferentialWay(coupon: ScanPayCoupon): void;
  style?: StyleProp<ViewStyle>;
}

/** The coupons to choose from. Rows are 44 high. */
export const AlertPreferentialView = ({ bankCardData, choosePreferentialWay, style }: Props) => (
  <ScrollView style={style}>
    {bankCardData.map(coupon => (
      <Touch
        key={coupon.ticketId}
        accessibilityRole="radio"
        accessibilityState={{ checked: coupon.selected === true }}
        style={styles.row}
        onPress={() => choosePreferentialWay(coupon)}
      >
        <Text numberOfLines={2} style={styles.name}>
          {coupon.ticketName}
        </Text>
        <ChoiceMark checked={coupon.selected} style={styles.mark} />
      </Touch>
    ))}
  </ScrollView>
);

/**
 * The row height is fixed, which is why a name gets two lines at most; the name takes the width
 * that the mark leaves.
 */
const styles = StyleSheet.create({
  row: { height: 44, flexDirection: "row", alignItems: "center", paddingHorizontal: 15 },
  name: { flex: 1, marginRight: 10, fontSize: 14, color: THEME.colorStyle.textColor },
  mark: { width: 20, height: 20 },
});

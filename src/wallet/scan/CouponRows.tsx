/*
 * Shows what a `Checkout` knows of coupons, in one of three ways: a row to try again, nothing, or
 * the coupon with the sum to pay. As an observer it draws again when the checkout changes, so it
 * needs no state, and taps only go to the two callbacks.
 */
import { observer } from "mobx-react";
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { RowLine } from "../../common/rows/RowLine";
import { THEME } from "../../common/Theme";
import { Touch } from "../../common/Touch";
import arrow from "../../images/close_more.png";
import couponMark from "../images/coupon.png";
import type { Checkout } from "./Checkout";

interface Props {
  checkout: Checkout;
  choose(): void;
  retry(): unknown;
}

/** The coupon in use and what is paid with it; nothing for a card without coupons. */
export const CouponRows = observer(function CouponRows({ checkout, choose, retry }: Props) {
  // `realMoney` is in yuan with the coupon taken off: 1000 fen with a rule 2 coupon of 9500 is 950
  // fen, shown as 9.5.
  const { coupon, realMoney, lacksCoupons } = checkout;
  // This has to come before the test for a coupon: the flag is set only while no coupons are held,
  // so the other order would show nothing and offer no retry.
  if (lacksCoupons)
    return (
      <>
        <RowLine />
        <Touch style={styles.row} onPress={retry}>
          <Text style={styles.failed}>优惠信息加载失败，点击重试</Text>
        </Touch>
      </>
    );
  if (!coupon?.ticketName) return null;
  return (
    <>
      <RowLine />
      <Touch style={styles.row} onPress={choose}>
        <Text style={styles.label}>优惠说明</Text>
        <View style={styles.coupon}>
          <Image source={couponMark} />
          <Text numberOfLines={1} style={styles.name}>
            {coupon.ticketName}
          </Text>
          <Image source={arrow} />
        </View>
      </Touch>
      <RowLine />
      <View style={styles.row}>
        <Text style={styles.label}>实付金额</Text>
        <Text style={styles.charged}>{realMoney}元</Text>
      </View>
    </>
  );
});

const { textColor } = THEME.colorStyle;

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
  label: { fontSize: 14, color: textColor },
  coupon: { flexShrink: 1, marginLeft: 15, flexDirection: "row", alignItems: "center" },
  name: { flexShrink: 1, marginHorizontal: 6, fontSize: 14, color: textColor },
  charged: { fontSize: 16, color: colours.red },
  failed: { fontSize: 14, color: colours.greyDeep },
});

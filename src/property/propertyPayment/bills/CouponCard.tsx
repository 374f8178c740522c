/*
 * Draws one coupon: its value, what it is for and its days on a picture, and what it applies to on
 * a strip below. Whether it is usable is the caller's word and isn't worked out from the dates. It
 * changes the looks alone, namely the picture and the colour of the strip's text.
 */
import { Image, ImageBackground, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { DateFormat } from "../../../common/DateFormat";
import divider from "../images/couponDivider.png";
import spent from "../images/couponSpent.png";
import usable from "../images/couponUsable.png";
import type { CouponRecord } from "./CouponRecord";

/**
 * A missing time and 0 both give an empty text, so a coupon without days reads 有效期至.
 */
const day = (time?: number): string => (time ? DateFormat.formatDate(time, "yyyy.MM.dd") : "");

interface Props {
  coupon: CouponRecord;
  /**
   * False for used and expired coupons alike; the two look the same.
   */
  isUsable: boolean;
}

export function CouponCard({ coupon, isUsable }: Props) {
  const { ecGiveUnit, ecGiveNum, ecInfo, effDateLong, expDateLong, accsetName } = coupon;
  // The unit of a rate stands behind the number: 8.5 reads 8.5折. Any other unit isn't shown itself
  // but puts a ¥ in front, so "20" with 元 reads ¥20.
  const isRate = ecGiveUnit === "折";
  return (
    <View style={styles.card}>
      <ImageBackground
        source={isUsable ? usable : spent}
        resizeMode="stretch"
        style={styles.face}
        imageStyle={styles.ground}
      >
        <Text style={styles.value} numberOfLines={1} adjustsFontSizeToFit>
          {!isRate && <Text style={styles.unit}>¥</Text>}
          {ecGiveNum}
          {isRate && <Text style={styles.unit}>折</Text>}
        </Text>
        <Image source={divider} />
        <View style={styles.texts}>
          <Text style={styles.info}>{ecInfo}</Text>
          <Text style={styles.dates}>
            有效期{day(effDateLong)}至{day(expDateLong)}
          </Text>
        </View>
      </ImageBackground>
      <Text style={[styles.use, !isUsable && { color: colours.grey }]}>{accsetName}</Text>
    </View>
  );
}

/**
 * `overflow` cuts the picture to the card's round corners, and `minHeight` lets the face grow when
 * `ecInfo` takes several lines.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 15,
    marginTop: 12,
    borderRadius: 8,
    backgroundColor: "white",
    overflow: "hidden",
  },
  face: { minHeight: 92, flexDirection: "row", alignItems: "center" },
  // Otherwise the picture keeps the size that it was drawn in.
  ground: { width: "100%", height: "100%" },
  value: {
    width: 104,
    paddingHorizontal: 8,
    fontSize: 32,
    fontWeight: "bold",
    color: "white",
    textAlign: "center",
  },
  unit: { fontSize: 15 },
  texts: { flex: 1, gap: 8, paddingHorizontal: 12, paddingVertical: 10 },
  info: { fontSize: 16, fontWeight: "bold", color: "white" },
  dates: { fontSize: 12, color: "white" },
  use: { minHeight: 36, paddingHorizontal: 15, paddingVertical: 9, fontSize: 13, color: "black" },
});

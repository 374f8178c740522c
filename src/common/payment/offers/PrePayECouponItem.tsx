/*
 * Draws one coupon as a row: check mark, name in a coloured frame, dates, and its value at the
 * end. It holds no state, so the mark follows `isChoice` and a tap only calls `clickECouponItem`.
 * `whole` switches between a short form and one that adds the description.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../colours";
import { Touch } from "../../Touch";
import { ChoiceMark } from "../../widgets/ChoiceMark";
import type { ECouponMatch } from "./matches";

interface Props {
  value: ECouponMatch;
  isChoice?: boolean;
  clickECouponItem?(): unknown;
  /** The colour of its name and value. */
  accent?: string;
  /** With its description, and an amount as what it takes off. */
  whole?: boolean;
}

/** An e-coupon. A tap anywhere on it chooses it. */
export function PrePayECouponItem({ value, isChoice, clickECouponItem, ...look }: Props) {
  const { accent = colours.red, whole } = look;
  const { ecName, ecInfo, effDate, expDate, ecGiveNum, ecGiveUnit } = value;
  // The value has two forms. With `whole`, 10 and 元 become "-10元", while 9 and 折 stay "9折", since
  // a rate is no sum to take off. Without it they read "10元" and "9折", and a missing unit joins as
  // nothing. `!!ecInfo` keeps an empty description from becoming a bare string inside a `View`.
  return (
    <Touch
      style={styles.row}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isChoice === true }}
      onPress={clickECouponItem}
    >
      <ChoiceMark checked={isChoice} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.name, { borderColor: accent, color: accent }]}>
          {ecName}
        </Text>
        <Text style={styles.small}>
          {!whole && "有效日期："}
          {effDate} 至 {expDate}
        </Text>
        {whole && !!ecInfo && <Text style={styles.small}>{ecInfo}</Text>}
      </View>
      <Text style={[styles.value, { color: accent }]}>
        {ecGiveNum !== undefined &&
          (whole && ecGiveUnit !== "折" ? `-${ecGiveNum}元` : [ecGiveNum, ecGiveUnit].join(""))}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingVertical: 12 },
  texts: { flex: 1, marginHorizontal: 10, gap: 5 },
  name: {
    alignSelf: "flex-start",
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 3,
    fontSize: 13,
    lineHeight: 19,
  },
  small: { fontSize: 12, lineHeight: 17, color: colours.grey },
  value: { fontSize: 16 },
});

/*
 * Draws one offer as a card: what it saves, the months to pay for, its name and its term. It keeps
 * no state; savingOf and termOf turn the raw fields into text, and either may come back with
 * nothing to show.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { type PrepayDiscount, savingOf, termOf } from "./PrepayDiscount";

export const PrePayDiscountCell = ({ discount }: { discount: PrepayDiscount }) => (
  <View style={styles.card}>
    <View style={styles.top}>
      <Text style={styles.saving}>{savingOf(discount)}</Text>
      <View style={styles.badge}>
        <Text style={styles.months}>预存{discount.preMonth}个月</Text>
      </View>
    </View>
    <Text style={styles.name}>{discount.name}</Text>
    <Text style={styles.term}>{termOf(discount)}</Text>
  </View>
);

/**
 * The saving takes the free width of the top row even when savingOf returns undefined, so the
 * badge stays at the right edge.
 */
const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: 10, padding: 15, borderRadius: 8, backgroundColor: colours.green },
  top: { flexDirection: "row", alignItems: "center" },
  saving: { flex: 1, marginRight: 10, fontSize: 24, fontWeight: "bold", color: "white" },
  badge: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderWidth: 1,
    borderColor: "white",
    borderRadius: 20,
  },
  months: { fontSize: 13, color: "white" },
  name: { marginTop: 8, fontSize: 14, lineHeight: 20, color: "white", opacity: 0.85 },
  term: { marginTop: 10, fontSize: 13, color: "white" },
});

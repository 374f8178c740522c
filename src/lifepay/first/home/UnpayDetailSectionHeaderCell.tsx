/*
 * Draws the header of one month with its mark, name and amount. It keeps no tick of its own: a
 * press reports the month with the opposite of `checked`, and the new tick comes back as a prop.
 * `memo` spares unchanged headers a redraw, which works only while `onToggle` stays the same
 * function, as the list's `toggleMonth` field does.
 */
import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { twoDecimals, type Yuan } from "../../../common/payment/money";
import { StatementMark } from "./StatementMark";

interface Props {
  /**
   * Both the text shown and the key handed back to `onToggle`, so it has to be the key the store
   * knows the month by.
   */
  month: string;
  amount: Yuan;
  checked: boolean;
  canChoose: boolean;
  onToggle(month: string, checked: boolean): void;
}

/** A month above its fees. */
export const UnpayDetailSectionHeaderCell = memo(({ month, amount, checked, canChoose, onToggle }: Props) => (
  <View style={styles.row}>
    <StatementMark
      name={month}
      checked={checked}
      canChoose={canChoose}
      onPress={() => onToggle(month, !checked)}
    />
    <Text style={styles.month}>{month}</Text>
    <Text style={styles.amount}>{twoDecimals(amount)}元</Text>
  </View>
));

const styles = StyleSheet.create({
  row: {
    minHeight: 58,
    flexDirection: "row",
    alignItems: "center",
    borderTopWidth: 10,
    borderColor: colours.ground,
    backgroundColor: "white",
  },
  month: { flex: 1, marginRight: 10, fontSize: 16, fontWeight: "bold", color: colours.ink },
  amount: { marginRight: 15, fontSize: 16, fontWeight: "bold", color: colours.ink },
});

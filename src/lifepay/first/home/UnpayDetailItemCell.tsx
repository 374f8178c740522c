/*
 * Draws one fee as a check mark beside a text that opens it. The outer component takes the state
 * of the choice and the inner one only what describes the fee. Month and place go back with both
 * callbacks, so the owner can tell which fee is meant without a function for each row.
 */
import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { countFloatAdd, formatMoneyNumber, twoDecimals } from "../../../common/payment/money";
import { Touch } from "../../../common/Touch";
import type { AccountStatementItem } from "../../state/AccountStatement";
import { StatementMark } from "./StatementMark";

/**
 * The amount is what is left after the discount, so both are added for the price: 90 with a
 * discount of 10 shows 100, and -10 on the line below. Without a discount above 0 that line is
 * missing.
 */
interface FeeProps extends Pick<AccountStatementItem, "name" | "amount" | "amountDiscount"> {
  month: string;
  place: number;
  /**
   * Has to stay the same function between renders, or the memo of the inner component no longer
   * spares anything.
   */
  onOpen(month: string, place: number): void;
}

/**
 * These three are taken out before the rest is spread into the inner component. Another prop that
 * changes with the choice must be taken out there too, or each toggle would draw the fee's text
 * again.
 */
interface Props extends FeeProps {
  checked: boolean;
  canChoose: boolean;
  /**
   * Gets the state that is wanted, the reverse of the one drawn.
   */
  onToggle(month: string, place: number, checked: boolean): void;
}

/** A fee of a month. */
export const UnpayDetailItemCell = memo(({ checked, canChoose, onToggle, ...fee }: Props) => (
  <View style={styles.row}>
    <StatementMark
      name={`${fee.month}${fee.name}`}
      checked={checked}
      canChoose={canChoose}
      onPress={() => onToggle(fee.month, fee.place, !checked)}
    />
    <Fee {...fee} />
  </View>
));

/** With its price before the discount. Choosing everything draws hundreds of check marks, but none of these. */
const Fee = memo(({ name, amount, amountDiscount, month, place, onOpen }: FeeProps) => (
  <Touch style={styles.texts} onPress={() => onOpen(month, place)}>
    <View style={styles.line}>
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.amount}>{twoDecimals(countFloatAdd(amount, amountDiscount))}元</Text>
    </View>
    {formatMoneyNumber(amountDiscount) > 0 && (
      <View style={styles.line}>
        <Text style={styles.discount}>优惠金额</Text>
        <Text style={styles.discount}>-{amountDiscount}元</Text>
      </View>
    )}
  </Touch>
));

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colours.line,
    backgroundColor: "white",
  },
  texts: { flex: 1, minHeight: 48, justifyContent: "center", gap: 4, paddingVertical: 10, paddingRight: 15 },
  line: { flexDirection: "row", justifyContent: "space-between" },
  name: { flex: 1, marginRight: 10, fontSize: 15, color: colours.ink },
  amount: { fontSize: 15, color: colours.ink },
  discount: { fontSize: 13, color: colours.orange },
});

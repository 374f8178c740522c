import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { countFloatAdd, formatMoneyNumber, twoDecimals } from "../../../common/payment/money";
import { Touch } from "../../../common/Touch";
import type { AccountStatementItem } from "../../state/AccountStatement";
import { StatementMark } from "./StatementMark";

interface Props {
  item: AccountStatementItem;
  month: string;
  place: number;
  canChoose: boolean;
  onToggle(month: string, place: number, checked: boolean): void;
  onOpen(item: AccountStatementItem): void;
}

/** A fee of a month, with its price before the discount. */
export const UnpayDetailItemCell = memo(({ item, month, place, canChoose, onToggle, onOpen }: Props) => {
  const { name, amount, amountDiscount, checked } = item;
  return (
    <View style={styles.row}>
      <StatementMark
        name={`${month}${name}`}
        checked={checked}
        canChoose={canChoose}
        onPress={() => onToggle(month, place, !checked)}
      />
      <Touch style={styles.texts} onPress={() => onOpen(item)}>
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
    </View>
  );
});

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

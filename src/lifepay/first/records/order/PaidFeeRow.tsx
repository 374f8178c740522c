/*
 * Draws one paid fee of an order with its name, a note if an advance payment settled it, and its
 * sum. A discounted fee also shows its earlier sum struck through. Tapping hands the whole fee
 * back to the caller.
 */
import { StyleSheet, Text } from "react-native";
import { colours } from "../../../../common/colours";
import { formatMoneyNumber } from "../../../../common/payment/money";
import { Touch } from "../../../../common/Touch";
import { MARGIN } from "../Dashes";
import { isGiven, type PaidFeeItem } from "./PaidOrderDetail";

interface Props {
  fee: PaidFeeItem;
  onPress(fee: PaidFeeItem): void;
}

export function PaidFeeRow({ fee, onPress }: Props) {
  const { name, amount, amountShould, preDeposit } = fee;
  // Sums are compared as numbers, because 260 and "260.00" are the same price while 35 and "30.00"
  // show a reduction. A fee without an earlier sum never counts as reduced.
  const isReduced = isGiven(amountShould) && formatMoneyNumber(amountShould) !== formatMoneyNumber(amount);
  return (
    <Touch style={styles.row} onPress={() => onPress(fee)}>
      <Text style={styles.name}>
        {name}
        {Number(preDeposit) === 2 && <Text style={styles.deposit}>{"  预存抵扣"}</Text>}
      </Text>
      {isReduced && <Text style={styles.before}>{`${amountShould}元`}</Text>}
      <Text style={styles.amount}>{isGiven(amount) && `${amount}元`}</Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: MARGIN,
    paddingVertical: 8,
    backgroundColor: "white",
  },
  name: { flex: 1, fontSize: 14, color: colours.ink },
  deposit: { fontSize: 12, color: colours.grey },
  before: { marginLeft: 10, fontSize: 12, color: colours.grey, textDecorationLine: "line-through" },
  amount: { marginLeft: 10, fontSize: 14, color: colours.ink },
});

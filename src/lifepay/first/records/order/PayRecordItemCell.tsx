/*
 * Draws a fee's name with its sum beside it.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import type { Yuan } from "../../../../common/payment/money";
import { isGiven } from "./PaidOrderDetail";

interface Props {
  name: string;
  amount?: Yuan;
}

/**
 * The sum is shown as it came, without a unit. A sum of 0 still shows, as only null, undefined and
 * empty text count as not given.
 */
export const PayRecordItemCell = ({ name, amount }: Props) => (
  <View style={styles.row}>
    <Text style={styles.name}>{name}</Text>
    {isGiven(amount) && <Text style={styles.amount}>{amount}</Text>}
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: "row", alignItems: "center", paddingVertical: 10 },
  name: { flex: 1, fontSize: 15, color: colours.ink },
  amount: { marginLeft: 10, fontSize: 17, color: colours.ink },
});

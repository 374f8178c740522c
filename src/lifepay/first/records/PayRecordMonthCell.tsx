/*
 * Draws the bar above a month's payments, with the month on the left and the month's total, where
 * there is one, on the right.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import type { Yuan } from "../../../common/payment/money";
import { MARGIN } from "./Dashes";

interface Props {
  month: string;
  amount?: Yuan;
}

/**
 * Comparing with undefined keeps a total of 0 visible as 共0元. A missing total yields false, which
 * draws nothing.
 */
export const PayRecordMonthCell = ({ month, amount }: Props) => (
  <View style={styles.card}>
    <Text style={styles.month}>{month}</Text>
    <Text style={styles.amount}>{amount !== undefined && `共${amount}元`}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    marginTop: 10,
    paddingHorizontal: MARGIN,
    paddingVertical: 12,
    backgroundColor: colours.green,
  },
  month: { fontSize: 16, color: "white" },
  amount: { fontSize: 14, color: "white" },
});

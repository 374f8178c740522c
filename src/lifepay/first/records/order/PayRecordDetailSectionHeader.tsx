/*
 * Draws the heading above each month's fees in an order, on the same white and with the same side
 * margin as the fee rows.
 */
import { StyleSheet, Text } from "react-native";
import { colours } from "../../../../common/colours";
import { MARGIN } from "../Dashes";

/** The month of the fees below. */
export const PayRecordDetailSectionHeader = ({ month }: { month: string }) => (
  <Text style={styles.month}>{month}</Text>
);

const styles = StyleSheet.create({
  month: {
    paddingHorizontal: MARGIN,
    paddingTop: 15,
    paddingBottom: 5,
    fontSize: 15,
    fontWeight: "bold",
    color: colours.ink,
    backgroundColor: "white",
  },
});

/*
 * Draws one row of the payment list, which is either a house's name or a payment with its time,
 * sum and state. The row's own fields decide which, and a row with neither name draws nothing.
 * Only payments can be tapped, and the tap hands the whole payment to `openPayment`.
 */
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import house from "../../images/house.png";
import { MARGIN } from "./Dashes";
import type { PaymentRecord, RecordRow } from "./PaidMonthRecord";

interface Props {
  row: RecordRow;
  openPayment(payment: PaymentRecord): void;
}

/** A house, or one of its payments. */
export function PayRecordSectionCell({ row, openPayment }: Props) {
  // An empty house name doesn't count, so such a row still gets the chance to be drawn as a
  // payment.
  if ("roomName" in row && row.roomName)
    return (
      <View style={[styles.row, styles.house]}>
        <Image source={house} />
        <Text style={styles.houseName}>{row.roomName}</Text>
      </View>
    );
  if (!("orderName" in row && row.orderName)) return null;
  // The conversion accepts 1 as well as "1". Other values, a missing one included, show the
  // payment as received.
  const isAwaited = Number(row.status) === 1;
  // The details are looked up by order number, so a payment without one can't be tapped.
  return (
    <Touch disabled={!row.orderNo} style={styles.row} onPress={() => openPayment(row)}>
      <View style={styles.about}>
        <Text style={styles.name}>{row.orderName}</Text>
        <Text style={styles.small}>{row.timeStr}</Text>
      </View>
      <View style={styles.sums}>
        <Text style={styles.name}>{row.amount !== undefined && `${row.amount}元`}</Text>
        <Text style={[styles.small, isAwaited && styles.awaited]}>{isAwaited ? "未到账" : "已到账"}</Text>
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: MARGIN,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colours.line,
    backgroundColor: "white",
  },
  house: { paddingVertical: 10 },
  houseName: { flex: 1, marginLeft: 6, fontSize: 14, color: colours.green },
  about: { flex: 1 },
  sums: { marginLeft: 10, alignItems: "flex-end" },
  name: { fontSize: 15, color: colours.ink },
  small: { marginTop: 5, fontSize: 12, color: colours.grey },
  awaited: { color: "rgb(255,73,73)" },
});

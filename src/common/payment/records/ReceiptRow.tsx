import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../colours";
import { Touch } from "../../Touch";
import { isRefund, type ReceiptRecord } from "./receipts";

interface Props {
  record: ReceiptRecord;
  onPress(record: ReceiptRecord): void;
}

export function ReceiptRow({ record, onPress }: Props) {
  const { dueName, payTime, payAmount, recType } = record;
  const refund = isRefund(recType);
  return (
    <Touch style={styles.row} onPress={() => onPress(record)}>
      <View style={styles.about}>
        <View style={styles.head}>
          <Text style={styles.name}>{dueName}</Text>
          {refund && <Text style={styles.badge}>退费</Text>}
        </View>
        <Text style={styles.time}>{payTime}</Text>
      </View>
      {payAmount !== undefined && (
        <Text style={[styles.amount, refund && styles.refund]}>{`${refund ? "+" : "-"}${payAmount}`}</Text>
      )}
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", padding: 15, backgroundColor: "white" },
  about: { flex: 1 },
  head: { flexDirection: "row", alignItems: "center" },
  name: { flexShrink: 1, fontSize: 15, color: colours.ink },
  badge: {
    marginLeft: 6,
    paddingHorizontal: 5,
    borderRadius: 3,
    fontSize: 11,
    lineHeight: 16,
    color: "white",
    backgroundColor: colours.green,
  },
  time: { marginTop: 6, fontSize: 13, color: colours.grey },
  amount: { marginLeft: 10, fontSize: 17, color: colours.greyDeep },
  refund: { color: colours.green },
});

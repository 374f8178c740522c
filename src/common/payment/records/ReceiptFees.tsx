import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../colours";
import { ExpandableList } from "../../groups/ExpandableList";
import { listFrom } from "../../replies";
import { Touch } from "../../Touch";
import { FoldArrow } from "../../widgets/FoldArrow";
import type { Yuan } from "../money";
import { monthTitle, type ReceiptMonth } from "./receipts";

interface Props {
  months: Record<string, ReceiptMonth | undefined>;
  /** Stands behind each sum. */
  unit?: string;
}

/** What a payment covered, by month. The months are closed at first. */
export function ReceiptFees({ months, unit = "" }: Props) {
  const groups = Object.entries(months).map(([time, month]) => ({
    groupHeaderData: { time, totalMoney: month?.countAmount },
    groupListData: listFrom(month?.details),
  }));
  const sum = (amount?: Yuan) => amount !== undefined && `${amount}${unit}`;
  return (
    <ExpandableList
      implementedBy="View"
      data={groups}
      renderGroupHeader={({ status, item, toggleStatus }) => (
        <Touch style={styles.head} accessibilityState={{ expanded: status }} onPress={() => toggleStatus()}>
          <Text style={[styles.month, styles.wide]}>{monthTitle(item.time)}</Text>
          <Text style={styles.month}>{sum(item.totalMoney)}</Text>
          <FoldArrow open={status} style={styles.arrow} />
        </Touch>
      )}
      renderGroupListItem={({ item }) => (
        <View style={styles.fee}>
          <Text style={styles.name}>{item.dueName}</Text>
          <Text style={styles.sum}>{sum(item.matchAmount)}</Text>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  head: {
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colours.line,
    backgroundColor: "white",
  },
  month: { fontSize: 15, color: colours.ink },
  wide: { flex: 1 },
  arrow: { marginLeft: 8 },
  fee: { flexDirection: "row", paddingVertical: 10, paddingHorizontal: 15, backgroundColor: "white" },
  name: { flex: 1, fontSize: 14, color: colours.greyDeep },
  sum: { marginLeft: 10, marginRight: 18, fontSize: 14, color: colours.greyDeep },
});

/*
 * Lays out label and amount pairs in the order given, label left and amount right. The amounts are
 * finished texts, shown as they come. The label is also the row's key, so labels within one list
 * must differ.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../colours";

/** A white card with one amount a line. */
export const AmountLines = ({ lines }: { lines: readonly [label: string, amount: string][] }) => (
  <View style={styles.card}>
    {lines.map(([label, amount]) => (
      <View key={label} style={styles.line}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.amount}>{amount}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: { marginTop: 10, paddingHorizontal: 15, paddingVertical: 8, backgroundColor: "white" },
  line: { flexDirection: "row", justifyContent: "space-between", paddingVertical: 7 },
  label: { fontSize: 14, color: colours.greyDeep },
  amount: { fontSize: 14, color: colours.ink },
});

/*
 * Draws a card with a fee's name and sum and, below a dashed line, whatever is known of its
 * calculation.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { Dashes, MARGIN } from "../Dashes";
import { isGiven, type PaidFeeItem } from "./PaidOrderDetail";
import { PayRecordDetailField } from "./PayRecordDetailField";
import { PayRecordItemCell } from "./PayRecordItemCell";

/**
 * Derived from the fee of an order, so the field types can't drift apart. It also types the
 * parameters of `FeeDetailScene`.
 */
export type FeeDetail = Pick<PaidFeeItem, "name" | "amount" | "calcText" | "dosage" | "formula">;

/** A fee, and how it was worked out. */
export function PayRecordItemDetailCell({ name, amount, calcText, dosage, formula }: FeeDetail) {
  // Each part of the calculation is left out when its value isn't given. The standard has its
  // label above the value instead of beside it, and is cut off after seven lines, as the formula
  // is.
  return (
    <View style={styles.card}>
      <PayRecordItemCell name={name} amount={amount} />
      <Dashes />
      {isGiven(calcText) && (
        <View style={styles.standard}>
          <Text style={styles.label}>计算标准</Text>
          <Text numberOfLines={7} style={styles.value}>
            {calcText}
          </Text>
        </View>
      )}
      {isGiven(dosage) && <PayRecordDetailField label="总用量" value={dosage} lines={1} />}
      {isGiven(formula) && <PayRecordDetailField label="计算公式" value={formula} lines={7} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: MARGIN, paddingBottom: 8, backgroundColor: "white" },
  standard: { paddingVertical: 8 },
  label: { fontSize: 14, lineHeight: 20, color: colours.grey },
  value: { fontSize: 14, lineHeight: 20, color: colours.ink, textAlign: "right" },
});

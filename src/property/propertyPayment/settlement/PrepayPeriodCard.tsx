/*
 * Draws the month buttons and the period that follows from them. A tap changes only the model; as
 * an observer the card then renders again with the new end date. With 3 months from 15 November
 * 2024, it shows 31 January 2025.
 */
import { observer } from "mobx-react";
import { Text, View } from "react-native";
import { Touch } from "../../../common/Touch";
import type { PrePaymentModel } from "./PrePaymentModel";
import { PrePaymentStyle as styles } from "./PrePaymentStyle";
import { defaultMonth } from "./prepayPeriod";

/** How many months, and which days these are. */
export const PrepayPeriodCard = observer(function PrepayPeriodCard({ model }: { model: PrePaymentModel }) {
  // Reading these while rendering is what subscribes the card to them. Before a choice
  // `selectMonth` is 0 and the end date undefined, so the card asks for a choice and counts 0
  // months.
  const { selectMonth, prepayStartDate, prepayEndDate } = model;
  return (
    <View style={styles.card}>
      <Text style={styles.heading}>选择预缴月数</Text>
      <View style={styles.months}>
        {defaultMonth.map(months => {
          // The mark is derived from the model, so no two different month counts can be marked at
          // once.
          const selected = months === selectMonth;
          return (
            <Touch
              key={months}
              style={[styles.month, selected && styles.monthChosen]}
              accessibilityRole="radio"
              accessibilityState={{ checked: selected }}
              onPress={() => model._monthItemPress(months)}
            >
              <Text style={[styles.monthText, selected && styles.monthTextChosen]}>{months}个月</Text>
            </Touch>
          );
        })}
      </View>
      <Text style={styles.heading}>缴费时间</Text>
      <View style={styles.period}>
        <View>
          <Text style={styles.date}>{prepayStartDate}</Text>
          <Text style={styles.caption}>开始时间</Text>
        </View>
        <View style={styles.dash} />
        <View>
          <Text style={[styles.date, !prepayEndDate && styles.dateMissing]}>{prepayEndDate ?? "请选择"}</Text>
          <Text style={styles.caption}>截止时间</Text>
        </View>
        <Text style={styles.count}>共{selectMonth}个月</Text>
      </View>
    </View>
  );
});

/*
 * Draws the section of one cycle: a head that folds, the choice of periods, the fees with their
 * ticks, and a wheel for cycles that have one. Only folding and the wheel's position are kept
 * here; periods and ticks are read from the store's quote and change when a new quote arrives.
 * Taps go up through the two callbacks, to which the page ties the store's steps.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { Text, View } from "react-native";
import { slide } from "../../../common/slide";
import { Touch } from "../../../common/Touch";
import { FoldArrow } from "../../../common/widgets/FoldArrow";
import { type CalcCycle, cycleOf, periodOptions } from "./calcCycles";
import { PeriodPickerDialog } from "./PeriodPickerDialog";
import { PrePayDueCell } from "./PrePayDueCell";
import type { PrePayStore } from "./PrePayStore";
import { PrePayStyle as styles } from "./PrePayStyle";

interface Props {
  store: PrePayStore;
  calcCycle: CalcCycle;
  _onPeriodSelect(calcCycle: CalcCycle, count: number): unknown;
  _onItemSelected(dueName: string): unknown;
}

/** The fees of one cycle: for how long to pay them ahead, and which. */
export const PrePayPeriodItem = observer(function PrePayPeriodItem({ store, calcCycle, ...on }: Props) {
  const [open, setOpen] = useState(false);
  // Undefined means that the wheel is closed; a number both opens it and says where it stands.
  const [wheelValue, setWheelValue] = useState<number>();
  const { quote } = store;
  // Has to stay below the hooks, which React needs in the same order on every render.
  if (!quote) return null;

  const { word, wheel, first } = cycleOf(calcCycle);
  const fees = quote.easyToUseData.get(calcCycle) ?? [];
  // Ticks go by name, so a fee due in two cycles counts in both sections.
  const selectedCount = fees.filter(({ dueName }) => quote.selectedDueNames.has(dueName)).length;
  const chosen = quote.counts[calcCycle];
  // An option without a count opens the wheel instead of choosing a period. After 13 months were
  // chosen there, it is the one selected.
  const options = periodOptions(calcCycle, chosen);

  const turn = () => {
    slide();
    setOpen(!open);
  };
  // Reopening starts from the number chosen on the wheel, such as 13; if a fixed option is
  // selected, it starts from the cycle's first count.
  const openWheel = (isChosen: boolean) => {
    // What is chosen there couldn't be asked for yet.
    if (!store.isAsking) setWheelValue(isChosen ? chosen : first);
  };
  const closeWheel = () => setWheelValue(undefined);

  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text style={styles.title}>预缴周期({word})</Text>
        <Touch style={styles.fold} accessibilityState={{ expanded: open }} onPress={turn}>
          {open ? (
            <Text style={styles.close}>收起</Text>
          ) : (
            <Text style={styles.chosen}>
              已选费用项{selectedCount}/{fees.length}
            </Text>
          )}
          <FoldArrow open={open} />
        </Touch>
      </View>
      {open && (
        <>
          <View style={styles.periods}>
            {options.map(({ label, selected, count }, place) => (
              <Touch
                key={place}
                style={[styles.period, selected && styles.periodChosen]}
                accessibilityRole="radio"
                accessibilityState={{ checked: selected }}
                onPress={() => (count ? on._onPeriodSelect(calcCycle, count) : openWheel(selected))}
              >
                <Text style={[styles.periodText, selected && styles.periodTextChosen]}>{label}</Text>
              </Touch>
            ))}
          </View>
          {fees.map((fee, place) => (
            <PrePayDueCell
              key={place}
              value={fee}
              word={word}
              checked={quote.selectedDueNames.has(fee.dueName)}
              onPress={() => on._onItemSelected(fee.dueName)}
            />
          ))}
        </>
      )}
      {wheel && (
        <PeriodPickerDialog
          {...wheel}
          value={wheelValue}
          onSelect={setWheelValue}
          onCancel={closeWheel}
          onSureClick={() => {
            closeWheel();
            // Closing only schedules a new render, so wheelValue still holds the number here.
            // Confirming the count already in force asks for nothing, as the store returns early.
            if (wheelValue) on._onPeriodSelect(calcCycle, wheelValue);
          }}
        />
      )}
    </View>
  );
});

/*
 * Draws a fee as a checkbox row with its mark, name and price, and leaves the change of choice to
 * onPress. As an observer it reads isChoice while rendering, so if the fee is observable, a change
 * redraws this row without its parent.
 */
import { observer } from "mobx-react";
import { Text } from "react-native";
import { formatMoneyNumber, type Yuan } from "../../../common/payment/money";
import { Touch } from "../../../common/Touch";
import { ChoiceMark } from "../../../common/widgets/ChoiceMark";
import { LifeStyle as styles } from "./LifeStyle";
import type { PaymentConfig } from "./PaymentConfig";

interface Props {
  /**
   * Without a price of its own the row can stand for a group.
   */
  fee: Pick<PaymentConfig, "showLable" | "isChoice"> & { money?: Yuan };
  onPress(): void;
}

/** A fee to choose, or the row that stands for all of them. */
export const PrepayFeeRow = observer(({ fee, onPress }: Props) => {
  const { showLable, money, isChoice } = fee;
  return (
    <Touch
      style={styles.row}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isChoice }}
      onPress={onPress}
    >
      <ChoiceMark checked={isChoice} />
      <Text style={[styles.label, styles.afterMark]}>{showLable}</Text>
      {formatMoneyNumber(money) !== 0 && <Text style={styles.amount}>{money}元</Text>}
    </Touch>
  );
});

import { observer } from "mobx-react";
import { Text } from "react-native";
import { formatMoneyNumber } from "../../../common/payment/money";
import { ChoiceMark } from "../../../common/payment/offers/ChoiceMark";
import { Touch } from "../../../common/Touch";
import { LifeStyle as styles } from "./LifeStyle";
import type { PaymentConfig } from "./PaymentConfig";

interface Props<T> {
  fee: T;
  onPress(fee: T): void;
}

/** A fee to choose, or the row that stands for all of them. */
export const PrepayFeeRow = observer(function PrepayFeeRow<
  T extends Pick<PaymentConfig, "showLable" | "isChoice"> & { money?: PaymentConfig["money"] },
>({ fee, onPress }: Props<T>) {
  const { showLable, money, isChoice } = fee;
  return (
    <Touch
      style={styles.row}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isChoice }}
      onPress={() => onPress(fee)}
    >
      <ChoiceMark checked={isChoice} />
      <Text style={[styles.label, styles.afterMark]}>{showLable}</Text>
      {formatMoneyNumber(money) !== 0 && <Text style={styles.amount}>{money}元</Text>}
    </Touch>
  );
});

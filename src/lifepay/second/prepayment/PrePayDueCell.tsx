/*
 * Draws one fee with its tick, its span of months, its unit price and the total for that span. It
 * keeps no state: pressing the mark only calls onPress, and the tick changes when the parent
 * passes a new checked value, so a refused choice leaves it alone.
 */
import { Text, View } from "react-native";
import { CheckMark } from "../../../common/payment/CheckMark";
import { twoDecimals } from "../../../common/payment/money";
import type { PrePayFeeItem } from "./PrePayModel";
import { PrePayStyle as styles } from "./PrePayStyle";

interface Props {
  value: PrePayFeeItem;
  /** For which time its price is told. */
  word: string;
  checked: boolean;
  onPress(): unknown;
}

/** A fee that can be paid ahead. */
export const PrePayDueCell = ({ value, word, checked, onPress }: Props) => (
  <View style={styles.due}>
    <CheckMark name={value.dueName} checked={checked} onPress={onPress} />
    <View style={styles.dueTexts}>
      <Text style={styles.dueName}>{value.dueName}</Text>
      <Text style={styles.small}>
        {value.monthBegin} 至 {value.monthEnd}
      </Text>
      <Text style={styles.small}>
        单 价: ¥{twoDecimals(value.dueAmount)}元/{word}
      </Text>
    </View>
    <Text style={styles.total}>{twoDecimals(value.packTotalMoney)}</Text>
  </View>
);

/*
 * Draws one selectable card row: bank picture, label and mark. It keeps no state: the parent
 * passes checked and has to change it after a press, and both the mark and the accessibility state
 * follow it.
 */
import { StyleSheet, Text } from "react-native";
import { UnionPayStyle } from "../../common/styles/UnionPayStyle";
import { THEME } from "../../common/Theme";
import { Touch } from "../../common/Touch";
import { ChoiceMark } from "../../common/widgets/ChoiceMark";
import { HeadPicture } from "../../common/widgets/HeadPicture";
import bank from "../images/bank.png";
import { lastFour } from "./BankCard";

interface Props {
  bankName?: string;
  cardType?: string;
  /**
   * Comes in whole and is cut to its last four characters for the label.
   */
  cardNo: string;
  bankShortName?: string;
  bankLogoUrl?: string;
  checked: boolean;
  onPress?(): unknown;
}

/** A card among those to pay with. */
export function BankCardPayCell({ bankName = "", cardType = "", cardNo, bankLogoUrl, ...row }: Props) {
  // With 招商银行, 信用卡 and 6225881234565678 the label reads "招商银行信用卡  (5678)"; a missing name or type
  // adds nothing to it.
  return (
    <Touch
      accessibilityRole="radio"
      accessibilityState={{ checked: row.checked }}
      style={UnionPayStyle.itemPayMainContainer}
      onPress={row.onPress}
    >
      <HeadPicture address={bankLogoUrl} size={30} fallback={bank} />
      <Text numberOfLines={2} style={styles.name}>
        {`${bankName}${cardType}  (${lastFour(cardNo)})`}
      </Text>
      <ChoiceMark checked={row.checked} style={styles.mark} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  name: { flex: 1, marginHorizontal: 10, fontSize: 14, color: THEME.colorStyle.textColor },
  mark: { width: 20, height: 20 },
});

/*
 * Draws one row with a check mark, a label and, where there is one, a monthly price. It keeps no
 * state of its own: the mark follows `isChoice`, and a tap only calls `clickChoiceItem`.
 */
import { StyleSheet, Text } from "react-native";
import { colours } from "../../colours";
import { Touch } from "../../Touch";
import { ChoiceMark } from "../../widgets/ChoiceMark";
import type { Yuan } from "../money";

interface Props {
  /**
   * A price of 0 is still shown, as 0元/月; only an undefined one leaves the text out.
   */
  value: { showLable: string; price?: Yuan };
  isChoice?: boolean;
  clickChoiceItem?(): unknown;
}

/** Something that can be paid by the month. A tap anywhere on it chooses it. */
export const PrePayChoiceItem = ({ value: { showLable, price }, isChoice, clickChoiceItem }: Props) => (
  <Touch
    style={styles.row}
    accessibilityRole="checkbox"
    accessibilityState={{ checked: isChoice === true }}
    onPress={clickChoiceItem}
  >
    <ChoiceMark checked={isChoice} />
    <Text style={styles.label}>{showLable}</Text>
    {price !== undefined && <Text style={styles.price}>{price}元/月</Text>}
  </Touch>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingVertical: 12 },
  label: { flex: 1, marginHorizontal: 10, fontSize: 15, color: colours.ink },
  price: { fontSize: 15, color: colours.ink },
});

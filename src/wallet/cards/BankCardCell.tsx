/*
 * Draws a bank card as a picture, two lines of text and a masked number. The picture comes from
 * the logo address, with the bundled bank image handed over as its fallback, and the number goes
 * through lastFour before it is shown.
 */
import { StyleSheet, Text, View } from "react-native";
import { UnionPayStyle } from "../../common/styles/UnionPayStyle";
import { HeadPicture } from "../../common/widgets/HeadPicture";
import { lastFour } from "../base/BankCard";
import bank from "../images/bank.png";

interface Props {
  bankName: string;
  cardType?: string;
  /**
   * The full number can be handed in, since the cell masks it itself: one that ends in 0123 is
   * shown as "****  ****  ****  0123".
   */
  cardNo: string;
  bankShortName?: string;
  bankLogoUrl?: string;
}

/** The face of a bank card. */
export function BankCardCell({ bankName, cardType, cardNo, bankLogoUrl }: Props) {
  return (
    <View style={UnionPayStyle.itemMainContainer}>
      <HeadPicture address={bankLogoUrl} size={46} fallback={bank} style={UnionPayStyle.itemImage} />
      <View style={UnionPayStyle.itemSubContainer}>
        <Text style={styles.name}>{bankName}</Text>
        <Text style={styles.type}>{cardType ?? ""}</Text>
        <Text numberOfLines={1} style={styles.number}>
          {`****  ****  ****  ${lastFour(cardNo)}`}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  name: { fontSize: 16, color: "white" },
  type: { marginTop: 4, fontSize: 12, color: "white" },
  number: { marginTop: 12, fontSize: 16, color: "white" },
});

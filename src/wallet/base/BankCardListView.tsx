import { useState } from "react";
import { ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { colours } from "../../common/colours";
import type { BankCard } from "./BankCard";
import { BankCardPayCell } from "./BankCardPayCell";

interface Props {
  bankCardData: BankCard[];
  /** The place of the card that is checked at first. Like the cards it is read once, when the list is created. */
  choosePos?: number;
  chooseBankCard(card: BankCard): void;
  style?: StyleProp<ViewStyle>;
}

/** The cards to pay with, one of them checked. Header and rows are each 44 high. */
export function BankCardListView({ bankCardData, choosePos = 0, chooseBankCard, style }: Props) {
  const [cards] = useState(bankCardData);
  const [current, setCurrent] = useState(cards[choosePos]?.orderId);
  const choose = (card: BankCard) => {
    setCurrent(card.orderId);
    return chooseBankCard(card);
  };
  return (
    <ScrollView style={style}>
      <View style={styles.header}>
        <Text style={styles.limit}>单笔限额1000.00元</Text>
      </View>
      {cards.map(card => (
        <BankCardPayCell
          key={card.orderId}
          bankName={card.bankName}
          cardType={card.cardType}
          cardNo={card.bankCardNo}
          bankShortName={card.bankShortName}
          bankLogoUrl={card.logoUrl}
          checked={card.orderId === current}
          onPress={() => choose(card)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  header: { height: 44, justifyContent: "center", paddingHorizontal: 15 },
  limit: { fontSize: 14, color: colours.grey },
});

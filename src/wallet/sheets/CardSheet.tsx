import { StyleSheet, Text } from "react-native";
import { RowLine } from "../../common/rows/RowLine";
import { THEME } from "../../common/Theme";
import { Touch } from "../../common/Touch";
import type { BankCard } from "../base/BankCard";
import { BankCardListView } from "../base/BankCardListView";
import { PaySheet } from "./PaySheet";

interface Props {
  visible: boolean;
  cards: BankCard[];
  /** The card that is checked when the sheet opens. */
  current?: BankCard;
  chooseCard(card: BankCard): void;
  addCard(): void;
  close(): void;
}

/** The sheet in which the resident chooses the bank card to pay with. It knows nothing of what is paid. */
export function CardSheet({ visible, cards, current, chooseCard, addCard, close }: Props) {
  return (
    <PaySheet visible={visible} title="请选择支付银行卡" close={close}>
      <BankCardListView
        bankCardData={cards}
        choosePos={cards.findIndex(({ orderId }) => orderId === current?.orderId)}
        chooseBankCard={chooseCard}
        // Header and rows are 44 high. Half a third row shows that there are more to scroll to.
        style={{ flexGrow: 0, height: 44 * Math.min(cards.length + 1, 3.5) }}
      />
      <RowLine />
      <Touch style={styles.add} onPress={addCard}>
        <Text style={styles.addText}>+ 添加银行卡</Text>
      </Touch>
    </PaySheet>
  );
}

const styles = StyleSheet.create({
  add: { height: 50, justifyContent: "center", alignItems: "center" },
  addText: { fontSize: 15, color: THEME.colorStyle.focusTextColor },
});

/*
 * Shows the cards in a sheet at the bottom of the screen, with a row for adding one. It holds no
 * state: the owner decides through visible whether it is open, and each tap is only reported
 * through a callback. The checked row is found by comparing orderId with that of the current card.
 */
import { Image, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { ModalFrame } from "../../common/layers/ModalFrame";
import { makeStyles } from "../../common/perDevice";
import { RowLine } from "../../common/rows/RowLine";
import { ScreenUtil } from "../../common/ScreenUtil";
import { THEME } from "../../common/Theme";
import { Touch } from "../../common/Touch";
import closeIcon from "../../images/ic_close.png";
import type { BankCard } from "../base/BankCard";
import { BankCardListView } from "../base/BankCardListView";

interface Props {
  visible: boolean;
  /**
   * They set the sheet's height: one card gives 44 * 2 = 88, two give 132, and from three on it
   * stays at 44 * 3.5 = 154 and the rows scroll.
   */
  cards: BankCard[];
  /** The card that is checked when the sheet opens. */
  current?: BankCard;
  /**
   * Reports the tapped card and nothing else. The sheet stays open until the owner sets visible to
   * false, which leaves the owner time to show the new check mark.
   */
  chooseCard(card: BankCard): void;
  /**
   * The owner has to close the sheet here too, if the next screen isn't to open with it still
   * showing.
   */
  addCard(): void;
  /**
   * The cross, a tap outside and the back key all end here, so the owner can't tell them apart.
   */
  close(): void;
}

/** The sheet in which the resident chooses the bank card to pay with. It knows nothing of what is paid. */
export function CardSheet({ visible, cards, current, chooseCard, addCard, close }: Props) {
  // Cards are compared by orderId and not as objects, since a reloaded list holds new objects for
  // the same cards. Without a current card, or with one that is no longer in the list, the
  // position is -1, which is no row.
  return (
    <ModalFrame
      visible={visible}
      dim={colours.shade}
      animationType="fade"
      style={styles.layer}
      onOutsideTap={close}
      onBackKey={close}
    >
      <View style={styles.sheet}>
        <View style={styles.header}>
          <Text style={styles.title}>请选择支付银行卡</Text>
          <Touch accessibilityLabel="关闭" hitSlop={12} style={styles.close} onPress={close}>
            <Image source={closeIcon} style={styles.closeIcon} />
          </Touch>
        </View>
        <RowLine />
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
      </View>
    </ModalFrame>
  );
}

/**
 * The cross is placed absolutely, so it takes no room in the header and the title stays centred
 * over the full width.
 */
const styles = makeStyles(() => ({
  layer: { justifyContent: "flex-end" },
  sheet: { alignSelf: "stretch", paddingBottom: ScreenUtil.getTabBarBottom(), backgroundColor: "white" },
  header: { height: 50, justifyContent: "center", alignItems: "center" },
  title: { fontSize: 16, color: THEME.colorStyle.textColor },
  close: { position: "absolute", right: 15 },
  closeIcon: { width: 16, height: 16 },
  add: { height: 50, justifyContent: "center", alignItems: "center" },
  addText: { fontSize: 15, color: THEME.colorStyle.focusTextColor },
}));

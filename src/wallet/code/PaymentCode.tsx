/*
 * Shows a payment code for one bank card and lets the resident renew it or change the card.
 * Loading goes in two steps: the cards first, then a code for the first of them. After that,
 * PaymentCodes holds what is shown, a card together with its code, and the state here only says
 * whether the sheet is open. The host's events come in from outside: one opens the record of a
 * payment, the other closes the sheet.
 */
import { createRef, type ReactNode } from "react";
import { Image, ScrollView, StyleSheet, Text, View } from "react-native";
import { QrCodeView } from "../../common/codes/QrCodeView";
import { Loaded } from "../../common/Loaded";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import type { Refused } from "../../common/Requests";
import { parsed } from "../../common/replies";
import { UnionPayStyle } from "../../common/styles/UnionPayStyle";
import { THEME } from "../../common/Theme";
import { Touch } from "../../common/Touch";
import { NetworkErrorView } from "../../common/views/NetworkErrorView";
import arrow from "../../images/close_more.png";
import { AddCardGate } from "../base/AddCardGate";
import { type BankCard, lastFour } from "../base/BankCard";
import { NoCards } from "../base/NoCards";
import { cardList } from "../base/requests";
import payCodeMark from "../images/payCodeMark.png";
import renewCode from "../images/renewCode.png";
import { CardSheet } from "../sheets/CardSheet";
import { BarCodeView } from "./BarCodeView";
import { PaymentCodes } from "./PaymentCodes";
import { requestCode } from "./requestCode";

interface PaymentCodeParams extends Params {
  userId: string;
  /**
   * Goes into each request for a code, while the card list is asked for with userId.
   */
  xid: string;
}

/** A code on the resident's phone, which a shop scans to charge a bank card. */
export class PaymentCode extends CommunityBasePage<PaymentCodeParams, { choosing: boolean }> {
  override titleLabel = { title: "付款码" };
  override state = { choosing: false };

  /**
   * Has to stand above the two fields that follow: class fields are set in order, and both read it
   * while they are being created.
   */
  private readonly refused = (answer: Refused): void => this.tell(answer);
  private readonly cards = new Loaded<BankCard[]>(() => cardList(this.params.userId), this.refused);
  /**
   * The params are read inside the function, at each request, and not when the field is created.
   */
  private readonly codes = new PaymentCodes(card => requestCode(this.params.xid, card), this.refused);
  private readonly gate = createRef<AddCardGate>();

  override componentDidMount(): void {
    super.componentDidMount();
    this.load();
    // The listeners belong to the screen's life and not to one code, so they stay through every
    // renewal.
    this.life.listen("scanPayComplete", payload => this.openRecord(payload));
    // Only the sheet is closed; the code on screen and its card stay as they are.
    this.life.listen("unionPayCodeLogOut", this.closeChooser);
  }

  /**
   * Also the retry after a failed card list and the reload after a card was added. The wait covers
   * both steps, as loadCards awaits the code too.
   */
  private readonly load = (): Promise<void> => this.waitFor(this.loadCards());

  private async loadCards(): Promise<void> {
    await this.cards.load();
    // The default covers cards that were never loaded, and an empty list leaves first undefined as
    // well.
    const { data: [first] = [], hasFailed } = this.cards;
    // No code is requested without a card, nor after a failed load, even if cards from an earlier
    // one are at hand.
    if (first && !hasFailed) await this.codes.renew(first);
  }

  /** The host tells of every payment by code; only one with a code from here belongs to this screen. */
  private openRecord(payload: string): void {
    // The payload is text from the host. If nothing can be parsed from it, the empty object leads
    // to the return below. The cast checks nothing at run time, so String gives hasShown a text
    // even if payCode is a number or is absent.
    const { payCode, orderNo } = (parsed(payload) ?? {}) as { payCode?: unknown; orderNo?: string };
    // Asks about codes that have been shown, not just the current one: a shop may have scanned a
    // code right before it was renewed, and its payment still belongs here.
    if (!orderNo || !this.codes.hasShown(String(payCode))) return;
    const { keyPage } = this.params;
    this.openScreen("PayRecordDetailScene", { keyPage, orderNo, isScanUnionPay: true });
  }

  /** A new code, for another card if one is given. The one that is shown can be used until then. */
  private readonly renew = (card?: BankCard): Promise<void> => this.waitFor(this.codes.renew(card), false);

  private readonly openChooser = (): void => this.setState({ choosing: true });
  private readonly closeChooser = (): void => this.setState({ choosing: false });

  private readonly choose = (card: BankCard): void => {
    // First the check mark is seen to move.
    this.life.after(100, () => {
      // The sheet closes without waiting for the new code. If the request is refused, the old card
      // and code are still shown beneath.
      this.closeChooser();
      this.renew(card);
    });
  };

  private readonly addCard = (): void => {
    // Closed first, so that the sheet isn't open when the resident comes back from adding a card.
    this.closeChooser();
    // AddCardPage calls this whenever it closes, whether or not a card was bound. So the cards are
    // loaded again each time, and the code is then requested for the first of them.
    const afterAddRefresh = this.life.whileOpen((closed: boolean) => closed && this.load());
    this.openScreen("AddCardPage", { afterAddRefresh });
  };

  override renderView(): ReactNode {
    const { data, hasFailed } = this.cards;
    // Without cards there is either the retry view or, while the first load is still running,
    // nothing at all.
    if (!data) return hasFailed && <NetworkErrorView _clickToRefresh={this.load} />;
    return (
      <>
        {data.length > 0 ? (
          this.renderCode(data)
        ) : (
          <NoCards hint="使用扫一扫付款服务前，请先添加银行卡" addCard={() => this.gate.current?.addCard()} />
        )}
        <AddCardGate ref={this.gate} page={this} reload={this.load} />
      </>
    );
  }

  private renderCode(cards: BankCard[]): ReactNode {
    // Card and code are taken from one object, so the card named below the code is the one that it
    // charges.
    const { shown } = this.codes;
    // Nothing is drawn until the first request for a code has left something to show. An entry
    // whose code is empty does count: the card is named, and a retry stands in the code's place.
    if (!shown) return null;
    const { card, code } = shown;
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View style={UnionPayStyle.payCodeSubContainer}>
          {code ? (
            <>
              <BarCodeView code={code} style={UnionPayStyle.payCodeBarCode} />
              <Text style={UnionPayStyle.payCodeText}>{code}</Text>
              <QrCodeView code={code} size={150} mark={payCodeMark} />
            </>
          ) : (
            <NetworkErrorView _clickToRefresh={this.renew} />
          )}
          <Touch style={UnionPayStyle.payCodeCardContainer} onPress={this.openChooser}>
            <Text numberOfLines={1} style={[UnionPayStyle.payCodeCardText, styles.card]}>
              使用{card.bankName}（{lastFour(card.bankCardNo)}）付款
            </Text>
            <Image source={arrow} />
          </Touch>
        </View>
        <Touch style={UnionPayStyle.payCodeRefresh} onPress={() => this.renew()}>
          <Image source={renewCode} />
          <Text style={UnionPayStyle.payCodeRefreshText}>刷新付款码</Text>
        </Touch>
        <CardSheet
          visible={this.state.choosing}
          cards={cards}
          current={card}
          chooseCard={this.choose}
          addCard={this.addCard}
          close={this.closeChooser}
        />
      </ScrollView>
    );
  }
}

/**
 * The card's line may shrink, so a long bank name is cut to one line and the arrow beside it keeps
 * its room.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: THEME.colorStyle.focusTextColor },
  content: { alignItems: "center" },
  card: { flexShrink: 1 },
});

/*
 * Takes a scanned order from the chosen card to a finished payment. The Checkout holds the cards,
 * the coupons and the price, while the state tells only which sheet is open. A tap on the button
 * runs `_onConfirm`, which opens the password sheet; the digits go to `_inputFinish`, which sends
 * `checkout.payment` through `payScanned` and then opens the record or shows a message. `paying`
 * and `paidAs` keep the same order from being sent again while it is under way or once it is paid.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { mayPay } from "../../common/payment/payTwice";
import { any200, NO_REPLY } from "../../common/Requests";
import { THEME } from "../../common/Theme";
import { Touch } from "../../common/Touch";
import { type BankCard, lastFour } from "../base/BankCard";
import { CardSheet } from "../sheets/CardSheet";
import { PasswordSheet } from "../sheets/PasswordSheet";
import { PaySheet } from "../sheets/PaySheet";
import { AlertPreferentialView } from "./AlertPreferentialView";
import { Checkout } from "./Checkout";
import { CouponRows } from "./CouponRows";
import { PayeeLine } from "./PayeeLine";
import { payScanned, paysForScanned } from "./payScanned";
import type { ScanPayCoupon } from "./ScanPayCoupon";
import type { ScanPayParams } from "./ScanPayParams";

interface CheckoutParams extends ScanPayParams {
  /** In yuan, as it was typed. */
  money: string;
  remark?: string;
  /**
   * Not empty when TransferInput opens this screen, which leads to binding a card if there is
   * none.
   */
  banklist: BankCard[];
}

interface State {
  /**
   * One field serves three sheets, so no two can be open together; undefined closes them all.
   */
  sheet?: "cards" | "password" | "coupons";
}

/** Pays a scanned merchant with one of the resident's cards. */
export class TransferAccounts extends CommunityBasePage<CheckoutParams, State> {
  override titleLabel = { title: "付款" };
  override state: State = {};

  private readonly checkout = new Checkout(this.params, this.params.money, this.params.banklist, refused =>
    this.tell(refused),
  );
  /**
   * True while a payment is under way. A plain field counts at once, whereas state would change
   * only with a later render and let a quick second tap through.
   */
  private paying = false;
  /** The serial of the payment that has been made: the order can't be paid again. */
  private paidAs?: string;
  /**
   * Cancels the follow-up of a card choice that is still waiting; does nothing until a card has
   * been chosen.
   */
  private stopSwitching = () => {};

  override componentDidMount(): void {
    super.componentDidMount();
    this.afterOpening(this.findCoupons);
    // Digits typed so far go with the sheet, because PasswordSheet keeps its entry mounted only
    // while it is visible.
    this.life.listen("unionPayCodeLogOut", this.closeSheet);
  }

  protected override stackHeader() {
    return { ownBack: true };
  }

  /** Back to the amount, although the host opened this function. Whoever pays has to see what came of it. */
  override _handleBackPress(): void {
    if (!this.paying) this.closeScreen();
  }

  private readonly closeSheet = (): void => this.setState({ sheet: undefined });
  private readonly openCards = (): void => this.setState({ sheet: "cards" });
  private readonly openCoupons = (): void => this.setState({ sheet: "coupons" });

  private readonly findCoupons = (): Promise<void> => this.waitFor(this.checkout.findCoupons());
  private readonly reloadCards = (): Promise<boolean> => this.waitFor(this.checkout.reloadCards());

  /**
   * An order that is paid opens its record, a chosen card leads to the password, and without a
   * card the list is loaded again. A card which that brings is only shown, and waits for another
   * tap. Binding a card opens only if the list came, still gives no card, and this screen is in
   * front: the resident may have gone back meanwhile.
   */
  private readonly _onConfirm = async (): Promise<void> => {
    if (this.paying) return;
    const { card } = this.checkout;
    if (this.paidAs) this._gotoPayRecordDetail(this.paidAs);
    else if (card) {
      // `mayPay` can ask first whether the same merchant is to be paid again; the sheet opens only
      // on a yes.
      if (await mayPay(this, paysForScanned(this.params))) this.setState({ sheet: "password" });
    } else if ((await this.reloadCards()) && !this.checkout.card && this.props.navigation.isFocused())
      this._goToBindCard();
  };

  private readonly _inputFinish = async (password: string): Promise<void> => {
    // Read once, and `payScanned` takes it apart as soon as it is called, so choosing another card
    // or coupon while the password is being encrypted doesn't change what is sent.
    const { payment } = this.checkout;
    this.closeSheet();
    if (!payment || this.paying) return;
    // Set before anything is awaited. From here on the button, a second entry and the back key are
    // turned away until the outcome is known.
    this.paying = true;
    const outcome = await this.waitFor(payScanned(this.life, payment, password));
    this.paying = false;
    // Nothing was sent in this case, so the order is still open and can be confirmed again.
    if (!outcome) return this.showToast(NO_REPLY);
    const { state, desc, reply } = outcome;
    if (state === "paid") {
      // Kept before the record opens: whoever comes back and confirms sees this record instead of
      // the password sheet.
      this.paidAs = String(reply?.data?.transSeq);
      return this._gotoPayRecordDetail(this.paidAs);
    }
    // Refusals and unknown results both get here. A code such as 500 then leaves the screen. A
    // lost answer, an empty code or a 200 without a payment keeps it open, so the resident can try
    // again.
    this.showToast(desc);
    // A refused order can't be paid any more, whatever has become of its money.
    if (reply?.code && !any200(reply)) this.stepBack();
  };

  /**
   * `orderNo` is the `transSeq` from the answer to the payment, not the one that came with the
   * scanned order.
   */
  private _gotoPayRecordDetail(orderNo: string): void {
    const { keyPage } = this.params;
    this.openScreen("PayRecordDetailScene", { keyPage, orderNo, isScanUnionPay: true, banklist: null });
  }

  /**
   * The card counts at once, but the next step waits 100 ms. Then the sheet closes and paying goes
   * on as if the button had been tapped.
   */
  private readonly _updateCurrentBankCard = (card: BankCard): void => {
    this.checkout.choose(card);
    // A second choice within the 100 ms replaces the first; otherwise both would go on and the
    // coupons would be asked for twice.
    this.stopSwitching();
    // First the check mark is seen to move.
    this.stopSwitching = this.life.after(100, () => {
      // If the sheet was closed during the wait, the card stays chosen but no password is asked
      // for.
      if (this.state.sheet === "cards") {
        this.closeSheet();
        this._onConfirm();
      }
      // Needed in either case, since coupons belong to a card and the card has changed.
      this.findCoupons();
    });
  };

  private readonly _choosePreferentialWay = (coupon: ScanPayCoupon): void => {
    this.checkout.useCoupon(coupon);
    this.closeSheet();
  };

  private readonly _goToBindCard = (): void => {
    this.closeSheet();
    // Loads the cards again only when called with true, which also happens if the resident comes
    // back without adding one.
    const needRefresh = this.life.whileOpen((closed: boolean) => closed && this.reloadCards());
    this.openScreen("AddCardPage", { needRefresh });
  };

  private readonly _forgetPasswordClick = (): void => {
    this.closeSheet();
    this.openScreen("CheckIdByPhone", { payCheckForget: true });
  };

  override renderView(): ReactNode {
    const { mchntNm, money } = this.params;
    // Undefined after the cards couldn't be reloaded; the line that names the card and offers
    // another is then left out.
    const { card } = this.checkout;
    return (
      <ScrollView>
        <PayeeLine name={mchntNm} end=" 付款" />
        <View style={styles.form}>
          <Text style={styles.label}>转账金额</Text>
          <Text style={styles.sum}>
            <Text style={styles.yuan}>¥ </Text>
            {money}元
          </Text>
          <CouponRows checkout={this.checkout} choose={this.openCoupons} retry={this.findCoupons} />
        </View>
        <ActionButton text="付款" style={styles.button} onPress={this._onConfirm} />
        {card && (
          <View style={styles.card}>
            <Text style={styles.cardText}>
              {`使用${card.bankName ?? ""}  (${lastFour(card.bankCardNo)})  付款，`}
            </Text>
            <Touch hitSlop={12} onPress={this.openCards}>
              <Text style={styles.change}>更换</Text>
            </Touch>
          </View>
        )}
        {this.renderSheets()}
      </ScrollView>
    );
  }

  private renderSheets(): ReactNode {
    // The coupon list is 44 high per row up to three rows: two coupons take 88, five take 132 and
    // scroll. The `selected` flag goes on copies, so the checkout's own coupons stay as they are.
    const { cards, card, coupons, coupon, realMoney } = this.checkout;
    const { sheet } = this.state;
    return (
      <>
        <CardSheet
          visible={sheet === "cards"}
          cards={cards}
          current={card}
          chooseCard={this._updateCurrentBankCard}
          addCard={this._goToBindCard}
          close={this.closeSheet}
        />
        <PasswordSheet
          visible={sheet === "password"}
          sum={realMoney}
          inputFinish={this._inputFinish}
          forgotPassword={this._forgetPasswordClick}
          close={this.closeSheet}
        />
        <PaySheet visible={sheet === "coupons"} title="请选择优惠券" close={this.closeSheet}>
          <AlertPreferentialView
            bankCardData={coupons.map(one => ({ ...one, selected: one.ticketId === coupon?.ticketId }))}
            choosePreferentialWay={this._choosePreferentialWay}
            style={{ flexGrow: 0, height: 44 * Math.min(coupons.length, 3) }}
          />
        </PaySheet>
      </>
    );
  }
}

const { textColor, focusTextColor } = THEME.colorStyle;

const styles = StyleSheet.create({
  form: { paddingHorizontal: 15, backgroundColor: "white" },
  label: { marginTop: 15, fontSize: 14, color: textColor },
  sum: { marginVertical: 15, fontSize: 32, color: textColor },
  yuan: { fontSize: 28 },
  button: { margin: 15 },
  card: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", marginHorizontal: 15 },
  cardText: { fontSize: 14, color: textColor },
  change: { fontSize: 14, color: focusTextColor },
});

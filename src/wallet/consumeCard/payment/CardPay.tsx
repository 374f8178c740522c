/*
 * Takes an amount and a remark and pays the card's merchant once the resident has entered the
 * payment password. The button freezes both into an order, after checks of the input, of an
 * earlier payment that may still be open, of the password's existence and of the tries left; then
 * the sheet opens. The sheet hands the password to requestPay, which has it checked and charges
 * only if it passes. The outcome leads to the result screen, to the recharge or to a toast. What
 * is typed and what is being paid are kept apart throughout.
 */
import { createRef, type ReactNode } from "react";
import { Image, Keyboard, ScrollView, Text, TextInput, View } from "react-native";
import { ActionButton } from "../../../common/buttons/ActionButton";
import { colours } from "../../../common/colours";
import { systemAlert } from "../../../common/dialogs/SystemAlert";
import type { Params } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { purchase } from "../../../common/payment/paidThings";
import { mayPay } from "../../../common/payment/payTwice";
import { RowLine } from "../../../common/rows/RowLine";
import { TextField } from "../../../common/TextField";
import { Touch } from "../../../common/Touch";
import { NetworkManager } from "../../../host/NetworkManager";
import clearIcon from "../../../images/ic_clear.png";
import { device } from "../../../phone/device";
import { hasNoPassword, type PayPasswordState, passwordState } from "../../base/requests";
import { amountFault, cleanAmount, isNumeric, NOT_A_NUMBER } from "../amount";
import { CardRechargeAndPayResultType } from "../CardRechargeAndPayResultType";
import { CardStyles } from "../CardStyles";
import { LOW_BALANCE, payWithCard } from "../requests";
import { withData } from "../withData";
import { CardPayPasswordSheet } from "./CardPayPasswordSheet";
import { type ConsumeCard, firstCard } from "./ConsumeCardInfo";
import { checkPassword, type PasswordTries, triesLeft } from "./passwordTries";
import { isStorable } from "./remark";

interface CardPayParams extends Params {
  xid: string;
  userId: string;
  cosumeCardJsonStr?: string;
}

const NO_CARD = "后台数据异常，请稍后重试";
const leave = () => NetworkManager.closeCurrentPage("true");

/** Pays a merchant from the balance of the consume card. */
export class CardPay extends CommunityBasePage<CardPayParams, { payMoney: string }> {
  override titleLabel = { title: "付款" };
  override state = { payMoney: "" };

  /**
   * Read once from the params. Without a usable card the form isn't drawn, and only the navigation
   * bar shows.
   */
  private readonly card = firstCard(this.params.cosumeCardJsonStr);
  private readonly sheet = createRef<CardPayPasswordSheet>();
  private readonly content = createRef<ScrollView>();
  /**
   * Kept out of the state because nothing drawn depends on it: its field holds its own text.
   */
  private remark = "";
  /** What the password sheet asks to pay. Nothing typed later changes it. */
  private order = { money: "", remark: "" };

  /** The host has no tab bar beneath this screen, so none is hidden. */
  override componentDidMount(): void {
    if (this.params.cosumeCardJsonStr && !this.card) this.showToast(NO_CARD);
    // The remark and the button stay in sight above the keyboard.
    const scroll = (y: number) => this.content.current?.scrollTo({ y: Math.max(y, 0), animated: true });
    // With a keyboard of 300 on a screen 667 high the content moves up by 300 + 345 - 603 = 42. On
    // one 844 high the sum is -135, which becomes 0.
    const listeners = [
      Keyboard.addListener("keyboardWillShow", ({ endCoordinates }) =>
        scroll(endCoordinates.height + 345 - (device().height - 64)),
      ),
      Keyboard.addListener("keyboardWillHide", () => scroll(0)),
    ];
    // Keyboard listeners outlive a screen unless they are removed, and would go on scrolling for
    // one that is closed.
    this.life.whenClosed(() => {
      for (const listener of listeners) listener.remove();
    });
  }

  /**
   * Refused text leaves the state as it was, and the field, which shows the state, goes back to
   * it: "12.5." becomes "12.5" again.
   */
  private readonly typeAmount = (text: string): void => {
    if (isNumeric(text)) this.setState({ payMoney: cleanAmount(text) });
    else this.showToast(NOT_A_NUMBER);
  };

  private readonly pay = async (): Promise<void> => {
    // Copied before the first wait, since the fields can still be edited while the answers below
    // are on their way.
    const order = { money: this.state.payMoney, remark: this.remark };
    const fault =
      amountFault(order.money) ??
      (isStorable(order.remark) ? undefined : "备注中不能包含有特殊字符，请重新输入");
    if (fault) return this.showToast(fault);
    Keyboard.dismiss();
    // Comes before the password questions, so a resident who decides against paying twice is asked
    // nothing more.
    if (!(await mayPay(this, this.paysFor))) return;
    const { userId, xid } = this.params;
    const wallet = await this.waitFor(withData(passwordState(userId)));
    if (!wallet.ok) return this.tell(wallet);
    if (!wallet.data.isPayPasswordExist) return this.offerPassword(wallet.data);
    const tries = await this.waitFor(triesLeft(xid));
    if (!tries.ok) return this.tell(tries);
    // No tries left: the sheet would be of no use, so the reset is offered at once.
    if (!tries.data.errNumPass) return this.tellLocked(tries.data);
    // Set only when every check has passed, together with the sheet, so that the sum shown and the
    // sum charged are one.
    this.order = order;
    this.sheet.current?.show(order.money);
  };

  /**
   * Names the merchant and not the amount, so a payment with an unknown outcome raises the
   * question for any other sum there too.
   */
  private get paysFor(): string[] {
    return [purchase(this.card?.merchantId ?? "")];
  }

  private offerPassword(wallet: PayPasswordState): void {
    const hasPayPwd = hasNoPassword(wallet) ? null : 1;
    const setPassword = () => this.openScreen("PayPasswordSet", { title: "设置支付密码", hasPayPwd });
    systemAlert({
      message: "您还未设置支付密码",
      buttons: [{ text: "暂不" }, { text: "设置", onPress: setPassword }],
    });
  }

  private tellLocked({ maxErrNum }: PasswordTries): void {
    systemAlert({
      message: `连错${maxErrNum}次，请重置支付密码后进行交易`,
      buttons: [
        { text: "暂不", onPress: leave },
        { text: "重置", onPress: this.forgetPassword },
      ],
    });
  }

  /**
   * Used by the sheet and by the alert about too many wrong passwords, so the sheet may not be
   * open when it is told to go.
   */
  private readonly forgetPassword = (): void => {
    this.openScreen("PayPasswordSet", { title: "设置支付密码", hasPayPwd: 1 });
    this.sheet.current?.disappear();
  };

  private readonly requestPay = async (password: string): Promise<void> => {
    const check = await this.waitFor(checkPassword(this.params.userId, password));
    // Nothing was sent, and no try is lost: the last digit can be typed again.
    if (!check.ok && check.unsent) return undefined;
    // Charging needs both a good answer and a password that passed; the password itself isn't
    // handed on.
    if (check.ok && check.data.pwdPass) return this.charge();
    // From here the entry was wrong or its check failed, so the digits are emptied for a new try
    // while the sheet stays open.
    this.sheet.current?.clearPassword();
    if (!check.ok) this.tell(check);
    else if (check.data.errNumPass) this.showToast("密码错误，请重新输入");
    else this.tellLocked(check.data);
    return undefined;
  };

  /**
   * Pays the frozen order, not what the fields hold now. The sheet goes away whatever the outcome,
   * before the next screen, alert or toast appears.
   */
  private async charge(): Promise<void> {
    const { card } = this;
    if (!card) return this.showToast(NO_CARD);
    const { money, remark } = this.order;
    const { cardId, merchantId } = card;
    // The typed text becomes a number here, "12.5" being sent as 12.5. The ids of the card and
    // merchant come after the params and so win over any of the same name.
    const payment = { ...this.params, cardId, merchantId, amount: Number(money), remark };
    const { state, desc, reply } = await this.waitFor(payWithCard(this.life, this.paysFor, payment));
    this.sheet.current?.disappear();
    if (state === "paid") {
      const { balance: remainMoney, orderNo } = reply?.data ?? {};
      const currentResultType = CardRechargeAndPayResultType.CardPaySuccessType;
      this.openScreen("CardRechargeAndPayResult", {
        operateMoney: money,
        remainMoney,
        orderNo,
        currentResultType,
      });
    } else if (String(reply?.code) === LOW_BALANCE) this.offerRecharge(card);
    else {
      // The money may be gone: whoever pays again types the amount again, and is asked.
      if (state === "unknown") this.setState({ payMoney: "" });
      // Shown for a refused payment as well as an unknown one, but a refused one keeps its amount
      // for another try.
      this.showToast(desc);
    }
  }

  /**
   * Hands the card on to the recharge, so that the money goes to the card that was short of it.
   */
  private offerRecharge({ cardId, cardName }: ConsumeCard): void {
    systemAlert({
      message: "余额不足，付款失败",
      buttons: [
        { text: "取消", onPress: leave },
        { text: "立即充值", onPress: () => this.openScreen("CardRechargeCenter", { cardId, cardName }) },
      ],
    });
  }

  override renderView(): ReactNode {
    return (
      <>
        {this.navigationView()}
        {this.card && this.renderForm(this.card)}
      </>
    );
  }

  private renderForm({ merchantName, cardName }: ConsumeCard): ReactNode {
    const { payMoney } = this.state;
    return (
      <>
        <ScrollView ref={this.content} automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
          <Text style={CardStyles.payee}>向{merchantName}付款</Text>
          <View style={CardStyles.form}>
            <Text style={CardStyles.text}>付款金额</Text>
            <View style={CardStyles.amountLine}>
              <Text style={CardStyles.currency}>¥</Text>
              <TextInput
                accessibilityLabel="付款金额"
                style={CardStyles.amountField}
                value={payMoney}
                placeholder="0.00"
                placeholderTextColor={colours.greySoft}
                keyboardType="numeric"
                maxLength={7}
                onChangeText={this.typeAmount}
              />
              {payMoney !== "" && (
                <Touch accessibilityLabel="清空" hitSlop={12} onPress={() => this.setState({ payMoney: "" })}>
                  <Image source={clearIcon} style={CardStyles.clear} />
                </Touch>
              )}
            </View>
            <RowLine />
            <TextField
              accessibilityLabel="备注"
              style={CardStyles.remarkField}
              placeholder="备注（30字以内）"
              placeholderTextColor={colours.grey}
              multiline
              maxLength={30}
              onChangeText={text => {
                // Doesn't redraw the screen; pay reads the latest text when the button is pressed.
                this.remark = text;
              }}
            />
          </View>
          <ActionButton
            text="付款"
            disabled={payMoney === ""}
            style={[CardStyles.button, payMoney === "" && CardStyles.greyButton]}
            onPress={this.pay}
          />
        </ScrollView>
        <CardPayPasswordSheet
          ref={this.sheet}
          cardName={cardName}
          requestPay={this.requestPay}
          forgetPassword={this.forgetPassword}
        />
      </>
    );
  }
}

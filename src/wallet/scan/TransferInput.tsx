/*
 * Asks how much the scanned merchant gets, and opens the checkout with that amount, a remark and
 * the wallet's cards. The wallet is loaded after the screen has opened, and its result decides
 * between the form, an error view with a retry and a hint to add a card. `_onConfirm` checks the
 * amount before the wallet, and `_goToBindCard` wants a pay password before a card. The screens
 * opened for those two report back through `reload`, which loads the wallet anew.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, Text, TextInput, View } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { colours } from "../../common/colours";
import { ConfirmDialog } from "../../common/dialogs/ConfirmDialog";
import { Loaded } from "../../common/Loaded";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { RowLine } from "../../common/rows/RowLine";
import { TextField } from "../../common/TextField";
import { THEME } from "../../common/Theme";
import { NetworkErrorView } from "../../common/views/NetworkErrorView";
import { NoCards } from "../base/NoCards";
import { fixedAmount, typedAmount } from "./amountText";
import { PayeeLine } from "./PayeeLine";
import { payingWallet } from "./payingWallet";
import type { ScanPayParams } from "./ScanPayParams";

interface State {
  /**
   * In yuan, kept as text so that a half-typed amount such as "0." stays in the field as it is.
   */
  moneyText: string;
  remarkText: string;
  isDialogVisible: boolean;
}

/** How much the merchant gets whose code the resident has scanned. */
export class TransferInput extends CommunityBasePage<ScanPayParams, State> {
  override titleLabel = { title: "付款" };
  /**
   * A code that fixes 1999 fen starts the field with "19.99"; without a sum it starts empty and
   * shows the placeholder.
   */
  override state: State = {
    moneyText: fixedAmount(this.params.amount),
    remarkText: "",
    isDialogVisible: false,
  };

  /**
   * `data` and `hasFailed` are looked at together below, as cards from an earlier load may still
   * be there when a later one fails.
   */
  private readonly wallet = new Loaded(payingWallet, refused => this.tell(refused));

  override componentDidMount(): void {
    super.componentDidMount();
    this.afterOpening(this.load);
  }

  protected override stackHeader() {
    return { ownBack: true };
  }

  private readonly load = (): Promise<void> => this.waitFor(this.wallet.load());
  /**
   * Shared by the card and the password screens; a call with false changes nothing.
   */
  private readonly reload = this.life.whileOpen((closed: boolean) => closed && this.load());

  /**
   * Stops at the first thing that is lacking, so a tap gives one message or opens one screen at
   * most.
   */
  private readonly _onConfirm = (): unknown => {
    const { moneyText: money, remarkText: remark } = this.state;
    if (!money) return this.showToast("请输入付款金额");
    // "0.00" isn't empty and gets past the check above, but its number is 0 and it ends here;
    // "0.29" passes. The negated comparison turns NaN away as well.
    if (!(Number(money) > 0)) return this.showToast("付款金额需要大于0元");
    const { data, hasFailed } = this.wallet;
    // The tap only serves as a retry here. Once the wallet has come, the resident has to confirm
    // again.
    if (!data || hasFailed) return this.load();
    // Either lack ends up in the same method, which finds out which of the two comes first.
    if (!data.hasPassword || data.cards.length === 0) return this._goToBindCard();
    const { keyPage } = this.params;
    return this.openScreen("TransferAccounts", { keyPage, money, remark, banklist: data.cards });
  };

  /**
   * Also called straight from the view for an empty wallet, so it checks for itself that the
   * wallet is loaded.
   */
  private readonly _goToBindCard = (): unknown => {
    const { data, hasFailed } = this.wallet;
    if (!data || hasFailed) return this.load();
    // The dialog explains the detour before the password screen opens.
    if (!data.hasPassword) return this.setState({ isDialogVisible: true });
    return this.openScreen("AddCardPage", { needRefresh: this.reload });
  };

  private readonly closeDialog = (): void => this.setState({ isDialogVisible: false });

  private readonly _goToSetPassword = (): void => {
    this.closeDialog();
    // `hasPayPwd` can be false outright, because the dialog opens only for a loaded wallet without
    // a password.
    this.openScreen("PayPasswordSet", { hasPayPwd: false, checkPayPassword: this.reload });
  };

  /**
   * The dialog stands beside the body, as it can be needed over the form and over the empty wallet
   * alike.
   */
  override renderView(): ReactNode {
    return (
      <>
        {this.renderBody()}
        <ConfirmDialog
          _dialogVisible={this.state.isDialogVisible}
          _dialogContent="请先设置支付密码后，再绑定银行卡。"
          _dialogRightBtnTitle="去设置"
          _dialogLeftBtnAction={this.closeDialog}
          _dialogRightBtnAction={this._goToSetPassword}
        />
      </>
    );
  }

  /**
   * Cards at hand win over a failed load, so the form isn't replaced by the error view. Before the
   * first result there are neither data nor a failure, and nothing is drawn.
   */
  private renderBody(): ReactNode {
    const { data, hasFailed } = this.wallet;
    if (data && data.cards.length > 0) return this.renderForm(data.hasPassword);
    if (hasFailed) return <NetworkErrorView _clickToRefresh={this.load} />;
    return data && <NoCards hint="使用扫一扫付款服务前，请先添加银行卡" addCard={this._goToBindCard} />;
  }

  /**
   * Without a password the button names the detour, but its handler stays the same.
   */
  private renderForm(hasPassword: boolean): ReactNode {
    // A fixed sum above 0 locks the field; a missing one gives NaN, which isn't above 0, and
    // leaves it open. Each change passes through `typedAmount`, so "1.234" is held as "1.23".
    const { mchntNm, amount } = this.params;
    const { moneyText, remarkText } = this.state;
    return (
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
        <PayeeLine name={mchntNm} end="付款" />
        <View style={styles.form}>
          <Text style={styles.label}>转账金额</Text>
          <View style={styles.amount}>
            <Text style={styles.yuan}>¥</Text>
            <TextInput
              accessibilityLabel="转账金额"
              placeholder="0.00"
              placeholderTextColor={colours.greyLight}
              keyboardType="numeric"
              maxLength={10}
              editable={!(Number(amount) > 0)}
              value={moneyText}
              onChangeText={text => this.setState({ moneyText: typedAmount(text) })}
              style={styles.sum}
            />
          </View>
          <RowLine />
          <TextField
            placeholder="备注（30字以内）"
            placeholderTextColor={colours.grey}
            multiline
            maxLength={30}
            returnKeyType="done"
            submitBehavior="blurAndSubmit"
            value={remarkText}
            onChangeText={text => this.setState({ remarkText: text })}
            style={styles.remark}
          />
        </View>
        <ActionButton
          text={hasPassword ? "确定" : "去绑卡"}
          style={styles.button}
          onPress={this._onConfirm}
        />
      </ScrollView>
    );
  }
}

const { textColor } = THEME.colorStyle;

const styles = StyleSheet.create({
  form: { paddingHorizontal: 15, backgroundColor: "white" },
  label: { marginTop: 15, fontSize: 14, color: textColor },
  amount: { flexDirection: "row", alignItems: "center", marginVertical: 10 },
  yuan: { marginRight: 8, fontSize: 28, color: textColor },
  sum: { flex: 1, minWidth: 0, height: 50, paddingVertical: 0, fontSize: 32, color: textColor },
  remark: { minHeight: 60, paddingVertical: 15, fontSize: 14, color: textColor, textAlignVertical: "top" },
  button: { margin: 15 },
});

import type { ReactNode } from "react";
import { ScrollView, Text, View } from "react-native";
import { ActionButton } from "../../../common/buttons/ActionButton";
import { ConfirmDialog } from "../../../common/dialogs/ConfirmDialog";
import type { Params } from "../../../common/Navigation";
import { oneAtATime } from "../../../common/oneAtATime";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { payAction } from "../../../common/payment/cashier/CashierOrders";
import type { Yuan } from "../../../common/payment/money";
import type { PayOrder } from "../../../common/payment/orders";
import { walletOutcome } from "../../../common/payment/outcome";
import { rechargeOfCard } from "../../../common/payment/paidThings";
import {
  beginTry,
  endPaid,
  giveUpTry,
  type PaymentTry,
  triesFor,
} from "../../../common/payment/paymentTries";
import { mayPay, payMore } from "../../../common/payment/payTwice";
import { PayConstants } from "../../../common/payment/payTypes";
import { fromHost } from "../../../common/Requests";
import { NetworkManager } from "../../../host/NetworkManager";
import { walletUser } from "../../base/identity";
import { cardList, passwordState, type WalletAnswer } from "../../base/requests";
import { amountFault, cleanAmount, isNumeric, NOT_A_NUMBER } from "../amount";
import { CardRechargeAndPayResultType } from "../CardRechargeAndPayResultType";
import { CardStyles } from "../CardStyles";
import { orderRecharge, transferDetail } from "../requests";
import { FREE, RechargeAmountSelector } from "./RechargeAmountSelector";
import { CurrentRechargeType, RechargeTypeSelector } from "./RechargeTypeSelector";

interface RechargeParams extends Params {
  xid: string;
  cardId: string;
  cardName: string;
}

/** An order keeps what its result shows: by then another one may be under way. */
interface Recharge {
  begun: PaymentTry;
  money: string;
  balance?: Yuan;
  /** What the resident has been shown; nothing yet while it is open. */
  credited?: boolean;
  /** 1: the resident says that they have paid. */
  clickAliModalBtn: 0 | 1;
}

interface State {
  chosen: string;
  typed: string;
  currentRechargeType: number;
  /** The order whose end the dialog waits for. */
  waiting?: Recharge;
}

const { CardRechargeSuccessType, CardRechargeFailedType } = CardRechargeAndPayResultType;
const { CurrentRechargeAliType } = CurrentRechargeType;
const FIRST_AMOUNT = "50";

/** Tops up the consume card. */
export class CardRechargeCenter extends CommunityBasePage<RechargeParams, State> {
  override titleLabel = { title: "充值中心" };
  override state: State = {
    chosen: FIRST_AMOUNT,
    typed: "",
    currentRechargeType: CurrentRechargeAliType,
  };

  private latest?: Recharge;
  private lastClickTime?: number;

  /** The host has no tab bar beneath this screen, so none is hidden. */
  override componentDidMount(): void {
    this.checkWallet();
  }

  /** A recharge doesn't need the wallet. But the resident hears at once when its services are out of reach. */
  private async checkWallet(): Promise<void> {
    const user = await this.life.until(walletUser());
    if (!user) return;
    const wallet = await this.waitFor(passwordState(user.userId));
    if (!wallet.ok) return this.tell(wallet);
    if (!wallet.data?.isPayPasswordExist || !wallet.data.isCardExist) return;
    const cards = await this.waitFor(cardList(user.userId));
    if (!cards.ok && cards.lost) this.tell(cards);
  }

  private readonly choose = (chosen: string): void => this.setState({ chosen });

  private readonly type = (text: string): void => {
    if (!isNumeric(text)) this.showToast(NOT_A_NUMBER);
    this.setState({ typed: isNumeric(text) ? cleanAmount(text) : "" });
  };

  private readonly confirm = async (): Promise<void> => {
    const { chosen, typed } = this.state;
    const money = chosen === FREE ? typed : chosen;
    const fault = money === "" ? "请输入金额" : amountFault(money);
    if (fault) return this.showToast(fault);
    const now = Date.now();
    if (this.lastClickTime !== undefined && now - this.lastClickTime < 2000) return;
    this.lastClickTime = now;

    const { xid, cardId } = this.params;
    const paysFor = [rechargeOfCard(cardId)];
    if ((await this.waitFor(this.hasCredited(paysFor))) && !(await this.asks(payMore))) return;
    if (!(await mayPay(this, paysFor))) return;
    const answer = await this.waitFor(orderRecharge({ xid, cardId, amount: Number(money), payType: 1 }));
    if (!answer.ok) return this.tell(answer);
    const { balance, ...made } = answer.data;
    const order = { ...made, payType: PayConstants.PayTypeAliPay };
    const begun = await beginTry(paysFor, order);
    const recharge: Recharge = { begun, money, balance, clickAliModalBtn: 0 };
    this.latest = recharge;
    this.setState({ waiting: recharge });
    this.payInWallet(recharge, order);
  };

  /** An earlier recharge of which nobody knew whether the money had come. */
  private async hasCredited(paysFor: string[]): Promise<boolean> {
    const answers = await Promise.all((await triesFor(paysFor)).map(this.isCredited));
    return answers.some(answer => answer.ok && answer.data);
  }

  private readonly isCredited = async (begun: PaymentTry): Promise<WalletAnswer<boolean>> => {
    const answer = await transferDetail(this.params, begun.orderNo);
    if (!answer.ok) return answer;
    const isCredited = Number(answer.data.status) === 3;
    if (isCredited && !this.life.closed) endPaid(begun);
    return { ...answer, data: isCredited };
  };

  /** The wallet may answer late, or never: meanwhile the resident can tell how it went. */
  private async payInWallet(recharge: Recharge, order: PayOrder): Promise<void> {
    const { begun } = recharge;
    const told = fromHost(answer => NetworkManager.StartNativePay(payAction(order), answer), {
      as: "text",
      limit: Infinity,
    });
    const heard = told.then(async ({ error, result }) => {
      const { state } = walletOutcome(error?.desc, result);
      return state === "failed" && !(await giveUpTry(begun)) ? "unknown" : state;
    });
    const state = await this.life.until(heard);
    // The money may have gone: the dialog stays, and the server tells.
    if (state === "unknown") return;
    if (state === "paid") endPaid(begun);
    this.conclude(recharge, state === "paid");
  }

  private readonly ask = oneAtATime(async (clickAliModalBtn: 0 | 1): Promise<void> => {
    const { waiting: recharge } = this.state;
    if (!recharge) return;
    recharge.clickAliModalBtn = clickAliModalBtn;
    // What they have paid for stays in sight until the server can tell, so that they can ask again.
    if (clickAliModalBtn === 0) this.setState({ waiting: undefined });
    const answer = await this.waitFor(this.isCredited(recharge.begun));
    if (answer.ok) this.conclude(recharge, answer.data);
    // Unless the wallet has answered meanwhile.
    else if (recharge.credited === undefined) this.tell(answer);
  });

  /** The wallet and the server both tell how an order has ended. Only a success changes what is shown already. */
  private conclude(recharge: Recharge, credited: boolean): void {
    if (this.state.waiting === recharge) this.setState({ waiting: undefined });
    if (recharge.credited || recharge.credited === credited) return;
    // That an order was given up is no news once the next one is under way.
    if (!credited && recharge !== this.latest) return;
    recharge.credited = credited;
    // A result that is open takes these parameters over, so there is never one beneath another.
    this.openScreen("CardRechargeAndPayResult", {
      operateMoney: recharge.money,
      remainMoney: recharge.balance,
      orderNo: recharge.begun.orderNo,
      currentResultType: credited ? CardRechargeSuccessType : CardRechargeFailedType,
      clickAliModalBtn: recharge.clickAliModalBtn,
      needRefresh: this.life.whileOpen(this.beginAnew),
    });
  }

  private readonly beginAnew = (again: boolean): void => {
    if (!again) return;
    this.setState(({ chosen, typed }) => ({
      chosen: FIRST_AMOUNT,
      typed: chosen === FREE ? "" : typed,
      currentRechargeType: CurrentRechargeAliType,
    }));
  };

  override renderView(): ReactNode {
    const { chosen, typed, currentRechargeType, waiting } = this.state;
    return (
      <>
        <ScrollView keyboardDismissMode="on-drag" keyboardShouldPersistTaps="handled">
          <View style={CardStyles.line}>
            <Text style={CardStyles.text}>卡片名称</Text>
            <Text numberOfLines={1} style={CardStyles.value}>
              {this.params.cardName}
            </Text>
          </View>
          <Text style={CardStyles.band}>充值金额(元)</Text>
          <RechargeAmountSelector chosen={chosen} typed={typed} choose={this.choose} type={this.type} />
          <Text style={CardStyles.band}>选择充值方式</Text>
          <RechargeTypeSelector
            currentRechargeType={currentRechargeType}
            selectPayTypeFunction={type => this.setState({ currentRechargeType: type })}
          />
          <ActionButton text="确认充值" style={CardStyles.button} onPress={this.confirm} />
        </ScrollView>
        <ConfirmDialog
          _dialogVisible={waiting !== undefined}
          _dialogTitle="等待充值结果"
          _dialogContent="请及时完成充值。如需进行其他操作，请如实点击相关按钮"
          _dialogLeftBtnTitle="未充值"
          _dialogRightBtnTitle="已充值"
          _dialogLeftBtnAction={() => this.ask(0)}
          _dialogRightBtnAction={() => this.ask(1)}
        />
      </>
    );
  }
}

import { observable, runInAction } from "mobx";
import type { ReactNode } from "react";
import { events } from "../../../host/events";
import { ConfirmDialog } from "../../dialogs/ConfirmDialog";
import { aside } from "../../indicator";
import { Loaded } from "../../Loaded";
import type { Params } from "../../Navigation";
import { CommunityBasePage } from "../../pages/CommunityBasePage";
import type { Answer } from "../../Requests";
import type { RefusalWording } from "../../refusals";
import { recorded } from "../../replies";
import { NetworkErrorView } from "../../views/NetworkErrorView";
import type { Yuan } from "../money";
import type { PayOrder, PayOrderInfo } from "../orders";
import { settleOrder } from "../paymentTries";
import { mayPay, payMore } from "../payTwice";
import { type PayChannelAvailability, PayConstants, type PayTypeCode, type PayWay } from "../payTypes";
import { CashierFrame } from "./CashierFrame";
import { type CashierOrders, hasWeChat } from "./CashierOrders";

interface CashierParams extends Params {
  /** Shown as it is. */
  amount: Yuan;
}

/** What every cashier does before anything is paid: it offers the estate's ways to pay, and asks what has to be asked. */
export abstract class CashierPage<P extends CashierParams, S = unknown> extends CommunityBasePage<P, S> {
  /** The ways to pay online that this cashier knows. */
  protected abstract readonly payWays: readonly PayWay[];
  protected abstract readonly orders: CashierOrders;
  /** What it charges, by the names of `paidThings`. */
  protected abstract paysFor(): readonly string[];
  protected abstract readonly texts: { heading: string; confirm: string };
  protected abstract readonly wording: RefusalWording;
  protected readonly LeaveDialog: typeof ConfirmDialog = ConfirmDialog;

  private readonly view = observable({ lawConfirm: true, isDialogVisible: false });
  protected readonly channels = new Loaded(
    () => this.waitFor(recorded(this._getPayWay())),
    refused => this.tell(refused, this.wording),
  );

  protected abstract _getPayWay(): Promise<Answer<PayChannelAvailability>>;
  /** How the resident wants to pay; nothing where that isn't clear, which they have been told then. */
  protected abstract choice(channels: PayChannelAvailability): PayTypeCode | undefined;
  /** Has the server make an order; a refusal is told. */
  protected abstract requestOrder(payType: PayTypeCode): Promise<PayOrderInfo | undefined>;
  /** Its promise ends when the resident may try once more. */
  protected abstract pay(order: PayOrder): unknown;
  protected abstract _wantLawRead(): void;
  /** Leaves, as the resident has agreed to. */
  protected abstract _backPage(): void;
  protected abstract renderWays(): ReactNode;

  override componentDidMount(): void {
    this.channels.load();
  }

  protected get offered(): readonly PayWay[] {
    const { data } = this.channels;
    return this.payWays.filter(({ offered }) => data?.[offered]);
  }

  /** The order that a way to pay may open again without charging twice. */
  protected held(payType: PayTypeCode): Promise<PayOrder | undefined> {
    return this.orders.held(payType);
  }

  /**
   * Each time the server is asked: how earlier payments have ended, and for an order, which it makes only for what is
   * still owed, and for the sum that is shown. Its promise ends when the resident may try once more.
   */
  protected async payBy(payType: PayTypeCode): Promise<void> {
    const { own, earlier } = await this.life.until(this.orders.findPaid());
    if (own || (earlier && !(await this.wantsMore(earlier)))) return;
    const held = await this.life.until(this.held(payType));
    if (!(await mayPay(this, this.paysFor(), held))) return;
    const order = await this.life.until(this.orders.make(payType, this.requestOrder(payType)));
    if (!order) return;
    const opened = order.isPayed === "1" ? order : (held ?? order);
    // The new one has told that all is still owed. Left open, it could keep the server from making the next.
    if (opened.orderNo !== order.orderNo) aside(() => this.orders.cancel(order));
    await this.pay(opened);
  }

  /** Who has heard nothing of an earlier payment learns of it now, and decides. */
  private async wantsMore({ orderNo }: PayOrder): Promise<boolean> {
    const wants = await this.asks(payMore);
    await settleOrder(orderNo);
    return wants;
  }

  /** The indicator for a request whose answer counts even when the screen has closed. */
  protected async lasting<T>(request: Promise<T>): Promise<T> {
    this.waitFor(request);
    return request;
  }

  private readonly _onConfirm = async (): Promise<void> => {
    const { data, load } = this.channels;
    if (!this.view.lawConfirm) return this.showToast("请勾选免责声明");
    // The ways to pay didn't arrive: this asks for them once more.
    if (!data) return load();
    const payType = this.choice(data);
    if (payType === undefined) return;
    if (payType === PayConstants.PayTypeWeiXin && !(await this.life.until(hasWeChat())))
      return this.showToast("您还未安装微信或微信版本过低!");
    await this.payBy(payType);
  };

  private readonly toggleLaw = (): void =>
    runInAction(() => {
      this.view.lawConfirm = !this.view.lawConfirm;
    });

  private askToLeave(isDialogVisible: boolean): void {
    runInAction(() => {
      this.view.isDialogVisible = isDialogVisible;
    });
  }

  override _handleBackPress(): void {
    this.askToLeave(true);
  }

  protected readonly leave = async (): Promise<void> => {
    this.askToLeave(false);
    await this._backPage();
    // What is beneath may have been paid meanwhile, also by somebody else.
    events.emit("payResult", true);
  };

  override renderView(): ReactNode {
    const { channels, view, LeaveDialog } = this;
    return (
      <>
        <CashierFrame
          {...this.texts}
          amount={this.params.amount}
          accepted={view.lawConfirm}
          onToggle={this.toggleLaw}
          onRead={() => this._wantLawRead()}
          onConfirm={this._onConfirm}
          onBack={this._handleBackPress}
        >
          {channels.hasFailed ? <NetworkErrorView _clickToRefresh={channels.load} /> : this.renderWays()}
        </CashierFrame>
        <LeaveDialog
          _dialogVisible={view.isDialogVisible}
          _dialogContent={"确定离开支付中心？\n您离开支付中心后，订单将被取消"}
          _dialogRightBtnTitle="确认"
          _dialogLeftBtnAction={() => this.askToLeave(false)}
          _dialogRightBtnAction={this.leave}
        />
      </>
    );
  }
}

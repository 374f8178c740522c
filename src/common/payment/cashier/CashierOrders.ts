import { events } from "../../../host/events";
import type { HostCallback } from "../../../host/hostModule";
import { NetworkManager } from "../../../host/NetworkManager";
import type { PayActionRecord } from "../../../host/payments";
import { callBackKey, fromHost } from "../../Requests";
import type { ScreenLife } from "../../ScreenLife";
import type { PayOrder, PayOrderInfo } from "../orders";
import { type PaymentOutcome, walletOutcome } from "../outcome";
import { PayConstants, type PayTypeCode } from "../payTypes";
import { doubt, doubtsAbout, settleDoubt } from "./doubts";

interface Cashier {
  life: ScreenLife;
  /** The fees or the service that its orders are for. */
  things(): readonly unknown[];
  /** Asks the server once WeChat or Alipay has reported a payment. Without it their word counts. */
  confirm?(order: PayOrder): Promise<PaymentOutcome>;
  /** What is known of an order of which no wallet has said anything; undefined lets the resident try again. */
  lookUp(order: PayOrder): Promise<PaymentOutcome | undefined>;
  /**
   * How an order has ended. This may come after the screen has closed. While the promise that it may return is open, the
   * resident can't try again.
   */
  ended(order: PayOrder, outcome: PaymentOutcome): unknown;
}

/** A payment that the resident is making. */
interface Launch {
  order: PayOrder;
  over: Promise<void>;
  end(): void;
}

/** By this field the host knows a second try at an order, and an order of its own. */
export const ORDER_PATH = "tessel-ecommunity-api/outapi/switchapi/app/wygl/payment/house/pay";

/** How long a wallet may still be silent when the resident has come back from it. */
const SILENCE = 3000;

/**
 * The orders of one cashier, all for the one sum that it shows. Each way to pay has its own and keeps it with its pay
 * string, so that a second try pays the same order. However many reports come of an order, it ends once.
 */
export class CashierOrders {
  private readonly orders = new Map<PayTypeCode, Promise<PayOrder | undefined>>();
  private readonly launched = new Set<PayOrder>();
  private readonly ends = new Map<PayOrder, PaymentOutcome["state"]>();
  private open?: Launch;
  /** The server is being asked about it. */
  private asked?: PayOrder;
  /** On Android its outcome also comes as an event, which names no order. */
  private lastInWeChat?: PayOrder;

  constructor(private readonly cashier: Cashier) {
    const { life } = cashier;
    life.listen("WX_PAY_RESULT_", ({ code, resp = "" }) => {
      if (this.lastInWeChat) this.hear(this.lastInWeChat, String(code) === "0" ? undefined : resp);
    });
    life.whenClosed(() => this.open && this.doubt(this.open.order));
  }

  /**
   * Of a wallet that the resident has left for another app nothing may ever be heard. Back from there they want to know,
   * also when this screen has closed.
   */
  private watch(launch: Launch): () => void {
    return events.listen("nativeEventNotify", ({ nativeEventNotifyType }) => {
      if (nativeEventNotifyType !== "appBecomeActive") return;
      const { order } = launch;
      setTimeout(() => this.open !== launch || this.isHeardOf(order) || this.lookInto(order), SILENCE);
    });
  }

  /** What has been heard is still being confirmed or passed on; that ends the payment. */
  private isHeardOf(order: PayOrder): boolean {
    return this.asked === order || this.ends.has(order);
  }

  /** The order that a way to pay has. Without one it is made, and never twice at a time. */
  order(payType: PayTypeCode, make: () => Promise<PayOrderInfo | undefined>): Promise<PayOrder | undefined> {
    const order = this.orders.get(payType) ?? this.make(payType, make);
    this.orders.set(payType, order);
    return order;
  }

  private async make(payType: PayTypeCode, make: () => Promise<PayOrderInfo | undefined>) {
    let info: PayOrderInfo | undefined;
    try {
      info = await make();
    } finally {
      if (!info?.payInfo) this.orders.delete(payType);
    }
    return info && { ...info, payType };
  }

  held(payType: PayTypeCode): Promise<PayOrder | undefined> {
    return this.orders.get(payType) ?? Promise.resolve(undefined);
  }

  /** The next payment in this way needs a new order. */
  forget(payType: PayTypeCode): void {
    this.orders.delete(payType);
  }

  /** The numbers of the orders for the same whose money may still arrive, those of other cashiers included. */
  private doubted(): Promise<string[]> {
    return doubtsAbout(this.cashier.things());
  }

  /** Whether money may still arrive from another order for the same: then this way would pay a second time. */
  async wouldPayTwice(payType: PayTypeCode): Promise<boolean> {
    const own = await this.held(payType);
    return (await this.doubted()).some(orderNo => orderNo !== own?.orderNo);
  }

  async isInDoubt(): Promise<boolean> {
    return (await this.doubted()).length > 0;
  }

  /** The resident is back from where they could pay, and nothing has been heard of it. The server may know. */
  async lookInto(order: PayOrder): Promise<void> {
    this.doubt(order);
    const outcome = await this.cashier.lookUp(order);
    if (outcome) await this.end(order, outcome);
    else this.close(order);
  }

  /** Whoever pays for the same again is asked first. */
  doubt(order: PayOrder): void {
    doubt(order.orderNo, this.cashier.things());
  }

  /**
   * The orders of which nothing has been heard but failures; those under way, too, once they are made. One that is open
   * in a wallet may be paid any moment, and isn't among them.
   */
  async unpaid(): Promise<PayOrder[]> {
    const orders = await Promise.all(this.orders.values());
    const isUnpaid = (order: PayOrder) =>
      order !== this.open?.order && (this.ends.get(order) ?? "failed") === "failed";
    return orders.filter(order => order !== undefined).filter(isUnpaid);
  }

  /**
   * Opens WeChat or Alipay; with an order's first launch the host gets `fields`, too. Its promise ends when the resident
   * may try again.
   */
  async pay(order: PayOrder, fields?: object): Promise<void> {
    // Its money may have arrived since the last try, and a wallet takes no order twice.
    const isDoubted = (await this.doubted()).includes(order.orderNo);
    const outcome = isDoubted ? await this.cashier.lookUp(order) : undefined;
    if (outcome?.state === "paid") return this.end(order, outcome);
    const action = payAction(order, this.launched.has(order) ? { requestUrl: ORDER_PATH } : fields);
    this.launched.add(order);
    if (order.payType === PayConstants.PayTypeWeiXin) this.lastInWeChat = order;
    return this.launch(order, answer => NetworkManager.startNativeAction(action, answer), true);
  }

  /** The same through another payment of the host, whose word counts unless it is to be confirmed. */
  launch(order: PayOrder, start: (answer: HostCallback) => void, confirmed = false): Promise<void> {
    if (this.open?.order === order) return this.open.over;
    if (this.ends.get(order) !== "paid") this.ends.delete(order);
    let end = () => {};
    const over = new Promise<void>(resolve => {
      end = resolve;
    });
    // Whoever opened another wallet before has turned away from it.
    this.open?.end();
    const launch = { order, over, end };
    this.open = launch;
    over.then(this.watch(launch));
    // It waits for the resident, so it may take as long as they like.
    fromHost(start, { as: "text", limit: Number.POSITIVE_INFINITY }).then(({ error, result }) => {
      // A wallet that is opened again gives up its page from before; the order is still being paid.
      if (error && this.open !== launch && this.open?.order.orderNo === order.orderNo) return;
      if (confirmed) this.hear(order, error?.desc, result);
      else this.end(order, walletOutcome(error?.desc, result));
    });
    return over;
  }

  /** A wallet's report. Two of one payment, from callback and event, are one. */
  private async hear(order: PayOrder, error: string | undefined, result?: unknown): Promise<void> {
    const known = this.ends.get(order);
    if (this.asked === order) return;
    if (known === "paid" || known === "unknown") return this.close(order);
    let outcome = walletOutcome(error, result);
    if (error === undefined && this.cashier.confirm) {
      this.asked = order;
      outcome = await this.cashier.confirm(order);
      this.asked = undefined;
    }
    this.end(order, outcome, error === undefined);
  }

  /**
   * How an order has ended, also where the screen learned it by itself. What is paid stays so. Where a wallet `claims`
   * that it has paid, the money may still arrive.
   */
  async end(order: PayOrder, outcome: PaymentOutcome, claims = false): Promise<void> {
    // Also what is paid may take its time to reach the server.
    if (outcome.state === "failed" && !claims) settleDoubt(order.orderNo);
    else this.doubt(order);
    const before = this.ends.get(order);
    if (before !== "paid" && before !== outcome.state) {
      this.ends.set(order, outcome.state);
      await this.cashier.ended(order, outcome);
    }
    this.close(order);
  }

  /** The resident may try again. */
  private close(order: PayOrder): void {
    if (this.open?.order !== order) return;
    this.open.end();
    this.open = undefined;
  }
}

/** The host's record of a payment in a wallet. */
export const payAction = ({ orderNo, payInfo, payType }: PayOrder, fields?: object): PayActionRecord => ({
  ...fields,
  callBackKey: callBackKey(),
  parameters: { orderNo, payInfo, payType },
  action: "pay",
});

/** Whether WeChat can pay on this phone. */
export async function hasWeChat(): Promise<boolean> {
  const { result } = await fromHost(answer => NetworkManager.isWXAppInstalled(answer), { as: "text" });
  return result === "1";
}

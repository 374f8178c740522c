import { events } from "../../../host/events";
import type { HostCallback } from "../../../host/hostModule";
import { NetworkManager } from "../../../host/NetworkManager";
import type { PayActionRecord } from "../../../host/payments";
import { callBackKey, fromHost } from "../../Requests";
import type { ScreenLife } from "../../ScreenLife";
import type { PayOrder, PayOrderInfo } from "../orders";
import { type PaymentOutcome, refusalIn, walletOutcome } from "../outcome";
import {
  beginTry,
  giveUpTry,
  isAlone,
  isNewest,
  type PaymentTry,
  SILENCE,
  settleOrder,
  triesFor,
} from "../paymentTries";
import { PayConstants, type PayTypeCode, walletApps } from "../payTypes";

interface Cashier {
  life: ScreenLife;
  /** What its orders are for, by the names of `paidThings`. */
  paysFor(): readonly string[];
  /** Asks the server once WeChat or Alipay has reported a payment. Without it their word counts. */
  confirm?(order: PayOrder): Promise<PaymentOutcome>;
  /** What is known of an order of which no wallet has said anything; undefined lets the resident try again. */
  lookUp(order: PayOrder): Promise<PaymentOutcome | undefined>;
  /**
   * How an order has ended. This may come after the screen has closed, and once more when an unclear end has become
   * clear. While the promise that it may return is open, the resident can't try again.
   */
  ended(order: PayOrder, outcome: PaymentOutcome, before?: OrderState): unknown;
  /** Tells the server that an order was given up, where it has to know; answers whether it does. */
  cancel?(order: PayOrder): Promise<boolean>;
}

/** "open": a wallet may take the money any moment, or nobody has heard what became of it. */
type OrderState = "open" | PaymentOutcome["state"];

/** A wallet, or a bank's page, that was opened for an order. */
interface Launch {
  order: PayOrder;
  begun: Promise<PaymentTry>;
  /** The resident may try again. */
  end(): void;
}

/** All that a cashier knows of an order. */
interface OrderRecord {
  order: PayOrder;
  launches: number;
  /** Nothing yet, or what the resident has been told of it. What is paid stays so. */
  state?: OrderState;
  /** The server is being asked how it has ended. */
  isAsked?: boolean;
  /** Nobody pays it any more. */
  isGone?: boolean;
}

/** By this field the host knows a second try at an order, and an order of its own. */
export const ORDER_PATH = "tessel-ecommunity-api/outapi/switchapi/app/wygl/payment/house/pay";

/** An order that leads nowhere time and again is perhaps closed. Then the resident decides whether to pay a new one. */
const MOST_LAUNCHES = 3;

/** The orders of one cashier, all for the one sum that it shows. However many reports come of an end, it is told once. */
export class CashierOrders {
  /** By number. */
  private readonly records = new Map<string, OrderRecord>();
  private making: Promise<unknown> = Promise.resolve();
  /** What the resident is paying in now. */
  private open?: Launch;
  private lastInWeChat?: Launch;

  constructor(private readonly cashier: Cashier) {
    // On Android WeChat's word also comes as an event.
    cashier.life.listen("WX_PAY_RESULT_", ({ code, resp = "" }) =>
      this.hearEvent(String(code) === "0" ? undefined : resp),
    );
  }

  private record(order: PayOrder): OrderRecord {
    const record = this.records.get(order.orderNo) ?? { order, launches: 0 };
    this.records.set(order.orderNo, record);
    return record;
  }

  /** Has the server make an order. */
  async make(
    payType: PayTypeCode,
    request: Promise<PayOrderInfo | undefined>,
  ): Promise<PayOrder | undefined> {
    const made = request.then(info => {
      const order = info && { ...info, payType };
      // It may be the one from before, to be paid in another way.
      if (order) Object.assign(this.record(order), { order, isGone: false });
      return order;
    });
    this.making = made;
    return made;
  }

  /** The tries at paying for the same whose money may still arrive, those of other cashiers included. */
  private tries(): Promise<PaymentTry[]> {
    return triesFor(this.cashier.paysFor());
  }

  private async isDoubted({ orderNo }: PayOrder): Promise<boolean> {
    return (await this.tries()).some(one => one.orderNo === orderNo);
  }

  /** The order that a way to pay has begun with, while its money may still arrive. To open this one again charges once. */
  async held(payType: PayTypeCode): Promise<PayOrder | undefined> {
    const doubted = (await this.tries()).map(({ orderNo }) => orderNo);
    const isHeld = ({ order, isGone, state, launches }: OrderRecord) =>
      order.payType === payType &&
      !isGone &&
      launches < MOST_LAUNCHES &&
      (state === "failed" || doubted.includes(order.orderNo));
    return [...this.records.values()].findLast(isHeld)?.order;
  }

  /**
   * Asks the server about all payments for the same that are in doubt. One of this cashier that has been made after all
   * ends as any other; gives one that an earlier cashier has made.
   */
  async findPaid(): Promise<{ own?: PayOrder; earlier?: PayOrder }> {
    const orders = new Map<string, PayOrder>();
    for (const { orderNo, payType } of await this.tries())
      if (orderNo !== undefined && payType !== undefined)
        orders.set(orderNo, this.records.get(orderNo)?.order ?? { orderNo, payType, payInfo: "" });
    const outcomes = await Promise.all(
      [...orders.values()].map(async order => ({ order, outcome: await this.cashier.lookUp(order) })),
    );
    const paid = outcomes.filter(({ outcome }) => outcome?.state === "paid");
    const own = paid.find(({ order }) => this.records.has(order.orderNo));
    if (own?.outcome) await this.end(own.order, own.outcome);
    return { own: own?.order, earlier: paid.find(one => one !== own)?.order };
  }

  /** Opens WeChat or Alipay; with an order's first launch the host gets `fields`, too. Otherwise as `launch`. */
  pay(order: PayOrder, fields?: object): Promise<void> {
    const isAgain = this.record(order).launches > 0;
    const action = payAction(order, isAgain ? { requestUrl: ORDER_PATH } : fields);
    return this.launch(order, answer => NetworkManager.startNativeAction(action, answer), true);
  }

  /**
   * Has the host open a page to pay on, whose word counts unless it is to be confirmed. The promise ends when the resident
   * may try again.
   */
  launch(order: PayOrder, start: (answer: HostCallback) => void, confirmed = false): Promise<void> {
    let end = () => {};
    const over = new Promise<void>(resolve => {
      end = resolve;
    });
    const launch: Launch = { order, end, begun: this.begin(order) };
    const record = this.record(order);
    if (record.state !== "paid") record.state = "open";
    // Whoever opened another wallet before has turned away from it.
    this.open?.end();
    this.open = launch;
    if (order.payType === PayConstants.PayTypeWeiXin) this.lastInWeChat = launch;
    if (walletApps.includes(order.payType)) over.then(this.watch(launch));
    this.follow(launch, start, confirmed);
    return over;
  }

  /** To be awaited before a page opens from which nothing is heard. */
  begin(order: PayOrder): Promise<PaymentTry> {
    this.record(order).launches += 1;
    return beginTry(this.cashier.paysFor(), order);
  }

  private async follow(launch: Launch, start: (answer: HostCallback) => void, confirmed: boolean) {
    await launch.begun;
    // It waits for the resident, so it may take as long as they like.
    const { error, result } = await fromHost(start, { as: "text", limit: Number.POSITIVE_INFINITY });
    this.hear(launch.order, launch, error?.desc, result, confirmed);
  }

  /**
   * Of a wallet that the resident has left for another app nothing may ever be heard. Back from there they want to know,
   * also when this screen has closed.
   */
  private watch(launch: Launch): () => void {
    return events.listen("nativeEventNotify", ({ nativeEventNotifyType }) => {
      if (nativeEventNotifyType !== "appBecomeActive") return;
      setTimeout(() => {
        const { isAsked, state } = this.record(launch.order);
        // What has been heard is still being confirmed or passed on; that ends the payment.
        if (this.open === launch && !isAsked && state === "open") this.lookInto(launch.order);
      }, SILENCE);
    });
  }

  /** The resident is back from where they could pay, and nothing has been heard of it. The server may know. */
  async lookInto(order: PayOrder): Promise<void> {
    const outcome = await this.cashier.lookUp(order);
    if (outcome) await this.end(order, outcome);
    else this.close(order);
  }

  /** The host's answer to a launch, or an event without one. Two reports of one payment are one. */
  private async hear(
    order: PayOrder,
    launch: Launch | undefined,
    error?: string,
    result?: unknown,
    confirmed = true,
  ): Promise<void> {
    const told = walletOutcome(error, result);
    const isGivenUp = told.state === "failed";
    // What another page has taken the place of may be paid all the same.
    if (isGivenUp && launch && !(await giveUpTry(await launch.begun))) {
      if (launch === this.open) this.close(order);
      return;
    }
    const record = this.record(order);
    if (record.isAsked) return;
    if (record.state === "paid") return this.close(order);
    // WeChat may take back that nothing was paid.
    if (record.state === "failed" && !isGivenUp) await this.begin(order);
    let outcome = told;
    if (confirmed && refusalIn(error, result) === undefined && this.cashier.confirm) {
      record.isAsked = true;
      outcome = await this.cashier.confirm(order);
      record.isAsked = false;
    }
    await this.end(order, outcome, isGivenUp);
  }

  /**
   * An event names no order, so it is for whichever cashier has opened a page last. That nothing was paid may even then be
   * told of an earlier page, and settles nothing.
   */
  private async hearEvent(error?: string): Promise<void> {
    const launch = this.lastInWeChat;
    const begun = await launch?.begun;
    if (!launch || !begun || !(await isNewest(begun))) return;
    if (error === undefined) await this.hear(launch.order, undefined);
    else if (launch === this.open && (await isAlone(begun)))
      await this.end(launch.order, walletOutcome(error, undefined));
  }

  /** How an order has ended, also where the screen learned it by itself. */
  async end(order: PayOrder, outcome: PaymentOutcome, isGivenUp = false): Promise<void> {
    // What nobody sees ends no doubt.
    if (outcome.isSettled && !this.cashier.life.closed) settleOrder(order.orderNo);
    const record = this.record(order);
    const { state } = record;
    if (state !== "paid" && state !== outcome.state) {
      record.state = outcome.state;
      await this.cashier.ended(order, outcome, state);
    }
    // An earlier launch of it may still be paid.
    if (isGivenUp && !(await this.isDoubted(order))) await this.cancel(order);
    this.close(order);
  }

  /** The next payment needs a new order, unless the server couldn't be told. */
  async cancel(order: PayOrder): Promise<void> {
    const record = this.record(order);
    if (record.isGone) return;
    record.isGone = true;
    record.isGone = (await this.cashier.cancel?.(order)) ?? true;
  }

  /**
   * Gives up the orders of which nothing has been heard but failures; one under way, too, once it is made. Any other may
   * be paid any moment.
   */
  async cancelAll(): Promise<void> {
    await this.making;
    const records = [...this.records.values()].filter(({ state = "failed" }) => state === "failed");
    await Promise.all(records.map(({ order }) => this.cancel(order)));
  }

  /** The resident may try again. */
  private close(order: PayOrder): void {
    if (this.open?.order.orderNo !== order.orderNo) return;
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

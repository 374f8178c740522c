import { events } from "../../../host/events";
import type { HostCallback } from "../../../host/hostModule";
import { NetworkManager } from "../../../host/NetworkManager";
import type { PayActionRecord } from "../../../host/payments";
import { callBackKey, fromHost } from "../../Requests";
import type { ScreenLife } from "../../ScreenLife";
import type { PayOrder, PayOrderInfo } from "../orders";
import { type PaymentOutcome, refusalIn, walletOutcome } from "../outcome";
import { beginTry, endTry, type PaymentTry, settleOrder, triesFor } from "../paymentTries";
import { PayConstants, type PayTypeCode } from "../payTypes";

interface Cashier {
  life: ScreenLife;
  /** What its orders are for, by the names of `paidThings`. */
  paysFor(): readonly string[];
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

/** A wallet, or a bank's page, that was opened for an order. */
interface Launch {
  order: PayOrder;
  /** Remembered until it is clear that no money comes of it. */
  remembered?: Promise<PaymentTry>;
  /** It has taken the place of a page that was still open … */
  replaces?: boolean;
  /** … which now ends as given up, whatever was paid there. */
  isReplaced?: boolean;
  /** Settles when the resident may try again. */
  over: Promise<void>;
  end(): void;
}

/** The page that any cashier has opened last, until something is heard of it. */
let latest: Launch | undefined;

/** All that a cashier knows of an order. */
interface OrderRecord {
  launches: Launch[];
  /** What the resident has been told of the last one. What is paid stays so. */
  told?: PaymentOutcome["state"];
  /** The server is being asked how it has ended. */
  isAsked?: boolean;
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
  private readonly records = new Map<PayOrder, OrderRecord>();
  /** What the resident is paying in now. */
  private open?: Launch;

  constructor(private readonly cashier: Cashier) {
    // On Android WeChat's word also comes as an event, which names no order.
    cashier.life.listen("WX_PAY_RESULT_", ({ code, resp = "" }) => {
      const inWeChat = ([{ payType }]: [PayOrder, OrderRecord]) => payType === PayConstants.PayTypeWeiXin;
      const [order, record] = [...this.records].findLast(inWeChat) ?? [];
      // Of several launches it may mean any, and so it may after a page that has been replaced.
      const [launch, ...others] = record?.launches ?? [];
      const isClear = others.length === 0 && !launch?.replaces;
      if (order) this.hear(order, isClear ? launch : undefined, String(code) === "0" ? undefined : resp);
    });
  }

  private record(order: PayOrder): OrderRecord {
    const record = this.records.get(order) ?? { launches: [] };
    this.records.set(order, record);
    return record;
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

  /** The tries at paying for the same whose money may still arrive, those of other cashiers included. */
  private tries(): Promise<PaymentTry[]> {
    return triesFor(this.cashier.paysFor());
  }

  /** Whether the money for what this cashier charges may still arrive. */
  async isInDoubt(): Promise<boolean> {
    return (await this.tries()).length > 0;
  }

  /**
   * The orders of which nothing has been heard but failures; those under way, too, once they are made. One that is open
   * in a wallet, or was when another page took its place, may be paid any moment, and isn't among them.
   */
  async unpaid(): Promise<PayOrder[]> {
    const orders = await Promise.all(this.orders.values());
    const isUnpaid = (order: PayOrder) => {
      const { told = "failed", launches } = this.record(order);
      return (
        order !== this.open?.order && told === "failed" && !launches.some(({ isReplaced }) => isReplaced)
      );
    };
    return orders.filter(order => order !== undefined).filter(isUnpaid);
  }

  /**
   * Opens WeChat or Alipay; with an order's first launch the host gets `fields`, too. Its promise ends when the resident
   * may try again.
   */
  async pay(order: PayOrder, fields?: object): Promise<void> {
    // Its money may have arrived since the last try, and a wallet takes no order twice.
    const isDoubted = (await this.tries()).some(({ orderNo }) => orderNo === order.orderNo);
    const outcome = isDoubted ? await this.cashier.lookUp(order) : undefined;
    if (outcome?.state === "paid") return this.end(order, outcome);
    // Whoever has left meanwhile may be paying in another way.
    if (this.cashier.life.closed) return;
    const again = this.record(order).launches.length > 0;
    const action = payAction(order, again ? { requestUrl: ORDER_PATH } : fields);
    return this.launch(order, answer => NetworkManager.startNativeAction(action, answer), true);
  }

  /** The same through another payment of the host, whose word counts unless it is to be confirmed. */
  launch(order: PayOrder, start: (answer: HostCallback) => void, confirmed = false): Promise<void> {
    if (this.open?.order === order) return this.open.over;
    const launch = this.begin(order);
    launch.replaces = latest !== undefined;
    if (latest) latest.isReplaced = true;
    latest = launch;
    // Whoever opened another wallet before has turned away from it.
    this.open?.end();
    this.open = launch;
    launch.over.then(this.watch(launch));
    this.follow(launch, start, confirmed);
    return launch.over;
  }

  /** Before a page opens from which nothing is heard. */
  async visit(order: PayOrder): Promise<void> {
    await this.begin(order).remembered;
  }

  private begin(order: PayOrder): Launch {
    const record = this.record(order);
    if (record.told !== "paid") record.told = undefined;
    let end = () => {};
    const over = new Promise<void>(resolve => {
      end = resolve;
    });
    const launch: Launch = { order, over, end, remembered: this.remember(order) };
    record.launches.push(launch);
    return launch;
  }

  private remember({ orderNo }: PayOrder): Promise<PaymentTry> {
    return beginTry(this.cashier.paysFor(), orderNo);
  }

  private async follow(launch: Launch, start: (answer: HostCallback) => void, confirmed: boolean) {
    await launch.remembered;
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
        const { isAsked, told } = this.record(launch.order);
        // What has been heard is still being confirmed or passed on; that ends the payment.
        if (this.open === launch && !isAsked && !told) this.lookInto(launch.order);
      }, SILENCE);
    });
  }

  /** The resident is back from where they could pay, and nothing has been heard of it. The server may know. */
  async lookInto(order: PayOrder): Promise<void> {
    const outcome = await this.cashier.lookUp(order);
    if (outcome) await this.end(order, outcome);
    else this.close(order);
  }

  /** A report of a payment. Two of one, from callback and event, are one. */
  private async hear(
    order: PayOrder,
    launch: Launch | undefined,
    error: string | undefined,
    result?: unknown,
    confirmed = true,
  ): Promise<void> {
    const told = walletOutcome(error, result);
    const isRefused = refusalIn(error, result) !== undefined;
    if (launch && launch === latest) {
      latest = undefined;
      if (told.state === "failed") {
        launch.remembered?.then(endTry);
        launch.remembered = undefined;
      }
    }
    // A wallet that is opened again gives up its page from before; the order is still being paid.
    if (isRefused && this.open !== launch && this.open?.order.orderNo === order.orderNo) return;
    if (isRefused && launch?.isReplaced) return launch === this.open ? this.close(order) : undefined;
    const record = this.record(order);
    if (record.isAsked) return;
    if (record.told === "paid" || record.told === "unknown") return this.close(order);
    let outcome = told;
    if (confirmed && !isRefused && this.cashier.confirm) {
      record.isAsked = true;
      outcome = await this.cashier.confirm(order);
      record.isAsked = false;
    }
    // WeChat may take back that nothing was paid.
    const last = record.launches.at(-1);
    if (told.state !== "failed" && last) last.remembered ??= this.remember(order);
    await this.end(order, outcome);
  }

  /** How an order has ended, also where the screen learned it by itself. */
  async end(order: PayOrder, outcome: PaymentOutcome): Promise<void> {
    if (outcome.isSettled) settleOrder(order.orderNo);
    const record = this.record(order);
    if (record.told !== "paid" && record.told !== outcome.state) {
      record.told = outcome.state;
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

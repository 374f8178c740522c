/*
 * Plays the payment apps to which the host hands a resident. Each paying operation passes its
 * payment text to `payIn`, which looks up the order, offers the ways a payment can end and settles
 * the order where one of them pays. The outcome then goes back by callback, by event or, for
 * WeChat, by both.
 */
import type { HostCallback } from "../../src/host/hostModule";
import type { NetworkManagerModule } from "../../src/host/NetworkManager";
import { areas } from "../areas/areas";
import type { Host } from "./Host";

const PAID = { code: "200", desc: "支付成功" };
const GIVEN_UP = { code: "-1", desc: "支付已取消" };
const UNKNOWN = { code: "-1", desc: "支付信息有误" };

const PAY = "立即支付";
const PAY_LATE = "支付后10秒返回";
const PAY_AND_LEAVE = "支付后切到其他应用";
const LEAVE = "切到其他应用";

/**
 * Lets the resident pay in another app. Who leaves it for a third one never comes back: nothing is heard of it, even of
 * a payment.
 */
export async function payIn(app: string, payInfo: string, host: Host) {
  const { state } = host.estate;
  // Each area that has `payable` is asked, and the first order found counts. A text that none of
  // them knows ends as `UNKNOWN`, before any choice is offered.
  const order = areas.map(area => area.payable?.(payInfo, state)).find(Boolean);
  if (!order) return UNKNOWN;
  const choices = [PAY, PAY_LATE, PAY_AND_LEAVE, "取消支付", LEAVE];
  const choice = await host.offer(app, choices, `${order.title} ¥${order.amount}`);
  // Until the resident is back, the servers don't know of the money either.
  if (choice === PAY_LATE) await new Promise(resolve => setTimeout(resolve, 10_000));
  // Paying comes before the branch for leaving, so "支付后切到其他应用" settles the order although the app
  // never hears of it.
  if (choice === PAY || choice === PAY_LATE || choice === PAY_AND_LEAVE) order.pay();
  // This promise never settles: the caller stays at its `await`, and neither callback nor event
  // follows.
  if (choice === LEAVE || choice === PAY_AND_LEAVE) return new Promise<never>(() => {});
  return choice === PAY || choice === PAY_LATE ? PAID : GIVEN_UP;
}

const utilities: Record<string, string> = {
  WATER: "水费",
  ELECTRIC: "电费",
  GAS: "燃气费",
  CATV: "有线电视",
  COMMUN: "固话宽带",
};

type Payments = Pick<
  NetworkManagerModule,
  | "startNativeAction"
  | "StartNativePay"
  | "startRuifengPay"
  | "jumpToPay"
  | "isWXAppInstalled"
  | "lifePayForAlpay"
>;

const WECHAT = 4;

export function payments(host: Host): Payments {
  // Compares by identity, so `payIn` has to return the constant `PAID` itself; an equal copy would
  // be told as an error.
  const tell = (outcome: typeof PAID, answer: HostCallback) =>
    outcome === PAID ? answer(null, JSON.stringify(outcome)) : answer(JSON.stringify(outcome));

  const startNativeAction: Payments["startNativeAction"] = async ({ parameters }, answer) => {
    // `payType` may come as text or number: "4" and 4 both mean WeChat, and anything else opens
    // Alipay.
    const { payType, payInfo } = parameters;
    const outcome = await payIn(Number(payType) === WECHAT ? "微信支付" : "支付宝", payInfo, host);
    // Android hears of WeChat in both ways.
    if (Number(payType) === WECHAT)
      host.emit(
        "WX_PAY_RESULT_",
        outcome === PAID ? { code: 0 } : { code: -2, resp: JSON.stringify(outcome) },
      );
    tell(outcome, answer);
  };

  return {
    startNativeAction,
    StartNativePay: startNativeAction,
    startRuifengPay: async ({ plain }, answer) => tell(await payIn("瑞丰银行", plain, host), answer),
    async jumpToPay(order) {
      // There is no callback here, so a payment that was cancelled or not recognised stays silent.
      if ((await payIn("停车缴费", order, host)) === PAID) host.emit("payResult", true);
    },
    isWXAppInstalled: answer => answer(null, host.handset.hasWechat ? "1" : "0"),
    lifePayForAlpay: kind =>
      host.showPage({
        kind: "plain",
        title: `支付宝${utilities[kind]}`,
        detail: "暂无待缴账单",
        actions: [],
      }),
  };
}

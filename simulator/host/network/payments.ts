import type { HostCallback } from "../../../src/host/hostModule";
import type { NetworkManagerModule } from "../../../src/host/NetworkManager";
import { isAndroid } from "../../../src/phone/device";
import { areas } from "../../areas/areas";
import type { Host } from "../Host";

const PAID = { code: "200", desc: "支付成功" };
const GIVEN_UP = { code: "-1", desc: "支付已取消" };
const UNKNOWN = { code: "-1", desc: "支付信息有误" };

/**
 * After how many milliseconds the servers hear of the money, and the wallet answers. Where `back` is left out, the resident
 * has left it.
 */
const choices: Record<string, { paid?: number; back?: number }> = {
  立即支付: { paid: 0, back: 0 },
  支付后10秒返回: { paid: 10_000, back: 10_000 },
  支付后1分钟到账: { paid: 60_000, back: 0 },
  支付后切到其他应用: { paid: 0 },
  取消支付: { back: 0 },
  切到其他应用: {},
};

/** How long a resident stays in a third app, in milliseconds. */
const ELSEWHERE = 2000;

/** How long a wallet that was left keeps its page. Then it says that nothing was paid, whatever was. */
const KEPT = 10 * 60_000;

/**
 * Lets the resident pay in another app. It knows the order by `payInfo` alone. When they leave it for a third one, they
 * come back without its answer, even to a payment.
 */
async function payIn(app: string, payInfo: string, host: Host) {
  const { state } = host.estate;
  const order = areas.map(area => area.payable?.(payInfo, state)).find(Boolean);
  if (!order) return UNKNOWN;
  const choice = await host.offer(app, Object.keys(choices), `${order.title} ¥${order.amount}`);
  const { paid, back } = choices[choice ?? "取消支付"];
  if (paid === 0) order.pay();
  else if (paid) setTimeout(order.pay, paid);
  const away = back ?? ELSEWHERE;
  if (away > 0) await new Promise(resolve => setTimeout(resolve, away));
  host.emit("nativeEventNotify", { nativeEventNotifyType: "appBecomeActive" });
  if (back === undefined) await new Promise(resolve => setTimeout(resolve, KEPT));
  return paid === undefined || back === undefined ? GIVEN_UP : PAID;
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
  const tell = (outcome: typeof PAID, answer: HostCallback) =>
    outcome === PAID ? answer(null, JSON.stringify(outcome)) : answer(JSON.stringify(outcome));

  const startNativeAction: Payments["startNativeAction"] = async ({ parameters }, answer) => {
    const { payType, payInfo } = parameters;
    const outcome = await payIn(Number(payType) === WECHAT ? "微信支付" : "支付宝", payInfo, host);
    // Android mostly hears of WeChat in both ways.
    if (Number(payType) === WECHAT && isAndroid() && host.handset.wechatEvents)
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
    async jumpToPay(order, _) {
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

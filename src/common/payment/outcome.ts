import { type NativeRequest, NetworkManager } from "../../host/NetworkManager";
import { dataEntries } from "../dataEntries";
import { any200, fromHost, get, type ServerReply, SUCCESSES } from "../Requests";
import { parsed } from "../replies";
import type { ScreenLife } from "../ScreenLife";
import type { PayOrder } from "./orders";
import { beginTry, endPaid, endTry } from "./paymentTries";
import { PayConstants } from "./payTypes";

/**
 * How a payment has ended. "unknown" is an end of its own: the money may be gone, so the resident reads neither that it
 * is paid nor that it failed, which would invite them to pay again.
 */
export interface PaymentOutcome {
  state: "paid" | "failed" | "unknown";
  /** What to tell the resident. */
  desc: string;
  /** The server has the money, or never gets it. */
  isSettled?: boolean;
}

export const paid: PaymentOutcome = { state: "paid", desc: "支付成功" };
export const unknown: PaymentOutcome = { state: "unknown", desc: "支付结果待确认，请以交易记录为准" };

/** Refusals after which the money may be gone all the same. Any other, be it a 500, says clearly that nothing was paid. */
const unclear = {
  codes: [
    ...SUCCESSES, // Whoever says so doesn't refuse, in whatever form it came.
    "8000", // Alipay is still at work on the payment.
    "6004", // Alipay has lost sight of it.
  ],
  words: [
    /繁忙/, // Whoever says so has passed the payment on, and found nobody to tell what became of it.
    /超时|time[ds]?[ -]?out/i, // The bank's answer came too late, which says nothing about the payment.
    /处理中/, // It isn't over yet.
  ],
};

function refused(told: unknown): PaymentOutcome {
  const { code, desc, msg } = (told ?? {}) as ServerReply;
  const isUnclear =
    unclear.codes.includes(String(code)) || unclear.words.some(word => word.test(`${desc} ${msg}`));
  return isUnclear ? unknown : { state: "failed", desc: desc || msg || "支付失败" };
}

/** The JSON text in which a wallet or a bank has refused. Some do so with a result instead of an error. */
export function refusalIn(error: string | undefined, result: unknown): string | undefined {
  const told = parsed(result) as ServerReply | null | undefined;
  return error ?? (told?.code && !any200(told) ? String(result) : undefined);
}

/** What a wallet or a bank has told the host: an error's JSON text, or else the result's. */
export function walletOutcome(error: string | undefined, result: unknown): PaymentOutcome {
  const refusal = refusalIn(error, result);
  if (refusal !== undefined) return refused(parsed(refusal));
  return (parsed(result) as ServerReply | null | undefined)?.code ? paid : unknown;
}

const settled: PaymentOutcome = { ...paid, isSettled: true };
const resultTexts: Record<string, PaymentOutcome> = { 2: settled, 6: refused({ desc: "待支付" }) };

/** Undefined where the server didn't answer. */
async function askResult(address: string, { orderNo, payType }: PayOrder) {
  const answer = await get<{ payInfo?: string }>(address, { orderNo, payType }, any200);
  return answer.ok
    ? ((parsed(answer.data?.payInfo) ?? {}) as { status?: number | string | null })
    : undefined;
}

/** Asks the server about an order that the resident has paid, as far as the wallet can tell. */
export async function queryPayResult(address: string, order: PayOrder): Promise<PaymentOutcome> {
  const result = await askResult(address, order);
  if (!result) return unknown;
  // Of Alipay the server sends no status: that it knows the order is the answer.
  if (order.payType === PayConstants.PayTypeAliPay) return paid;
  const { status } = result;
  return status === undefined || status === null ? unknown : (resultTexts[status] ?? refused({}));
}

/** The same for an order of which no wallet has said anything: only the server's clear word counts. */
export async function lookUpPayment(address: string, order: PayOrder): Promise<PaymentOutcome | undefined> {
  return String((await askResult(address, order))?.status) === "2" ? settled : undefined;
}

/** Told where nobody knows whether a request has moved money. */
const LOST_PAYMENT = "付款结果未知，请在【我的->我的账单】里面查看最后结果";

/**
 * A request that itself moves money, such as a payment with a bank card. A payment with what `proves` it and a refusal
 * with a reason tell how that went; after anything else nobody knows, and it is remembered. So it is when the screen has
 * closed: nobody has seen the answer.
 */
export async function payByRequest<T>(
  life: ScreenLife,
  paysFor: readonly string[],
  request: NativeRequest,
  /** `clearCode` is that of a refusal which needs no reason. */
  { proves = () => true, clearCode }: { proves?(data: T | undefined): boolean; clearCode?: string } = {},
): Promise<PaymentOutcome & { reply?: ServerReply<T> }> {
  const begun = await beginTry(paysFor);
  const parameters = dataEntries(request.parameters);
  const { error, result } = await fromHost(answer =>
    NetworkManager.request({ ...request, parameters }, answer),
  );
  const reply = error ? undefined : ((result ?? undefined) as ServerReply<T> | undefined);
  let outcome = unknown;
  if (reply && any200(reply)) outcome = proves(reply.data) ? paid : unknown;
  else if (reply?.code && (reply.desc || reply.msg || String(reply.code) === clearCode))
    outcome = refused(reply);
  if (outcome.state === "unknown") return { ...outcome, desc: LOST_PAYMENT, reply };
  if (!life.closed) (outcome === paid ? endPaid : endTry)(begun);
  return { ...outcome, reply };
}

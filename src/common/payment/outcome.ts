import { type NativeRequest, NetworkManager } from "../../host/NetworkManager";
import { dataEntries } from "../dataEntries";
import { any200, fromHost, get, type ServerReply } from "../Requests";
import { parsed } from "../replies";
import type { PayOrder } from "./orders";
import { beginTry, endTriesFor, endTry } from "./paymentTries";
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

function failed(told: unknown): PaymentOutcome {
  const { desc, msg } = (told ?? {}) as ServerReply;
  return { state: "failed", desc: desc || msg || "支付失败" };
}

/** What a wallet or a bank has told the host: an error's JSON text, or else the result's. */
export function walletOutcome(error: string | undefined, result: unknown): PaymentOutcome {
  if (error !== undefined) return failed(parsed(error));
  const told = parsed(result) as ServerReply | null | undefined;
  if (!told?.code) return unknown;
  return any200(told) ? paid : failed(told);
}

const settled: PaymentOutcome = { ...paid, isSettled: true };
const resultTexts: Record<string, PaymentOutcome> = { 2: settled, 6: failed({ desc: "待支付" }) };

/** Undefined where the server didn't answer. */
async function askResult(address: string, { orderNo, payType }: PayOrder) {
  const answer = await get<{ payInfo?: string }>(address, { orderNo, payType }, any200);
  return answer.ok ? ((parsed(answer.data?.payInfo) ?? {}) as { status?: number | string }) : undefined;
}

/** Asks the server about an order that the resident has paid, as far as the wallet can tell. */
export async function queryPayResult(address: string, order: PayOrder): Promise<PaymentOutcome> {
  const result = await askResult(address, order);
  if (!result) return unknown;
  // Of Alipay the server sends no status: that it knows the order is the answer.
  if (order.payType === PayConstants.PayTypeAliPay) return paid;
  return result.status === undefined ? unknown : (resultTexts[result.status] ?? failed({}));
}

/** The same for an order of which no wallet has said anything: only the server's clear word counts. */
export async function lookUpPayment(address: string, order: PayOrder): Promise<PaymentOutcome | undefined> {
  return String((await askResult(address, order))?.status) === "2" ? settled : undefined;
}

/** Told where nobody knows whether a request has moved money. */
const LOST_PAYMENT = "付款结果未知，请在【我的->我的账单】里面查看最后结果";

/**
 * A request that itself moves money, such as a payment with a bank card. A payment with what `proves` it and a refusal
 * with a reason tell how that went; after anything else nobody knows, and it is remembered.
 */
export async function payByRequest<T>(
  paysFor: readonly string[],
  request: NativeRequest,
  proves: (data: T | undefined) => boolean = () => true,
): Promise<PaymentOutcome & { reply?: ServerReply<T> }> {
  const begun = await beginTry(paysFor);
  const parameters = dataEntries(request.parameters);
  const { error, result } = await fromHost(answer =>
    NetworkManager.request({ ...request, parameters }, answer),
  );
  const reply = error ? undefined : ((result ?? undefined) as ServerReply<T> | undefined);
  const isPaid = reply && any200(reply);
  const isClear = isPaid ? proves(reply.data) : reply?.code && (reply.desc || reply.msg);
  if (!isClear) return { state: "unknown", desc: LOST_PAYMENT, reply };
  if (isPaid) endTriesFor(paysFor);
  else endTry(begun);
  return { ...(isPaid ? paid : failed(reply)), reply };
}

import { events } from "../../host/events";
import { LocalStore, stored } from "../LocalStore";
import { listFrom } from "../replies";
import type { PayOrder } from "./orders";
import { type PayTypeCode, walletApps } from "./payTypes";

/** A wallet, a bank's page or a service has been asked for the money, and it may still arrive. */
export interface PaymentTry {
  id: number;
  /** Several tries may pay one order. A payment without an order of its own has none. */
  orderNo?: string;
  payType?: PayTypeCode;
  /** What is paid, by the names of `paidThings`. */
  paysFor: readonly string[];
  since: number;
  /** It is clear what has become of it. */
  isOver?: boolean;
}

const KEY = "paymentTries";

/** How long a wallet may still be silent when the resident has come back from it, in milliseconds. */
export const SILENCE = 3000;

/** When the app came to the front last. */
let cameBack = 0;
events.listen("nativeEventNotify", ({ nativeEventNotifyType }) => {
  if (nativeEventNotifyType === "appBecomeActive") cameBack = Date.now();
});

/** By then the server has the money or never gets it, in milliseconds. */
const KEPT = 24 * 60 * 60 * 1000;

/**
 * They outlive the screen that pays, and the script, which the host may end or run once more for another function. So
 * each question reads them anew. The newest stands last.
 */
const read = (): Promise<PaymentTry[]> =>
  new Promise(answer =>
    LocalStore.inquireData<PaymentTry[]>(KEY, kept =>
      answer(listFrom(stored(kept)).filter(({ since }) => Date.now() - since < KEPT)),
    ),
  );

let lastChange: Promise<unknown> = Promise.resolve();

function change(step: (tries: PaymentTry[]) => PaymentTry[]): Promise<void> {
  const done = lastChange.then(async () => LocalStore.saveData(KEY, step(await read())));
  lastChange = done;
  return done;
}

const end = (isMeant: (one: PaymentTry) => boolean): Promise<void> =>
  change(tries => tries.map(one => (isMeant(one) ? { ...one, isOver: true } : one)));

/**
 * To be awaited before any money can move, and before the host opens any page to pay on, whoever asks for it: the phone
 * may end the app in the middle of a payment, and a page may take the place of another.
 */
export async function beginTry(
  paysFor: readonly string[],
  { orderNo, payType }: Partial<Pick<PayOrder, "orderNo" | "payType">> = {},
): Promise<PaymentTry> {
  const begun = { id: Math.random(), orderNo, payType, paysFor, since: Date.now() };
  await change(tries => [...tries, begun]);
  return begun;
}

/** A clear word about this very payment has come, and the resident has it. */
export const endTry = ({ id }: PaymentTry): Promise<void> => end(one => one.id === id);

/** It has been paid. Whoever was asked about earlier tries at the same, and went on, has decided about those, too. */
export const endPaid = ({ since, paysFor }: PaymentTry): Promise<void> =>
  end(one => one.since <= since && one.paysFor.some(thing => paysFor.includes(thing)));

/** Whether no other payment has begun since. */
export async function isNewest({ since }: PaymentTry): Promise<boolean> {
  await lastChange;
  return (await read()).every(one => one.since <= since);
}

/** Whether no other payment is in doubt that may be in the same wallet. */
export const isAlone = async ({ id, payType }: PaymentTry): Promise<boolean> =>
  (await read()).every(one => one.id === id || one.isOver || (one.payType ?? payType) !== payType);

/**
 * Its page says that it was given up. That is no word about the money once another page to pay on has taken its place,
 * whatever was paid there, nor long after the resident came back without an answer. Answers whether the payment has ended.
 */
export async function giveUpTry(one: PaymentTry): Promise<boolean> {
  const wasLeft = walletApps.includes(one.payType) && one.since < cameBack && Date.now() - cameBack > SILENCE;
  if (wasLeft || !(await isNewest(one))) return false;
  await endTry(one);
  return true;
}

/** The server has said clearly how an order has ended, and so has each try to pay it. */
export const settleOrder = (orderNo: string): Promise<void> =>
  end(one => String(one.orderNo) === String(orderNo));

/** The tries at paying for any of these of which nobody knows what has become. */
export async function triesFor(paysFor: readonly string[]): Promise<PaymentTry[]> {
  await lastChange;
  return (await read()).filter(one => !one.isOver && one.paysFor.some(thing => paysFor.includes(thing)));
}

import { LocalStore, stored } from "../LocalStore";
import { listFrom } from "../replies";

/** A wallet, a bank's page or a service has been asked for the money, and it may still arrive. */
export interface PaymentTry {
  id: number;
  /** Several tries may pay one order. A payment without an order of its own has none. */
  orderNo?: string;
  /** What is paid, by the names of `paidThings`. */
  paysFor: readonly string[];
  since: number;
}

const KEY = "paymentTries";

/** By then the server has the money or never gets it, in milliseconds. */
const KEPT = 24 * 60 * 60 * 1000;

/**
 * They outlive the screen that pays, and the script, which the host may end or run once more for another function. So
 * each question reads them anew.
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

/** To be awaited before any money can move: the phone may end the app in the middle of a payment. */
export async function beginTry(paysFor: readonly string[], orderNo?: string): Promise<PaymentTry> {
  const begun = { id: Math.random(), orderNo, paysFor, since: Date.now() };
  await change(tries => [...tries, begun]);
  return begun;
}

/** It is clear what has become of it. */
export const endTry = ({ id }: PaymentTry): Promise<void> =>
  change(tries => tries.filter(one => one.id !== id));

/** The server has said clearly how an order has ended, and so has each try to pay it. */
export const settleOrder = (orderNo: string): Promise<void> =>
  change(tries => tries.filter(one => one.orderNo !== orderNo));

const isFor =
  (things: readonly string[]) =>
  ({ paysFor }: PaymentTry): boolean =>
    paysFor.some(thing => things.includes(thing));

/** What can be bought again was paid, after a question about the tries before: next time it is bought anew. */
export const endTriesFor = (paysFor: readonly string[]): Promise<void> =>
  change(tries => tries.filter(one => !isFor(paysFor)(one)));

/** The tries at paying for any of these. */
export async function triesFor(paysFor: readonly string[]): Promise<PaymentTry[]> {
  await lastChange;
  return (await read()).filter(isFor(paysFor));
}

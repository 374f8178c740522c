import { LocalStore, stored } from "../../LocalStore";
import { listFrom } from "../../replies";

interface Doubt {
  orderNo: string;
  /** The fees or the service that the order is for. */
  things: string[];
  since: number;
}

const KEY = "unconfirmedPayments";

/** By then the server has the money or never gets it, in milliseconds. */
const KEPT = 24 * 60 * 60 * 1000;

/**
 * Orders whose money may still arrive. They outlive their cashier, and the function that it belongs to: until the server
 * has the money, it offers the same bills again.
 */
let doubts: Promise<Doubt[]> | undefined;

const read = (): Promise<Doubt[]> =>
  new Promise(answer =>
    LocalStore.inquireData<Doubt[]>(KEY, kept =>
      answer(listFrom(stored(kept)).filter(({ since }) => Date.now() - since < KEPT)),
    ),
  );

function change(step: (now: Doubt[]) => Doubt[]): void {
  const next = (doubts ?? read()).then(step);
  doubts = next;
  next.then(now => {
    if (doubts === next) LocalStore.saveData(KEY, now);
  });
}

export function doubt(orderNo: string, things: readonly unknown[]): void {
  const added = { orderNo, things: things.map(String), since: Date.now() };
  change(now => [...now.filter(one => one.orderNo !== orderNo), added]);
}

/** The order has ended, and everybody knows how. */
export const settleDoubt = (orderNo: string): void =>
  change(now => now.filter(one => one.orderNo !== orderNo));

/** The numbers of the orders in doubt that are for any of these things. */
export async function doubtsAbout(things: readonly unknown[]): Promise<string[]> {
  doubts ??= read();
  const names = new Set(things.map(String));
  return (await doubts).filter(one => one.things.some(thing => names.has(thing))).map(one => one.orderNo);
}

/** As in a new run of the script, which reads them from the phone's store. */
export const rereadDoubts = (): void => {
  doubts = undefined;
};

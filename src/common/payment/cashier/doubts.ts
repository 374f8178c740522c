import type { PayOrder } from "../orders";

/**
 * Orders whose money may still arrive, by each thing that they are for. They outlive their cashier: until the server has
 * the money, it offers the same bills again.
 */
const doubts = new Map<string, PayOrder>();

export function doubt(order: PayOrder, things: readonly unknown[]): void {
  for (const thing of things) doubts.set(String(thing), order);
}

/** It has ended, and everybody knows how. */
export function settleDoubt(order: PayOrder): void {
  for (const [thing, { orderNo }] of doubts) if (orderNo === order.orderNo) doubts.delete(thing);
}

export const doubtAbout = (things: readonly unknown[]): PayOrder | undefined =>
  things.map(thing => doubts.get(String(thing))).find(order => order !== undefined);

/** For another resident. */
export const forgetDoubts = (): void => doubts.clear();

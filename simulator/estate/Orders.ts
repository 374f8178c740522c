import { makeAutoObservable, observableShallow } from "mobx";

/** An order how to answer the next requests to an address, or the next calls of an operation of the host. */
export interface OrderedAnswer {
  code?: string | number;
  msg?: string;
  data?: unknown;
  /** Sent as it is, in the place of a JSON reply. */
  text?: string;
  /** From the host: the first value of the operation's callback, which mostly is an error, or else the second. */
  error?: unknown;
  result?: unknown;
  /** Milliseconds until the answer. */
  delay?: number;
  /** Never answers; with "answer" the server or the device has done what it was asked for all the same. */
  lost?: boolean | "answer";
  /** How many are answered so: one, unless given. */
  times?: number;
}

export interface Order {
  path: string;
  answer: OrderedAnswer;
  /** How many more it answers. */
  left: number;
}

/** The orders that are still open; the first one to match answers. */
export class Orders {
  open: Order[] = [];

  constructor() {
    makeAutoObservable(this, { open: observableShallow });
  }

  add(path: string, answer: OrderedAnswer): void {
    this.open.push({ path, answer, left: answer.times ?? 1 });
  }

  withdraw(order: Order): void {
    this.open = this.open.filter(other => other !== order);
  }

  /** The answer for a request; a part of its address is enough. */
  forRequest(url: string): OrderedAnswer | undefined {
    return this.take(path => url.includes(path));
  }

  /** The answer for a call of the host: "DoorBellManager.request", or only those with a code, "DoorBellManager.request 102". */
  forCall(operation: string, [request]: unknown[]): OrderedAnswer | undefined {
    const { requestId } = (request ?? {}) as { requestId?: string };
    return this.take(path => path === operation || path === `${operation} ${requestId}`);
  }

  private take(matches: (path: string) => boolean): OrderedAnswer | undefined {
    const order = this.open.find(({ path }) => matches(path));
    if (!order) return undefined;
    order.left -= 1;
    if (order.left === 0) this.withdraw(order);
    return order.answer;
  }
}

export const never = new Promise<never>(() => {});

/** Waits until an ordered answer is due: for ever, if it is to get lost. */
export const due = ({ lost, delay }: OrderedAnswer): Promise<void> =>
  lost === true ? never : new Promise(resolve => (delay ? setTimeout(resolve, delay) : resolve()));

import { Hono } from "hono";
import { makeAutoObservable, observableShallow } from "mobx";
import { areas } from "../areas/areas";
import { checkSender } from "./checkSender";
import { createState } from "./createState";
import { Refusal } from "./service";
import type { EstateState, Scenario } from "./state";
import { updates } from "./updates";

/** An order how to answer the next requests whose address holds a text. */
export interface OrderedAnswer {
  code?: string | number;
  msg?: string;
  data?: unknown;
  /** Sent as it is, in the place of a JSON reply. */
  text?: string;
  /** Milliseconds until the answer. */
  delay?: number;
  /** Never answers. */
  lost?: boolean;
  /** How many requests are answered so: one, unless given. */
  times?: number;
}

export interface EstateRequest {
  method: string;
  url: string;
  body?: unknown;
  reply?: unknown;
}

interface Order {
  path: string;
  answer: OrderedAnswer;
  /** How many more requests it answers. */
  left: number;
}

/** The servers of a managed estate: one state, and a service for each path prefix. */
export class Estate {
  household: Scenario = "lived-in";
  state: EstateState = createState();
  readonly requests: EstateRequest[] = [];
  /** Those still open, the first one to match answers. */
  orders: Order[] = [];
  private readonly app = new Hono();

  constructor() {
    makeAutoObservable<this, "app">(this, {
      state: false,
      app: false,
      requests: observableShallow,
    });
    this.app.use(
      "*",
      checkSender(() => this.state),
    );
    const services = [updates, ...areas.flatMap(area => area.services ?? [])];
    for (const service of services) service(this.app, () => this.state);
    this.app.onError((error, context) => {
      const refused = error instanceof Refusal;
      if (!refused) console.error(error);
      const { code, message, data } = refused ? error : new Refusal("500", "服务异常");
      return context.json({ code, msg: message, desc: message, data });
    });
    this.app.notFound(context => context.json({ code: "404", msg: "服务不存在" }, 404));
  }

  /** Starts over with a household. What its surroundings hold ready for it stays. */
  scenario(name: Scenario): void {
    const { scriptUpdate, home } = this.state;
    this.household = name;
    this.state = { ...createState(name), scriptUpdate };
    this.state.home.pairing = home.pairing;
  }

  /** A device has found its way into the home's Wi-Fi and soon turns up here. */
  deviceJoinsWifi(sign: string): void {
    this.state.home.bindable[sign].waits = 2;
  }

  answer(path: string, answer: OrderedAnswer): void {
    this.orders.push({ path, answer, left: answer.times ?? 1 });
  }

  withdraw(order: Order): void {
    this.orders = this.orders.filter(open => open !== order);
  }

  async fetch(request: Request): Promise<Response> {
    const text = await request.clone().text();
    const entry: EstateRequest = { method: request.method, url: request.url, body: readable(text) };
    this.note(entry);
    const ordered = this.orderFor(request.url);
    if (ordered?.lost) return new Promise(() => {});
    if (ordered?.delay) await new Promise(resolve => setTimeout(resolve, ordered.delay));
    const response = (ordered && orderedReply(ordered)) ?? (await this.app.fetch(request));
    const reply = await response.clone().text();
    this.noteReply(entry, readable(reply));
    return response;
  }

  private note(entry: EstateRequest): void {
    this.requests.push(entry);
  }

  private noteReply(entry: EstateRequest, reply: unknown): void {
    const place = this.requests.indexOf(entry);
    entry.reply = reply;
    // The same entry again, so that whoever shows the list hears of the reply.
    if (place >= 0) this.requests[place] = { ...entry };
  }

  private orderFor(url: string): OrderedAnswer | undefined {
    const order = this.orders.find(({ path }) => url.includes(path));
    if (!order) return undefined;
    order.left -= 1;
    if (order.left === 0) this.withdraw(order);
    return order.answer;
  }
}

/** The reply of an order; nothing where it only delays. */
function orderedReply({ code, msg, data, text }: OrderedAnswer): Response | undefined {
  if (text !== undefined) return new Response(text);
  if (code === undefined && msg === undefined && data === undefined) return undefined;
  return Response.json({ code: code ?? "200", msg: msg ?? "", desc: msg ?? "", data });
}

function readable(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

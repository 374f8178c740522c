import { Hono } from "hono";
import { makeAutoObservable, observableRef, observableShallow } from "mobx";
import { areas } from "../areas/areas";
import settings from "../settings.json";
import { checkSender } from "./checkSender";
import { createState } from "./createState";
import { idsAsNumbers } from "./numberedIds";
import { due, never, type OrderedAnswer, Orders } from "./Orders";
import { ask, envelopeOf, Refusal } from "./service";
import type { EstateState, Scenario } from "./state";
import { updates } from "./updates";

export type { OrderedAnswer };

interface EstateRequest {
  method: string;
  url: string;
  body?: unknown;
  reply?: unknown;
}

/** The servers of a managed estate: one state, and a service for each path prefix. */
export class Estate {
  household: Scenario = "lived-in";
  state: EstateState = createState();
  readonly requests: EstateRequest[] = [];
  readonly orders = new Orders();
  /** Whether the phone gets through to the servers. */
  isReached = () => true;
  private readonly app = new Hono();

  constructor() {
    makeAutoObservable<this, "app">(this, {
      state: observableRef,
      app: false,
      orders: false,
      isReached: false,
      requests: observableShallow,
    });
    this.app.use(
      "*",
      checkSender(() => this.state),
    );
    this.app.use("*", async (_, next) => {
      this.goOn();
      await next();
      this.goOn();
    });
    const services = [updates, ...areas.flatMap(area => area.services ?? [])];
    for (const service of services) service(this.app, () => this.state);
    this.app.onError((error, context) => {
      const refused = error instanceof Refusal;
      if (!refused) console.error(error);
      const { code, message, data } = refused ? error : new Refusal("500", "服务异常");
      return context.json(envelopeOf(context.req.url).wrap(code, message, data));
    });
    this.app.notFound(context => {
      const { method, path, url } = context.req;
      // There are no films here, which screens do without.
      if (!url.startsWith(settings.APP_MEDIA_HOST))
        console.error(`No service in simulator/areas answers ${method} ${path}`);
      return context.json({ code: "404", msg: "服务不存在" }, 404);
    });
  }

  /** Starts over with a household. What its surroundings hold ready for it stays. */
  scenario(name: Scenario): void {
    const { scriptUpdate, clockAhead, home } = this.state;
    this.household = name;
    this.state = { ...createState(name === "numbered" ? "lived-in" : name), scriptUpdate, clockAhead };
    this.state.home.pairing = home.pairing;
  }

  /** Time has passed, or a device has done something. */
  goOn(): void {
    for (const area of areas) area.goOn?.(this.state);
  }

  /** A device has found its way into the home's Wi-Fi and soon turns up here. */
  deviceJoinsWifi(sign: string): void {
    this.state.home.bindable[sign].waits = 2;
  }

  /** Somebody asks from another phone. This one sees nothing of it. */
  ask(path: string, body: object): unknown {
    return ask(this.app, path, body);
  }

  async fetch(request: Request): Promise<Response> {
    const text = await request.clone().text();
    const entry: EstateRequest = { method: request.method, url: request.url, body: readable(text) };
    this.note(entry);
    if (!this.isReached()) throw new TypeError("Network request failed");
    const order = this.orders.forRequest(request.url);
    if (order) await due(order);
    const response = (order && orderedReply(order, request.url)) ?? (await this.app.fetch(request));
    if (order?.lost) return never;
    const reply = await response.clone().text();
    const told = this.told(reply);
    this.noteReply(entry, readable(told));
    return told === reply ? response : new Response(told, response);
  }

  /** A JSON text as this household's servers and host tell it. */
  told(json: string, form = idsAsNumbers): string {
    return this.household === "numbered" ? form(json) : json;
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
}

/** The reply of an order; nothing where it only delays. */
function orderedReply({ code, msg = "", data, text }: OrderedAnswer, url: string): Response | undefined {
  if (text !== undefined) return new Response(text);
  if (code === undefined && !msg && data === undefined) return undefined;
  const { ok, wrap } = envelopeOf(url);
  return Response.json(wrap(code ?? ok, msg, data));
}

function readable(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

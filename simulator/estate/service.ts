import type { Hono } from "hono";
import { understood } from "./numberedIds";
import type { EstateState } from "./state";

/** Adds the addresses of one service. The state is asked for at each request: a scenario replaces it. */
export type Service = (app: Hono, state: () => EstateState) => void;

/** Thrown anywhere in a service, it ends the request with this reply. */
export class Refusal extends Error {
  constructor(
    readonly code: string | number,
    message: string,
    readonly data?: unknown,
  ) {
    super(message);
  }
}

/** The form of a service's replies, also of its refusals. */
interface Envelope {
  /** The code of a success. */
  ok: string | number;
  wrap(code: string | number, text: string, data: unknown): object;
}

export const envelopes = {
  usual: { ok: "200", wrap: (code, text, data) => ({ code, msg: text, desc: text, data }) },
  parking: { ok: "22000", wrap: (errcode, errmsg, data) => ({ errcode, errmsg, data }) },
  map: { ok: 0, wrap: (status, message, result) => ({ status, message, result }) },
} satisfies Record<string, Envelope>;

const byPrefix = new Map<string, Envelope>();

/** The envelope of the service that answers at an address. Of two prefixes that fit the longer one counts. */
export function envelopeOf(url: string): Envelope {
  const { pathname } = new URL(url);
  const prefixes = [...byPrefix.keys()].filter(prefix => pathname.startsWith(prefix));
  const longest = prefixes.sort((a, b) => b.length - a.length)[0];
  return byPrefix.get(longest) ?? envelopes.usual;
}

// biome-ignore lint/suspicious/noExplicitAny: each request has a body of its own form
type Answer = (body: any) => unknown;

/** What is answered at each address. */
const answers = new WeakMap<Hono, Map<string, Answer>>();

/** Asks a service without a phone and its network; the answer is there at once. */
export function ask(app: Hono, path: string, body: object): unknown {
  const answer = answers.get(app)?.get(path);
  if (!answer) throw new Error(`No service answers ${path}`);
  return answer(body);
}

/**
 * Answers requests under a prefix: `post` with what the function makes of the body, `get` of the query and of what the
 * path names. A service with an envelope of its own has a prefix of its own, too.
 */
export function answering(app: Hono, prefix: string, envelope: Envelope = envelopes.usual) {
  byPrefix.set(prefix, envelope);
  const success = async (data: unknown) => envelope.wrap(envelope.ok, "成功", await data);
  const known = answers.get(app) ?? new Map<string, Answer>();
  answers.set(app, known);
  return {
    post(path: string, answer: Answer) {
      known.set(prefix + path, answer);
      app.post(prefix + path, async context =>
        context.json(await success(answer(understood(await context.req.text())))),
      );
    },
    get: (path: string, answer: Answer) =>
      app.get(prefix + path, async context => {
        const { req } = context;
        return context.json(
          await success(answer(understood(JSON.stringify({ ...req.query(), ...req.param() })))),
        );
      }),
  };
}

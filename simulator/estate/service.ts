import type { Hono } from "hono";
import type { EstateState } from "./state";

/** Adds the addresses of one service. The state is asked for at each request: a scenario replaces it. */
export type Service = (app: Hono, state: () => EstateState) => void;

/** Thrown anywhere in a service, it ends the request with this reply. */
export class Refusal extends Error {
  constructor(
    readonly code: string,
    message: string,
    readonly data?: unknown,
  ) {
    super(message);
  }
}

// biome-ignore lint/suspicious/noExplicitAny: each request has a body of its own form
type Answer = (body: any) => unknown;

/** Answers requests under a prefix: `post` with what the function makes of the body, `get` of the query. */
export const answering = (app: Hono, prefix: string) => ({
  post: (path: string, answer: Answer) =>
    app.post(prefix + path, async context => context.json(success(answer(await context.req.json())))),
  get: (path: string, answer: Answer) =>
    app.get(prefix + path, context => context.json(success(answer(context.req.query())))),
});

const success = (data: unknown) => ({ code: "200", msg: "成功", desc: "成功", data });

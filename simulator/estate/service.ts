import type { Context, Hono } from "hono";
import type { EstateState } from "./state";

/** Adds the addresses of one service. The state is asked for at each request: a scenario replaces it. */
export type Service = (app: Hono, state: () => EstateState) => void;

export const ok = (context: Context, data?: unknown) =>
  context.json({ code: "200", msg: "成功", desc: "成功", data });

export const refuse = (context: Context, code: string, msg: string, data?: unknown) =>
  context.json({ code, msg, desc: msg, data });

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

import type { HostCallback, HostMessage } from "../host/hostModule";
import type { NativeSdkModule, NativeSdkRequest } from "../host/NativeSdk";
import { type NativeRequest, NetworkManager } from "../host/NetworkManager";
import { network, TIME_LIMIT } from "../shell/network/NetworkKit";
import { log } from "./log";
import { withQuery } from "./query";

// Every request of the app, on either road, ends here: with exactly one answer, never with an exception.

/** What servers and device SDKs reply. Payloads differ by service; callers name the one they expect. */
// biome-ignore lint/suspicious/noExplicitAny: see above
export interface ServerReply<T = any> {
  code?: string | number;
  msg?: string;
  desc?: string;
  data?: T;
  [field: string]: unknown;
}

export type Answer<T> =
  | { ok: true; data: T; reply: ServerReply<T> }
  /** `reply` is missing when nothing readable came back. `desc` can be shown to the resident. */
  | { ok: false; reply?: ServerReply; desc: string };

export const NO_REPLY = "网络异常，请检查后重试！";

/** Which codes count as a success; services differ, and so do the screens that ask them. */
export type SuccessRule = (code: unknown) => boolean;

/** The text "200" alone, or another of the given texts. */
export const codes =
  (...accepted: string[]): SuccessRule =>
  code =>
    accepted.includes(code as string);
export const text200 = codes("200");
/** 200 as a text or as a number. */
export const any200: SuccessRule = code => String(code) === "200";

// biome-ignore lint/suspicious/noExplicitAny: see `ServerReply`
export function post<T = any>(
  address: string,
  body: object,
  rule: SuccessRule = text200,
): Promise<Answer<T>> {
  return ask(address, { method: "POST", body: JSON.stringify(body) }, rule);
}

// biome-ignore lint/suspicious/noExplicitAny: see `ServerReply`
export function get<T = any>(
  address: string,
  query: Record<string, unknown> = {},
  rule: SuccessRule = text200,
): Promise<Answer<T>> {
  return ask(withQuery(address, query), { method: "GET" }, rule);
}

async function ask<T>(
  address: string,
  options: { method: "GET" | "POST"; body?: string },
  rule: SuccessRule,
) {
  const headers = { "Content-Type": "application/json" };
  try {
    const response = await network.fetch(address, { ...options, headers });
    return judged<T>((await response.json()) as ServerReply<T>, rule);
  } catch {
    return judged<T>(undefined, rule);
  }
}

/** A request on the host's channel. */
export async function askHost<T>(request: NativeRequest, rule: SuccessRule = any200): Promise<Answer<T>> {
  const { error, result } = await fromHost(answer => NetworkManager.request(request, answer));
  return error ? refused(error) : judged<T>(result as ServerReply<T>, rule);
}

/** A request to one of the host's device SDKs. */
export async function askSdk<T>(
  module: NativeSdkModule,
  request: NativeSdkRequest,
  timeLimit?: number,
): Promise<Answer<T>> {
  const { error, result } = await fromHost(answer => module.request(request, answer), timeLimit);
  return error ? refused(error) : judged<T>(result as ServerReply<T>, any200);
}

function judged<T>(reply: ServerReply<T> | undefined, rule: SuccessRule): Answer<T> {
  if (reply && typeof reply === "object") {
    return rule(reply.code) ? { ok: true, data: reply.data as T, reply } : refused(reply);
  }
  return { ok: false, desc: NO_REPLY };
}

const refused = (reply: ServerReply): Answer<never> => ({
  ok: false,
  reply,
  desc: String(reply.msg || reply.desc || NO_REPLY),
});

export interface HostAnswer {
  error?: HostMessage;
  result?: unknown;
}

/**
 * Calls an operation of the host that answers through a callback with JSON texts. A host that answers twice is heard
 * once; one that can't be asked, doesn't answer, or not in JSON, counts as failed.
 */
export function fromHost(call: (answer: HostCallback) => void, timeLimit = TIME_LIMIT): Promise<HostAnswer> {
  return new Promise(resolve => {
    const fail = (reason: string) => {
      resolve({ error: { desc: NO_REPLY } });
      log(reason);
    };
    const timer = setTimeout(() => fail("The host didn't answer"), timeLimit);
    const answer: HostCallback = (error, result) => {
      clearTimeout(timer);
      try {
        const value = JSON.parse(error || (result ?? "null"));
        if (!error) resolve({ result: value });
        else resolve({ error: value && typeof value === "object" ? value : { desc: NO_REPLY } });
      } catch {
        fail("The host's answer was not JSON");
      }
    };
    try {
      call(answer);
    } catch {
      clearTimeout(timer);
      fail("The host has no such operation");
    }
  });
}

/** Marks a call to the host: the time of day, and the milliseconds within its second. */
export function callBackKey(): string {
  const now = new Date();
  return `${now.toTimeString().slice(0, 8)} ${now.getMilliseconds()}`;
}

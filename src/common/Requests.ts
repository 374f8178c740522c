import type { HostMessage } from "../host/hostModule";
import type { NativeSdkModule, NativeSdkRequest } from "../host/NativeSdk";
import { type NativeRequest, NetworkManager } from "../host/NetworkManager";
import { network, parseReply, TIME_LIMIT } from "../shell/network/NetworkKit";
import { dataEntries } from "./dataEntries";
import { log } from "./log";
import { withQuery } from "./query";

// Every request of the app, over either channel, ends here: with exactly one answer, never with an exception.

/** What servers and device SDKs reply. Payloads differ by service; callers name the one they expect. */
// biome-ignore lint/suspicious/noExplicitAny: see above
export interface ServerReply<T = any> {
  code?: string | number;
  msg?: string;
  desc?: string;
  data?: T;
  [field: string]: unknown;
}

/** Whoever reads something out of `data` puts that in its place; `reply` stays as it came. */
export interface Accepted<T> {
  ok: true;
  data: T;
  reply: ServerReply;
}

export type Answer<T> = Accepted<T> | Refused;

/** `reply` is missing when nothing readable came back. `desc` can be shown to the resident. */
export interface Refused {
  ok: false;
  reply?: ServerReply;
  desc: string;
  /** Which of the reply's two texts is meant for the resident, where it has both. */
  first?: "msg" | "desc";
}

/** The codes with which servers call a reply a success; the last is the car park's. */
export const SUCCESSES = ["200", "22000"];

/**
 * Why a reply refuses, in words for the resident, if it says so. One that calls itself a success, though not in the form
 * that its request wants, has no reason to tell.
 */
export function wordsOf(reply: ServerReply, first: Refused["first"] = "msg"): string {
  const { code, errcode, msg, desc, errmsg } = reply;
  if (SUCCESSES.includes(String(errcode ?? code))) return "";
  return String((first === "desc" ? desc || msg : msg || desc) || errmsg || "");
}

/** Nobody knows what has become of a request: what it was to change may have changed. */
export const isUnanswered = (answer: Answer<unknown>): boolean =>
  !answer.ok && (answer.reply?.code ?? answer.reply?.errcode) === undefined;

export const NO_REPLY = "网络异常，请检查后重试！";

/** Which replies count as a success; services differ, and so do the screens that ask them. */
export type SuccessRule = (reply: ServerReply) => boolean;

/** A `code` that is one of the given texts. */
export const codes =
  (...accepted: string[]): SuccessRule =>
  ({ code }) =>
    accepted.includes(code as string);
export const text200 = codes("200");
/** 200 as a text or as a number. */
export const any200: SuccessRule = ({ code }) => String(code) === "200";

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

type HostOptions = Partial<Omit<NativeRequest, "requestUrl" | "callBackKey" | "parameters">> & {
  rule?: SuccessRule;
  /** Ends the request's key, which tells apart those that go out together. */
  suffix?: string;
  /** Only a server has a word for the resident: what the host says of its own failures counts as no reply. */
  muteHost?: boolean;
  /** For whoever can't wait as long as other requests may take, in milliseconds. */
  limit?: number;
};

/** Photos go up first, which takes a slow connection a while. An iPhone offers no way out of the wait. */
export const UPLOAD_LIMIT = 2 * 60_000;

/** A request on the host's channel. Some services have two forms, told apart by `way`. */
export async function askHost<T>(
  requestUrl: string,
  parameters: object,
  { rule = any200, way = "0", suffix = "", muteHost, limit, ...more }: HostOptions = {},
): Promise<Answer<T>> {
  const key = callBackKey() + suffix;
  const request = { requestUrl, callBackKey: key, way, parameters: dataEntries(parameters), ...more };
  const { error, unheard, result } = await fromHost(answer => NetworkManager.request(request, answer), {
    limit: limit ?? (more.images?.length ? UPLOAD_LIMIT : undefined),
  });
  // It may have failed after the server had done its part, whatever code it names.
  if (error && !unheard && !muteHost)
    return refused({ ...error, code: undefined, hostCode: error.code }, "desc");
  return judged<T>(result as ServerReply<T> | undefined, rule, "desc");
}

/** A request to one of the host's device SDKs. */
export async function askSdk<T>(
  module: NativeSdkModule,
  request: NativeSdkRequest,
  limit?: number,
): Promise<Answer<T>> {
  const { error, unheard, result } = await fromHost(answer => module.request(request, answer), { limit });
  if (error && !unheard) return refused(error, "desc");
  return judged<T>(result as ServerReply<T> | undefined, any200, "desc");
}

/** On the host's channel a reply's `desc` is meant for the resident, on the app's own one its `msg`. */
function judged<T>(
  reply: ServerReply<T> | undefined,
  rule: SuccessRule,
  first: Refused["first"] = "msg",
): Answer<T> {
  if (reply && typeof reply === "object") {
    return rule(reply) ? { ok: true, data: reply.data as T, reply } : refused(reply, first);
  }
  return { ok: false, desc: NO_REPLY };
}

export const refused = (reply: ServerReply, first: Refused["first"]): Refused => ({
  ok: false,
  reply,
  desc: wordsOf(reply, first) || NO_REPLY,
  first,
});

/** In milliseconds. */
const MOMENT = 1000;

interface HostAnswer {
  error?: HostMessage;
  /** The error is our own: the host has said nothing that can be understood. */
  unheard?: boolean;
  result?: unknown;
  /** What the host gave besides the result, read in the same way. */
  more?: unknown[];
}

interface Reading {
  /** JSON unless told otherwise. With "value" the callback has no place for an error: all it gets is a result. */
  as?: "json" | "text" | "value";
  /** How long the host may take, in milliseconds: `Infinity` for what waits for the resident. */
  limit?: number;
}

type Values = (string | null | undefined)[];

/**
 * Calls an operation of the host that answers through a callback: with an error, or else with results. A host that
 * answers twice is heard once; one that can't be asked, doesn't answer in time, or not in the form that was agreed on,
 * counts as failed.
 */
export function fromHost(
  // biome-ignore lint/suspicious/noExplicitAny: operations differ in what their callbacks get
  call: (answer: (...values: any[]) => void) => void,
  { as = "json", limit = TIME_LIMIT }: Reading = {},
): Promise<HostAnswer> {
  return new Promise(resolve => {
    const fail = (reason: string) => {
      resolve({ error: { desc: NO_REPLY }, unheard: true });
      log(reason);
    };
    const due = Date.now() + limit;
    const end = () => fail("The host didn't answer");
    // When the phone has slept, the time is up before an answer that has waited can be heard.
    const late = () => {
      if (Date.now() - due < MOMENT) end();
      else timer = setTimeout(end, MOMENT);
    };
    let timer = Number.isFinite(limit) ? setTimeout(late, limit) : undefined;
    try {
      call((...values) => {
        clearTimeout(timer);
        try {
          resolve(as === "value" ? { result: values[0] } : read(values, as === "json"));
        } catch {
          fail("The host's answer was not JSON");
        }
      });
    } catch {
      clearTimeout(timer);
      fail("The host has no such operation");
    }
  });
}

function read([error, result, ...more]: Values, json: boolean): HostAnswer {
  const parse = (text?: string | null) => (json ? parseReply(text ?? "null") : text);
  if (!error) return { result: parse(result), ...(more.length > 0 && { more: more.map(parse) }) };
  if (!json) return { error: { desc: error } };
  const told = parse(error);
  return { error: told && typeof told === "object" ? told : { desc: NO_REPLY } };
}

/** Marks a call to the host: the time of day, and the milliseconds within its second. */
export function callBackKey(): string {
  const now = new Date();
  return `${now.toTimeString().slice(0, 8)} ${now.getMilliseconds()}`;
}

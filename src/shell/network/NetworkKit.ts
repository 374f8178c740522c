import { keyManager } from "./KeyManager";
import { signUtil } from "./SignUtil";
import { serverClock } from "./serverClock";

export { cryptoUtil } from "./CryptoUtil";
export { keyManager } from "./KeyManager";
export { signUtil } from "./SignUtil";

interface RequestOptions {
  method: "GET" | "POST";
  headers?: Record<string, string>;
  body?: string;
}

/** The longest that a request may take, its body included; then it counts as a failed transfer. */
export const TIME_LIMIT = 30_000;

/** Nearer than this a phone's clock is to the servers' for them, in milliseconds. */
const NEAR_ENOUGH = 60_000;

/**
 * Reads JSON where a field that is null holds nothing, as if it were missing: what stands in for a missing one then holds
 * for both. It is still there, so that a newer record takes the value away from an older one.
 */
export const parseReply = (text: string) =>
  JSON.parse(text, (_, value) => {
    if (value && typeof value === "object" && !Array.isArray(value))
      for (const name in value) value[name] ??= undefined;
    return value;
  });

/** The app's own channel to the servers. Screens use it through `common/Requests`. */
export const network = {
  async fetch(address: string, options: RequestOptions): Promise<{ json(): Promise<unknown> }> {
    const before = serverClock.now() - Date.now();
    let text = await sendSigned(address, options);
    const corrected = Math.abs(serverClock.now() - Date.now() - before) > NEAR_ENOUGH;
    // The first answer has told a phone the true time: what was refused for the wrong one goes out once more.
    if (corrected && refusesSignature(text)) text = await sendSigned(address, options);
    return { json: async () => parseReply(text) };
  },
};

async function sendSigned(address: string, options: RequestOptions): Promise<string> {
  const signature = signUtil.headers(
    { method: options.method, address, body: options.body },
    keyManager.getAppKey() ?? "",
    keyManager.getAppSecret() ?? "",
  );
  const { text, date } = await transfer(address, {
    ...options,
    headers: { ...options.headers, ...signature },
  });
  serverClock.learn(date);
  return text;
}

function refusesSignature(text: string): boolean {
  try {
    const { code, errcode } = JSON.parse(text);
    return String(code ?? errcode) === "401";
  } catch {
    return false;
  }
}

/** Sends a request and waits for its whole answer, within the time limit. */
export async function transfer(
  address: string,
  options?: RequestOptions,
): Promise<{ ok: boolean; text: string; date: string | null }> {
  const stop = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, fail) => {
    timer = setTimeout(() => {
      fail(new Error("The server did not answer in time"));
      stop.abort();
    }, TIME_LIMIT);
  });
  const answer = async () => {
    const response = await fetch(address, { ...options, signal: stop.signal });
    return { ok: response.ok, text: await response.text(), date: response.headers.get("Date") };
  };
  try {
    return await Promise.race([answer(), tooLate]);
  } finally {
    clearTimeout(timer);
  }
}

import { keyManager } from "./KeyManager";
import { signUtil } from "./SignUtil";

export { cryptoUtil } from "./CryptoUtil";
export { keyManager } from "./KeyManager";
export { signUtil } from "./SignUtil";

export interface RequestOptions {
  method: "GET" | "POST";
  headers?: Record<string, string>;
  body?: string;
}

/** The longest that a request may take, its body included; then it counts as a failed transfer. */
export const TIME_LIMIT = 30_000;

/** The app's own road to the servers. Screens use it through `common/Requests`. */
export const network = {
  async fetch(address: string, options: RequestOptions): Promise<{ json(): Promise<unknown> }> {
    const signature = signUtil.headers(
      { method: options.method, address, body: options.body },
      keyManager.getAppKey() ?? "",
      keyManager.getAppSecret() ?? "",
    );
    const headers = { ...options.headers, ...signature };
    const { text } = await transfer(address, { ...options, headers });
    return { json: async () => JSON.parse(text) };
  },
};

/** Sends a request and waits for its whole answer, within the time limit. */
export async function transfer(
  address: string,
  options?: RequestOptions,
): Promise<{ ok: boolean; text: string }> {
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
    return { ok: response.ok, text: await response.text() };
  };
  try {
    return await Promise.race([answer(), tooLate]);
  } finally {
    clearTimeout(timer);
  }
}

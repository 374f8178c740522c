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
    const stop = new AbortController();
    let timer: ReturnType<typeof setTimeout> | undefined;
    const tooLate = new Promise<never>((_, fail) => {
      timer = setTimeout(() => {
        fail(new Error("The server did not answer in time"));
        stop.abort();
      }, TIME_LIMIT);
    });
    const transfer = async () => {
      const response = await fetch(address, {
        ...options,
        headers: { ...options.headers, ...signature },
        signal: stop.signal,
      });
      return response.text();
    };
    try {
      const text = await Promise.race([transfer(), tooLate]);
      return { json: async () => JSON.parse(text) };
    } finally {
      clearTimeout(timer);
    }
  },
};

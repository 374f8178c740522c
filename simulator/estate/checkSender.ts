import { hmac } from "@noble/hashes/hmac.js";
import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import type { MiddlewareHandler } from "hono";
import settings from "../settings.json";
import { Refusal } from "./service";
import type { EstateState } from "./state";

/** The simulated host's login with the servers. */
export const HOST_SESSION = "host-session";

const MINUTES = 60_000;
const seen = new Set<string>();

/**
 * Lets in what the app signed, each request once, and what the host sends with its own login. Pages are open to all.
 * Every answer tells the servers' time.
 */
export const checkSender =
  (state: () => EstateState): MiddlewareHandler =>
  async (context, next) => {
    const { req } = context;
    const now = Date.now() + state().clockAhead;
    context.header("Date", new Date(now).toUTCString());
    if (!/^\/(tessel|velt)-/.test(req.path) || req.header("X-Host-Session") === HOST_SESSION) return next();

    const time = req.header("X-App-Time") ?? "";
    const once = req.header("X-App-Once") ?? "";
    const address = req.url.replace(/^https?:\/\/[^/]+/, "");
    const digest = bytesToHex(sha256(utf8ToBytes(await req.raw.clone().text())));
    const expected = hmac(
      sha256,
      utf8ToBytes(settings.APP_SECRET),
      utf8ToBytes(`${req.method}\n${address}\n${time}\n${once}\n${digest}`),
    );
    const fresh = Math.abs(now - Number(time)) < 5 * MINUTES && !seen.has(once);
    if (!fresh || req.header("X-App-Signature") !== bytesToHex(expected))
      throw new Refusal("401", "签名无效");
    seen.add(once);
    return next();
  };

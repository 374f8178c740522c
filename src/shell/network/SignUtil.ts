import { hmac } from "@noble/hashes/hmac.js";
import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { randomBytes } from "../../phone/random";
import { serverClock } from "./serverClock";

interface SignedRequest {
  method: string;
  address: string;
  body?: string;
}

/**
 * Signs a request so that the servers know it for ours, unchanged and sent once: an HMAC-SHA256 under the application
 * secret over method, path with query, time, a value of its own and the body's digest, a line each.
 */
export const signUtil = {
  headers(request: SignedRequest, appKey: string, appSecret: string): Record<string, string> {
    const time = String(serverClock.now());
    const once = bytesToHex(randomBytes(16));
    const path = request.address.replace(/^https?:\/\/[^/]+/, "");
    const body = bytesToHex(sha256(utf8ToBytes(request.body ?? "")));
    const text = [request.method, path, time, once, body].join("\n");
    return {
      "X-App-Key": appKey,
      "X-App-Time": time,
      "X-App-Once": once,
      "X-App-Signature": bytesToHex(hmac(sha256, utf8ToBytes(appSecret), utf8ToBytes(text))),
    };
  },
};

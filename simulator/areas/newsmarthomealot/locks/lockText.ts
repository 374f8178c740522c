import { gcm } from "@noble/ciphers/aes.js";
import { bytesToHex, bytesToUtf8, hexToBytes, randomBytes, utf8ToBytes } from "@noble/ciphers/utils.js";
import { settings } from "../../../../src/shell/network/Settings";

// The lock service reads and writes passwords by itself: no real one shares the app's code.

/** In hexadecimal digits. */
const NONCE = 24;

const cipher = (nonce: string) => gcm(hexToBytes(settings.APP_LOCK_KEY), hexToBytes(nonce));

export const passwordIn = (text: string): string =>
  bytesToUtf8(cipher(text.slice(0, NONCE)).decrypt(hexToBytes(text.slice(NONCE))));

export function textOf(password: string): string {
  const nonce = bytesToHex(randomBytes(NONCE / 2));
  return nonce + bytesToHex(cipher(nonce).encrypt(utf8ToBytes(password)));
}

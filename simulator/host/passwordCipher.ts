import { bytesToHex, hexToBytes, utf8ToBytes } from "@noble/hashes/utils.js";

// The host's cipher for the passwords of gateways and door bells. The servers keep what it makes, and can't read it.

const PREFIX = "V1";

/** Its own inverse. */
const turned = (bytes: Uint8Array): Uint8Array => bytes.map((byte, place) => byte ^ 0x5a ^ (place & 0xf));

export const enciphered = (text: string): string => PREFIX + bytesToHex(turned(utf8ToBytes(text)));

/** Nothing for a text that the cipher never made. */
export function deciphered(cipher: string): string | undefined {
  const hex = cipher.slice(PREFIX.length);
  if (!cipher.startsWith(PREFIX) || !/^([0-9a-f]{2})+$/.test(hex)) return undefined;
  return new TextDecoder().decode(turned(hexToBytes(hex)));
}

import { gcm } from "@noble/ciphers/aes.js";
import { managedNonce } from "@noble/ciphers/utils.js";
import { x25519 } from "@noble/curves/ed25519.js";
import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, concatBytes, hexToBytes, utf8ToBytes } from "@noble/hashes/utils.js";
import { Refusal } from "../../estate/service";

// Pay passwords travel sealed from the host to the card services, so that nothing between the two can read them. The
// curve does what RSA does on a phone: a browser takes a second to make an RSA key, and the screens see a text anyway.

/** The card services' own. The host knows the public key alone. */
const services = x25519.keygen();

/** By this word whoever lists a request knows what to hide. */
const MARK = "encrypted:";

const KEY_LENGTH = 32;

const cipherFor = (shared: Uint8Array, sender: Uint8Array) =>
  managedNonce(gcm)(sha256(concatBytes(shared, sender)));

/** What the host makes of a record with a password. The same password never looks the same twice. */
export function sealed(text: string): string {
  const once = x25519.keygen();
  const cipher = cipherFor(x25519.getSharedSecret(once.secretKey, services.publicKey), once.publicKey);
  return MARK + bytesToHex(concatBytes(once.publicKey, cipher.encrypt(utf8ToBytes(text))));
}

export interface PasswordRecord {
  payPassword: string;
  userId?: string;
  /** Of the card to release. */
  orderId?: string;
}

/** What the card services read out of it. */
export function unsealed(text: unknown): PasswordRecord {
  try {
    const bytes = hexToBytes(String(text).slice(MARK.length));
    const sender = bytes.slice(0, KEY_LENGTH);
    const cipher = cipherFor(x25519.getSharedSecret(services.secretKey, sender), sender);
    return JSON.parse(new TextDecoder().decode(cipher.decrypt(bytes.slice(KEY_LENGTH))));
  } catch {
    throw new Refusal("400", "支付密码未加密或密文无效");
  }
}

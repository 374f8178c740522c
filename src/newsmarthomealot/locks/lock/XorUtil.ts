import { gcm } from "@noble/ciphers/aes.js";
import { bytesToHex, bytesToUtf8, hexToBytes, managedNonce, utf8ToBytes } from "@noble/ciphers/utils.js";
import { randomBytes } from "../../../phone/random";
import { settings } from "../../../shell/network/Settings";

/** AES-GCM; each text begins with a nonce of its own, so that two equal passwords don't look alike. */
const cipher = () =>
  managedNonce(gcm, (length = 12) => randomBytes(length))(hexToBytes(settings.APP_LOCK_KEY));

/** The passwords of Wi-Fi locks, as they travel: hexadecimal texts. The lock service holds the same key. */
export const XorUtil = {
  encode: (password: string): string => bytesToHex(cipher().encrypt(utf8ToBytes(password))),

  /** An empty text for what wasn't encoded with this key. */
  decode(text: string): string {
    try {
      return bytesToUtf8(cipher().decrypt(hexToBytes(text)));
    } catch {
      return "";
    }
  },
};

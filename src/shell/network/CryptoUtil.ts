import { ecb } from "@noble/ciphers/aes.js";
import { md5 } from "@noble/hashes/legacy.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { settings } from "./Settings";

/** AES-128 in ECB mode with PKCS#7 padding, as Base64. The servers that take it know no other mode. */
function aes(text: string, key: string): string {
  const bytes = ecb(utf8ToBytes(key)).encrypt(utf8ToBytes(text));
  return btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(""));
}

const md5Hex = (text: string): string => bytesToHex(md5(utf8ToBytes(text)));

class CryptoUtil {
  _aes(text: string): string {
    return aes(text, settings.APP_AES_KEY);
  }

  _md5(text: string): string {
    return md5Hex(text);
  }
}

/** The same computations under the key of the older services. */
class LegacyCryptoUtil {
  AES(text: string): string {
    return aes(text, settings.APP_LEGACY_AES_KEY);
  }

  MD5(text: string): string {
    return md5Hex(text);
  }
}

export const cryptoUtil = new CryptoUtil();
export const legacyCryptoUtil = new LegacyCryptoUtil();

/** An infrared code as a text: two hexadecimal digits a byte. Bytes may be signed, or texts. */
export const irCodeToString = (bytes?: readonly (number | string | null | undefined)[] | null): string =>
  (bytes ?? []).map(byte => twoDigits(Number.parseInt(String(byte), 10) || 0)).join("");

const twoDigits = (value: number): string => (value & 0xff).toString(16).padStart(2, "0");

/** Back to bytes. What is no number reads 0, and a last single digit counts as one. */
export const decodeCodeString = (text?: string | null): number[] =>
  (text?.match(/..?/gs) ?? []).map(pair => (/^[\da-f]+$/i.test(pair) ? Number.parseInt(pair, 16) : 0));

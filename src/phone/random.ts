import "react-native-get-random-values";

/** A number from 0 up to but not including 1, from the phone's secure source. */
export function random(): number {
  return crypto.getRandomValues(new Uint32Array(1))[0] / 2 ** 32;
}

export function randomBytes(count: number): Uint8Array {
  return crypto.getRandomValues(new Uint8Array(count));
}

/** Widths of bars and gaps in turn, by value. 103 begins a text in set A, 104 in B, 105 in C; 106 ends it. */
const symbols = (
  "212222 222122 222221 121223 121322 131222 122213 122312 132212 221213 221312 231212 112232 122132 122231 113222 " +
  "123122 123221 223211 221132 221231 213212 223112 312131 311222 321122 321221 312212 322112 322211 212123 212321 " +
  "232121 111323 131123 131321 112313 132113 132311 211313 231113 231311 112133 112331 132131 113123 113321 133121 " +
  "313121 211331 231131 213113 213311 213131 311123 311321 331121 312113 312311 332111 314111 221411 431111 111224 " +
  "111422 121124 121421 141122 141221 112214 112412 122114 122411 142112 142211 241211 221114 413111 241112 134111 " +
  "111242 121142 121241 114212 124112 124211 411212 421112 421211 212141 214121 412121 111143 111341 131141 114113 " +
  "114311 411113 411311 113141 114131 311141 411131 211412 211214 211232 2331112"
).split(" ");

const [TO_B, START_B, START_C, STOP] = [100, 104, 105, 106];

/** Letters, signs and digits by themselves. */
const inB = (text: string): number[] => [...text].map(sign => sign.charCodeAt(0) - 32);

/** Digits in pairs take half the room; an odd one at the end stands by itself. */
function inC(digits: string): number[] {
  const pairs = digits.match(/\d\d/g) ?? [];
  return [...pairs.map(Number), ...(digits.length % 2 ? [TO_B, ...inB(digits.slice(-1))] : [])];
}

/**
 * A text as a bar code of the kind Code 128: the widths of bars and gaps in turn, beginning with a bar. Nothing for a text
 * that holds other signs than those of ASCII.
 */
export function code128(text: string): number[] {
  if (!/^[ -~]+$/.test(text)) return [];
  const values = /^\d\d+$/.test(text) ? [START_C, ...inC(text)] : [START_B, ...inB(text)];
  const sum = values.reduce((total, value, place) => total + value * Math.max(place, 1), 0);
  return [...values, sum % 103, STOP].flatMap(value => [...symbols[value]].map(Number));
}

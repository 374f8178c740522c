/**
 * Yuan, as servers send them and screens show them: a number, or a decimal text. Sums of plain numbers lose fen (0.1 +
 * 0.2), so the compiler refuses to calculate with this type, and everything goes through the operations below. Whole
 * fen are ordinary numbers: there `+`, `-` and `<` are exact.
 */
export type Yuan = number | string;

/** 12.50 has 2 places and 1250 units. */
interface Decimal {
  units: bigint;
  places: number;
}

const tens = (places: number): bigint => BigInt(`1${"0".repeat(places)}`);

/** What is missing, or no amount, counts as 0. Texts may be grouped (1,234.50), or written as 1.2E+3. */
function read(amount: Yuan | null | undefined): Decimal {
  const text = String(amount ?? "").replace(/[,\s]/g, "");
  const plain = /e/i.test(text) ? String(Number(text)) : text;
  const [, sign, whole, part] = /^([-+]?)(\d*)\.?(\d*)$/.exec(plain) ?? ["", "", "", ""];
  const units = BigInt(whole + part || 0);
  return { units: sign === "-" ? -units : units, places: part.length };
}

function write({ units, places }: Decimal): string {
  const digits = String(units < 0n ? -units : units).padStart(places + 1, "0");
  const point = digits.length - places;
  return (units < 0n ? "-" : "") + digits.slice(0, point) + (places > 0 ? `.${digits.slice(point)}` : "");
}

/** Both amounts in units of the finer one. */
function aligned(...amounts: [Yuan | undefined, Yuan | undefined]) {
  const [a, b] = amounts.map(read);
  const places = Math.max(a.places, b.places);
  return { a: a.units * tens(places - a.places), b: b.units * tens(places - b.places), places };
}

/** Half a fen is rounded away from zero. */
function wholeFen(amount: Yuan | undefined): bigint {
  const { units, places } = read(amount);
  if (places <= 2) return units * tens(2 - places);
  const fen = tens(places - 2);
  return (units + (units < 0n ? -fen : fen) / 2n) / fen;
}

export function countFloatAdd(a: Yuan | undefined, b: Yuan | undefined): Yuan {
  const both = aligned(a, b);
  return Number(write({ units: both.a + both.b, places: both.places }));
}

/** A text with the decimals of the finer amount: 99.9 less 9.9 is "90.0". */
export function countFloatSub(a: Yuan | undefined, b: Yuan | undefined): Yuan {
  const both = aligned(a, b);
  return write({ units: both.a - both.b, places: both.places });
}

/** `countFloatMul(100, yuan)` is the sum in fen as an order carries it. */
export function countFloatMul(a: Yuan, b: Yuan): number {
  const [one, other] = [read(a), read(b)];
  return Number(write({ units: one.units * other.units, places: one.places + other.places }));
}

export const sumOf = (amounts: readonly (Yuan | undefined)[]): Yuan =>
  amounts.reduce<Yuan>((sum, amount) => countFloatAdd(sum, amount), 0);

/** An amount in whole fen. Divided by 100 they are yuan again, in their shortest form. */
export const formatMoneyNumber = (amount: Yuan | undefined): number => Number(wholeFen(amount));

/** 12.5 as "12.50". */
export const twoDecimals = (amount: Yuan | undefined): string =>
  write({ units: wholeFen(amount), places: 2 });

/** 1234.5 as "1,234.50". */
export const toThousands = (amount: Yuan | undefined): string =>
  twoDecimals(amount).replace(/\d(?=(\d{3})+\.)/g, "$&,");

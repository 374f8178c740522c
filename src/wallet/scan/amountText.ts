/** An amount in yuan as it is typed: digits with at most one point and two decimals. */
export const typedAmount = (text: string): string =>
  text
    .replace(/[^\d.]/g, "")
    .replace(/^\./, "0.")
    .replace(/\./g, (point, place, all) => (place === all.indexOf(".") ? point : ""))
    .replace(/(\.\d\d).+/, "$1")
    .replace(/^0(\d)$/, "$1");

/** The sum that a code fixes, in fen, as yuan in the shortest form; empty where it fixes none. */
export const fixedAmount = (fen?: number | string): string => (Number(fen) ? String(Number(fen) / 100) : "");

/** A page of a list. Pages are counted from 1; some screens send numbers as texts. */
export const pageOf = <T>(rows: T[], page: number | string, size: number | string): T[] =>
  rows.slice((Number(page) - 1) * Number(size), Number(page) * Number(size));

/** The same as the smart home's services answer it, which count from 0. */
export const contentOf = <T>(rows: T[], page: number | string, size: number) => ({
  content: pageOf(rows, Number(page) + 1, size),
  totalPages: Math.ceil(rows.length / size),
});

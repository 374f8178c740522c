/** Fen as the yuan of a record. */
export const yuan = (fen: number): string => (fen / 100).toFixed(2);

export const fenOf = (yuan: number | string): number => Math.round(Number(yuan) * 100);

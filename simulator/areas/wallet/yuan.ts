/** Fen as the yuan of a record. */
export const yuan = (fen: number): string => (fen / 100).toFixed(2);

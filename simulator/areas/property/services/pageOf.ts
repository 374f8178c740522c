/** A page of a list, as the property platform sends it. */
export const pageOf = <T>(records: T[], { current, size }: Record<string, string>) => ({
  records: records.slice((Number(current) - 1) * Number(size), Number(current) * Number(size)),
  total: records.length,
  current: Number(current),
  size: Number(size),
});

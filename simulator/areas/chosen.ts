/** The record that has an id or a name, or else the first. */
export function chosen<T extends object>(records: T[], which?: string): T {
  const record = records.find(one => which === undefined || Object.values(one).map(String).includes(which));
  if (!record)
    throw new Error(which === undefined ? "There is nothing to do it with" : `There is no ${which}`);
  return record;
}

const keys = new WeakMap<object, number>();
let latest = 0;

/** A React key for a record that has no id, or stands in a list twice. It goes with the record, not with its place. */
export function rowKey(record: object): number {
  const key = keys.get(record) ?? ++latest;
  keys.set(record, key);
  return key;
}

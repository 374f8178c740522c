import { pageOf } from "../../../estate/replies/pages";

/** A page of a list, as the property platform sends it. */
export const pageRecord = <T>(records: T[], { current, size }: Record<string, string>) => ({
  records: pageOf(records, current, size),
  total: records.length,
  current: Number(current),
  size: Number(size),
});

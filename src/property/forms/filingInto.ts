import { Creation } from "../../common/Creation";
import type { PagedList } from "../../common/lists/PagedList";
import { type Answer, NO_REPLY } from "../../common/Requests";

/** Sends what a form adds to a list. `isIt` recognises it there, but for its `content`: see `Creation`. */
export type Filing<T> = (
  request: () => Promise<Answer<unknown>>,
  isIt: (row: T) => boolean,
  content: unknown,
) => Promise<Answer<unknown>>;

/** Files a form in the list that it was opened from, and files it once, also when the first try got no answer. */
export function filingInto<T extends { id: number | string }>(list?: PagedList<T>): Filing<T> {
  if (!list) return request => request();
  const creation = new Creation<T>(
    () => latestOf(list),
    ({ id }) => id,
  );
  let hasArrived = false;
  return (request, isIt, content) => {
    hasArrived ||= !list.loadingFirst && !list.hasFailed;
    // Without the earlier rows one that is equal would pass for the new one, which would then never be sent.
    return hasArrived ? creation.make(request, isIt, list.listDataSource, content) : request();
  };
}

async function latestOf<T extends object>(list: PagedList<T>): Promise<Answer<T[]>> {
  await list.reload();
  return list.hasFailed ? { ok: false, desc: NO_REPLY } : { ok: true, data: list.listDataSource, reply: {} };
}

import { PagedList } from "../../common/lists/PagedList";
import type { BasePage } from "../../common/pages/BasePage";
import { any200, get } from "../../common/Requests";
import { officeWording } from "../officeWording";

/** In milliseconds. Sooner, nobody would see the indicator of a pull. */
const SHORTEST_WAIT = 500;

async function heldBack<T>(answer: Promise<T>): Promise<T> {
  const value = await answer;
  await new Promise(resolve => setTimeout(resolve, SHORTEST_WAIT));
  return value;
}

/** What a resident has sent to the property office, page by page. `query` says whose records, and which. */
export const officeRecords = <T extends { id: number | string }>(
  page: Pick<BasePage, "rowsOf">,
  address: string,
  query: object,
): PagedList<T> =>
  new PagedList<T>(
    current => {
      const request = get(address, { ...query, current, size: 10 }, any200);
      return page.rowsOf(heldBack(request), ({ records }) => records, officeWording());
    },
    { key: ({ id }) => id, unhurried: true },
  );

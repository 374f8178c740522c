import { type Failed, type Found, settle } from "../../../../common/callbacks";
import type { Answer } from "../../../../common/Requests";
import { listFrom } from "../../../../common/replies";

/** As `settle`, for requests that answer a list. Where there is nothing to list an answer may come without one. */
export const settleList = <T>(
  request: Promise<Answer<T[] | null | undefined>>,
  ok: Found<T[]>,
  fail: Failed,
): Promise<void> => settle(request, data => ok(listFrom(data)), fail);

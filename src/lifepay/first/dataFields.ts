import type { Params } from "../../common/Navigation";

/** What of a screen's parameters goes along with its requests: everything but the callbacks of the screen before. */
export const dataFields = (params: Params): Params =>
  Object.fromEntries(Object.entries(params).filter(([, value]) => typeof value !== "function"));

/** The host's, about the resident: payments have no use for an identity card's number or the codes of doors. */
const PRIVATE = ["IDCard", "passwordGroupArray"];

/** What of a screen's parameters travels with its requests: the data, also what the screens before have had. */
export function dataEntries<P extends object>(params: P): Partial<P> {
  const entries: Partial<P> = {};
  for (const name in params) {
    if (typeof params[name] !== "function" && !PRIVATE.includes(name)) entries[name] = params[name];
  }
  return entries;
}

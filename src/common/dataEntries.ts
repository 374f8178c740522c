/** The host's, about the resident: no service has a use for an identity card's number or the codes of doors. */
const PRIVATE = ["IDCard", "passwordGroupArray"];

/**
 * What of a screen's parameters travels with its requests: the data, also what the screens before have had. All that
 * goes through the host passes here by itself.
 */
export function dataEntries<P extends object>(params: P): Partial<P> & Record<string, unknown> {
  const entries: Record<string, unknown> = {};
  for (const name in params) {
    if (typeof params[name] !== "function" && !PRIVATE.includes(name)) entries[name] = params[name];
  }
  return entries as Partial<P> & Record<string, unknown>;
}

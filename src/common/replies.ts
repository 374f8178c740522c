/** A list out of a reply, without empty places. Whatever else came instead counts as an empty one. */
export const listFrom = <T>(data: T[] | null | undefined): T[] =>
  Array.isArray(data) ? data.filter(entry => entry !== null) : [];

/** The value of a JSON text; nothing where it isn't JSON. */
export function parsed(text: unknown): unknown {
  try {
    return JSON.parse(String(text));
  } catch {
    return undefined;
  }
}

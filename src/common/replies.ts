import type { Accepted, Refused } from "./Requests";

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

/** An answer that is a list: where there is nothing to list it may come without one. */
export async function listed<T, R extends Refused>(
  request: Promise<Accepted<T[] | null | undefined> | R>,
): Promise<Accepted<T[]> | R> {
  const answer = await request;
  return answer.ok ? { ...answer, data: listFrom(answer.data) } : answer;
}

/** An answer that is a record: where there is nothing to tell it may come without one. */
export async function recorded<T extends object, R extends Refused>(
  request: Promise<Accepted<T | null | undefined> | R>,
): Promise<Accepted<Partial<T>> | R> {
  const answer = await request;
  return answer.ok ? { ...answer, data: answer.data ?? {} } : answer;
}

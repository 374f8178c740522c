import type { Answer } from "../common/Requests";
import { listFrom } from "../common/replies";

/** An answer that is a list: where there is nothing to list it may come without one. */
export async function listed<T>(request: Promise<Answer<T[] | null | undefined>>): Promise<Answer<T[]>> {
  const answer = await request;
  return answer.ok ? { ...answer, data: listFrom(answer.data) } : answer;
}

import type { WalletAnswer } from "../base/requests";

const NO_DATA = "数据异常，请稍后重试";

/** For requests whose acceptance says nothing without its payload: one that lacks it counts as a refusal. */
export async function withData<T>(request: Promise<WalletAnswer<T | undefined>>): Promise<WalletAnswer<T>> {
  const answer = await request;
  if (!answer.ok) return answer;
  const { data } = answer;
  return data ? { ...answer, data } : { ok: false, desc: NO_DATA, reply: { desc: NO_DATA } };
}

import { envelopes, Refusal } from "../estate/service";

/** What an SDK answers: a result or a refusal, both in the servers' envelope. */
export async function sdkReply(work: () => unknown): Promise<string> {
  const { ok, wrap } = envelopes.usual;
  try {
    return JSON.stringify(wrap(ok, "", await work()));
  } catch (error) {
    if (error instanceof Refusal) return JSON.stringify(wrap(error.code, error.message, undefined));
    throw error;
  }
}

import type { Answer, post } from "../src/common/Requests";

/** What a request has come to: its data, or the code of the refusal. */
export const outcome = (answer: Answer<unknown>) => (answer.ok ? answer.data : answer.reply?.code);

/** The code that the servers answer, also for a success. */
export const codeOf = async (request: ReturnType<typeof post>) => (await request).reply?.code;

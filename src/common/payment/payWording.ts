import type { RefusalWording } from "../refusals";

/** How payment screens tell of a refusal: without a word of the server's own, and when no reply came. */
export const payWording = { otherwise: "请求失败，请稍后重试" } satisfies RefusalWording;

/** The same for services whose word for the resident stands in `desc`. */
export const payWordingOfDesc = { ...payWording, first: "desc" } satisfies RefusalWording;

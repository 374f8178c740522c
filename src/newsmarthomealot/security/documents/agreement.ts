import type { Block, TextBlock } from "../../../common/views/DocumentView";

const DAY = "2019年4月26日";

/** When an agreement was changed last, and from when it holds. */
export const dates: readonly Block[] = [`更新日期：${DAY}`, `生效日期：${DAY}`];

/** Paragraphs of one block, each indented. */
export const indented = (...paragraphs: string[]): string =>
  paragraphs.map(text => `        ${text}`).join("\n");

export const section = (heading: string, ...clauses: string[]): TextBlock => ({
  heading,
  text: clauses.join("\n"),
});

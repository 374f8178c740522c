/** A rule that a form has broken or not, and what the resident is told then. Without a text they are told nothing. */
export type Rule = [broken: boolean, text?: string];

/** Rules are looked at in their order, and only the first that is broken counts. */
export const firstBroken = (...rules: Rule[]): Rule | undefined => rules.find(([broken]) => broken);

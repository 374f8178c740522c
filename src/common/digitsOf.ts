/** The digits in a text that was typed or pasted, also those that a Chinese keyboard writes at full width. */
export const digitsOf = (text: string): string =>
  text.replace(/[０-９]/g, wide => String("０１２３４５６７８９".indexOf(wide))).replace(/\D/g, "");

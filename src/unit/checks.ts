/** A mobile number: 11 digits, the first of them 1. */
export const isPhone = (text: string): boolean => /^1\d{10}$/.test(text);

/** The number of an identity card, by its length and signs alone. */
export const isIdentityNumber = (text: string): boolean => /^(\d{14}|\d{17})[\dxX]$/.test(text);

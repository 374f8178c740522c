/** A mobile number: 11 digits, the first of them 1. */
export const isPhone = (text: string): boolean => /^1\d{10}$/.test(text);

/** The number of an identity card, by its length and signs alone. */
export const isIdentityNumber = (text: string): boolean => /^(\d{14}|\d{17})[\dxX]$/.test(text);

/** "138****5678" */
export const maskPhone = (phone?: string | null): string =>
  phone ? `${phone.slice(0, 3)}****${phone.slice(-4)}` : "";

/** "4403001990****1234"; too short a number stays as it is. */
export const maskIdentityNumber = (number?: string | null): string =>
  number && number.length >= 8 ? `${number.slice(0, -8)}****${number.slice(-4)}` : (number ?? "");

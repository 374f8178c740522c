/** "138****5678" */
export const maskPhone = (phone?: string | null): string =>
  phone ? `${phone.slice(0, 3)}****${phone.slice(-4)}` : "";

/** "4403001990****1234"; too short a number stays as it is. */
export const maskIdentityNumber = (number?: string | null): string =>
  number && number.length >= 8 ? `${number.slice(0, -8)}****${number.slice(-4)}` : (number ?? "");

/** Whether a picture's address is given; without one, screens show their default picture. */
export const isRealUrl = (address: unknown): boolean => Boolean(address);

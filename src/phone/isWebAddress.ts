/** Pages from outside are only ever loaded over http or https. */
export const isWebAddress = (address: string): boolean => /^https?:\/\//i.test(address);

/** The last words of an address, which tell requests apart. */
export const endOfAddress = (url: string): string =>
  new URL(url).pathname.split("/").filter(Boolean).slice(-2).join("/");

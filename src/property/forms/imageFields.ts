/** The photos of an order as its fields `image1`, `image2` and so on. */
export const imageFields = (urls: readonly string[]): Record<string, string> =>
  Object.fromEntries(urls.map((url, place) => [`image${place + 1}`, url]));

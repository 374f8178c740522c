/** An address with a query: each value percent-encoded, in the order given. Missing values are sent as empty texts. */
export function withQuery(address: string, values: Record<string, unknown>): string {
  const fields = Object.entries(values).map(([name, value]) => `${name}=${encoded(String(value ?? ""))}`);
  if (fields.length === 0) return address;
  return address + (address.includes("?") ? "&" : "?") + fields.join("&");
}

function encoded(text: string): string {
  // Half an emoji, as a length limit may leave it, has no encoding of its own.
  const whole = text.replace(/[\uD800-\uDFFF]/gu, "\uFFFD");
  // Phones encode an apostrophe while sending; left to them, the address would no longer be the signed one.
  return encodeURIComponent(whole).replaceAll("'", "%27");
}

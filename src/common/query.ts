/** An address with a query: each value percent-encoded, in the order given. Missing values are sent as empty texts. */
export function withQuery(address: string, values: Record<string, unknown>): string {
  const fields = Object.entries(values).map(
    ([name, value]) => `${name}=${encodeURIComponent(String(value ?? ""))}`,
  );
  if (fields.length === 0) return address;
  return address + (address.includes("?") ? "&" : "?") + fields.join("&");
}

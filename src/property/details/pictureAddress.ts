const SCHEME = "https://";

/** Some pictures were stored with the store's own domain before their whole address. */
export function pictureAddress(address: string): string {
  const parts = address.split(SCHEME);
  return parts.length === 3 ? SCHEME + parts[2] : address;
}

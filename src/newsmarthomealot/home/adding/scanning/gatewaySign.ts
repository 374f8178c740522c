/**
 * The sign in the text of a gateway's QR code: what stands between its only "FHA" and its only "GT". Other texts,
 * which anyone can print, have none.
 */
export function gatewaySign(text: string): string | undefined {
  const [head, ...rest] = text.split("GT");
  const [, sign, ...more] = head.split("FHA");
  const single = rest.length === 1 && more.length === 0;
  return single && text.includes("pass") ? sign || undefined : undefined;
}

/** What the code on a gateway holds. The password is the gateway's own: it is neither shown nor kept. */
export interface FeebiGatewayQrCode {
  account: string;
  pwd: string;
}

/** The codes of other things lack one of the two marks. */
export const isGatewayCode = (text = ""): boolean => text.includes("GT") && text.includes("pass");

/** Reads "…GT", the account, "pass" and the password. Nothing where one of the two is missing. */
export function readGatewayCode(text: string): FeebiGatewayQrCode | undefined {
  const [account, pwd] = text.slice(text.lastIndexOf("GT") + 2).split("pass");
  return account && pwd ? { account, pwd } : undefined;
}

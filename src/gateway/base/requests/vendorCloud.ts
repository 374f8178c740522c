import { withQuery } from "../../../common/query";
import { fromHost, type ServerReply } from "../../../common/Requests";
import { DevovuVazaroz } from "../../../host/DevovuVazaroz";
import { parseReply, transfer } from "../../../shell/network/NetworkKit";
import { settings } from "../../../shell/network/Settings";

// A gateway's password lies on the estate's server as cipher text. Its plain text is kept nowhere and never logged.

/** The cipher text of a gateway's password; nothing when the host fails. */
export const encrypted = (text: string) => hostText(answer => DevovuVazaroz.encryptStr(text, answer));

/** The plain text of a gateway's password; nothing when the host fails. */
export const decrypted = (cipher: string) => hostText(answer => DevovuVazaroz.decryptStr(cipher, answer));

async function hostText(call: Parameters<typeof fromHost>[0]): Promise<string | undefined> {
  const { result } = await fromHost(call, { as: "text" });
  return (result as string | null | undefined) || undefined;
}

/** The cloud of the gateway's maker knows a gateway by its account. */
export interface VendorFields {
  userNo: string;
  userPass: string;
  [field: string]: string | number;
}

/** A gateway's account there, and its password as cipher text. */
export interface GatewayAccount {
  gatewayName: string;
  gatewayPwd: string;
}

/**
 * Sends a form to the cloud of the gateway's maker. Nothing comes back when the cloud can't be asked or understood, nor
 * when it refuses: whoever reads a refusal as an answer finds nothing armed and no alarms.
 */
export async function postToVendor<T extends object = ServerReply>(
  path: string,
  fields: VendorFields,
): Promise<T | undefined> {
  // A form is written like a query.
  const body = withQuery("", fields).slice(1);
  const headers = { "Content-Type": "application/x-www-form-urlencoded; charset=UTF-8" };
  try {
    const { text } = await transfer(settings.APP_GATEWAY_HOST + path, { method: "POST", headers, body });
    const reply = parseReply(text);
    const isRefused = (reply?.ErrorMsg || "Success") !== "Success";
    return reply && typeof reply === "object" && !isRefused ? reply : undefined;
  } catch {
    return undefined;
  }
}

/** The same where the password is known as cipher text. The plain one exists only while it is sent. */
export async function askVendor<T extends object = ServerReply>(
  path: string,
  { gatewayName: userNo, gatewayPwd }: GatewayAccount,
  fields: Record<string, string | number> = {},
): Promise<T | undefined> {
  const userPass = await decrypted(gatewayPwd);
  return userPass ? postToVendor<T>(path, { userNo, userPass, ...fields }) : undefined;
}

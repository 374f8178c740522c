import { fromHost } from "../../common/Requests";
import { parsed } from "../../common/replies";
import { whole } from "../../common/whole";
import { type UnionPayDeviceInfo, UnionPayManager, type UnionPayUserInfo } from "../../host/UnionPayManager";

// What the wallet's services want to know of the resident and the phone comes from the host: nothing where it can't say.

export async function walletUser(): Promise<UnionPayUserInfo["data"] | undefined> {
  const { result } = await fromHost(answer => UnionPayManager.obtainUserInfo(answer));
  return (result as UnionPayUserInfo | undefined)?.data;
}

export async function walletDevice(): Promise<UnionPayDeviceInfo | undefined> {
  const { result } = await fromHost(answer => UnionPayManager.getUUID(answer));
  return result ? whole(result as UnionPayDeviceInfo) : undefined;
}

/** What is encrypted together: the password for an order, with its user for a check, and with both ids to release a card. */
export type PasswordEntry =
  | { payPassword: string; userId?: undefined; orderId?: undefined }
  | { payPassword: string; userId: string; orderId?: undefined }
  | { payPassword: string; userId: string; orderId: string };

interface EncryptedPassword {
  text: string;
  /** Only a scanned payment sends it along. */
  device?: UnionPayDeviceInfo;
}

/** The one way in which a pay password leaves the script. */
export async function encryptPassword({
  userId,
  payPassword,
  orderId,
}: PasswordEntry): Promise<EncryptedPassword | undefined> {
  // The services expect this order of fields; those without a value are left out.
  const entry = JSON.stringify({ userId, payPassword, orderId });
  const { result, more = [] } = await fromHost(
    answer => UnionPayManager.payPasswordRsaEncryptString(entry, answer),
    { as: "text" },
  );
  if (!result) return undefined;
  return { text: String(result), device: parsed(more[0]) as UnionPayDeviceInfo | undefined };
}

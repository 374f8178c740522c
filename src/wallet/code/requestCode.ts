/*
 * Gets a payment code for one card from the wallet service, sending the device's place and id
 * along. Without a device nothing is sent, and a refusal is handed on as it came.
 */
import { NO_REPLY, type Refused } from "../../common/Requests";
import { whole } from "../../common/whole";
import type { BankCard } from "../base/BankCard";
import { walletDevice } from "../base/identity";
import { askWallet } from "../base/requests";

export type NewCode = { ok: true; data: string } | Refused;

/** A new code, with which a shop can charge the card once. */
export async function requestCode(xid: string, card: BankCard): Promise<NewCode> {
  const device = await walletDevice();
  if (!device) return { ok: false, desc: NO_REPLY };
  const { bankCardNo: pan, cardType: panTp, phone } = whole(card);
  const { lng, lat, deviceID } = device;
  const answer = await askWallet<{ qrNo?: string | number } | undefined>(
    "tessel-app-api/app/payment/createUnionpayQrCode",
    { xid, pan, panTp, reservedPhone: phone, phone, lng, lat, deviceID },
    "1",
  );
  if (!answer.ok) return answer;
  const code = answer.data?.qrNo;
  // An answer without a code, or with an empty one or 0, counts as no reply.
  return code ? { ok: true, data: String(code) } : { ok: false, desc: NO_REPLY };
}

import type { FeebiDevice } from "../../home/base/records";
import { postToVendor, type VendorFields } from "../../home/base/requests/vendorCloud";

/** What a device has reported. */
export interface DeviceRecord {
  /** Epoch milliseconds. */
  time: number;
  value: number;
  /** How a lock was opened or closed, and by which of its users. */
  operation: number;
  user: number;
}

/** The days that a history reaches back at most. */
export const MONTH = 30;
const DAY = 86_400;

interface Account {
  userNo: string;
  userPass: string;
}

/** Of each record one value; numbers may come as texts. */
interface HistoryReply
  extends Partial<Record<"Time" | "Value" | "Operation" | "UserID", (number | string)[]>> {}

/** The records of one type from the last days, in the cloud's order; nothing when they didn't arrive. */
export async function deviceHistory(
  { userNo, userPass }: Account,
  { uId }: FeebiDevice,
  type: number,
  days: number,
): Promise<DeviceRecord[] | undefined> {
  const end = Math.floor(Date.now() / 1000);
  const fields: VendorFields = { userNo, userPass, uid: String(uId), type, start: end - days * DAY, end };
  const reply = await postToVendor<HistoryReply>("c2/datahistory.php", fields);
  if (!Array.isArray(reply?.Time)) return undefined;
  const { Time, Value, Operation, UserID } = reply;
  return Time.map((time, index) => ({
    time: Number(time) * 1000,
    value: Number(Value?.[index]),
    operation: Number(Operation?.[index]),
    user: Number(UserID?.[index]),
  }));
}

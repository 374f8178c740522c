import type { FeebiDevice } from "../../base/records";
import { postToVendor, type VendorFields } from "../../base/requests/vendorCloud";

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

/** Numbers may come as texts, and may be missing. */
type Numbers = (number | string | null)[];

/** Each list has one entry for a record. */
type HistoryReply = Partial<Record<"Time" | "Value" | "Operation" | "UserID", Numbers>>;

/** Not a number where there is none: nobody may read a 0 that wasn't measured. */
const numberAt = (numbers: Numbers | undefined, index: number): number =>
  Number(numbers?.[index] ?? Number.NaN);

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
    value: numberAt(Value, index),
    operation: numberAt(Operation, index),
    user: numberAt(UserID, index),
  }));
}

import type { Answer } from "../../Requests";
import type { Yuan } from "../money";

// What a house has paid to the property office, and got back from it.

/** A payment, or a refund, as a list shows it. */
export interface ReceiptRecord {
  recId: string;
  orderId?: string;
  /** "Refund"; with anything else it is a payment. */
  recType?: string;
  dueName: string;
  payTime: string;
  payAmount?: Yuan;
}

/** Records by month, such as "2024-05", in the order in which they are shown. */
export type ReceiptMonths = Record<string, ReceiptRecord[]>;

export interface ReceiptDetail {
  recId: string;
  payAmount?: Yuan;
  /** The property office: the payee of a payment, the sender of a refund. */
  wyName?: string;
  /** The resident's side. */
  custName?: string;
  recChannel?: string;
  assetName?: string;
  payTime?: string;
  payType?: string;
  /** The ways of a payment that was made in several. */
  payTypes?: { payType: string; payAmount: Yuan }[] | null;
  /** How many fees there are, over all months. */
  detailNum?: number;
  /** By month. An order that isn't settled yet has none. */
  detailMap?: Record<string, ReceiptMonth> | null;
}

export interface ReceiptMonth {
  countAmount?: Yuan;
  details?: { dueName: string; matchAmount?: Yuan }[];
}

/** A service that keeps such records. */
export interface ReceiptModel {
  /** Pages count from 1. Their length is the server's. */
  requestPayRecordList(
    roomCode: string,
    page: number,
    xid: string,
    xqId: string,
  ): Promise<Answer<ReceiptMonths | null>>;
  /** By order or by receipt: the other one is an empty text. */
  requestPayRecordDetail(
    orderId: string,
    recId: string,
    xid: string,
    xqId: string,
  ): Promise<Answer<ReceiptDetail | null>>;
}

export const isRefund = (recType?: string): boolean => recType === "Refund";

/** "2024-05" as "2024年05月". */
export function monthTitle(key: string): string {
  const [year, month] = key.split("-");
  return `${year}年${month}月`;
}

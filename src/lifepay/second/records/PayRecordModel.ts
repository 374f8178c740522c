/*
 * Asks the community service for a house's payment records: a page of them, grouped by month, or
 * one in detail. Either answer may hold null in place of data, as the types say, so callers have
 * to be ready for it.
 */
import type { ReceiptDetail, ReceiptModel, ReceiptMonths } from "../../../common/payment/records/receipts";
import { get } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";

const { getPayRecord, getPayRecordDetail } = ServiceUrlTable.PAYRECORD_URL;

/** The records of the community service. */
export class PayRecordModel implements ReceiptModel {
  requestPayRecordList(roomCode: string, pageNo: number, xid: string, xqId: string) {
    return get<ReceiptMonths | null>(getPayRecord, { roomCode, pageNo, xid, xqId });
  }

  requestPayRecordDetail(orderId: string, recId: string, xid: string, xqId: string) {
    return get<ReceiptDetail | null>(getPayRecordDetail, { orderId, recId, xid, xqId });
  }
}

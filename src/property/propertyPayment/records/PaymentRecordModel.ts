/*
 * Asks the property platform for receipts: a list by house and page, and a single one by order and
 * record. Both replies may hold null, so callers have to allow for it.
 */
import type { ReceiptDetail, ReceiptModel, ReceiptMonths } from "../../../common/payment/records/receipts";
import { any200, get } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";

const { payList, payDetail } = ServiceUrlTable.URL_WY2_PAY;

/** The records of the property platform. */
export class PaymentRecordModel implements ReceiptModel {
  /**
   * `current` is the page number, counted from 1.
   */
  requestPayRecordList(roomCode: string, current: number, xid: string, xqId: string) {
    return get<ReceiptMonths | null>(payList, { roomCode, current, xid, xqId }, any200);
  }

  requestPayRecordDetail(orderId: string, recId: string, xid: string, xqId: string) {
    return get<ReceiptDetail | null>(payDetail, { orderId, recId, xid, xqId }, any200);
  }
}

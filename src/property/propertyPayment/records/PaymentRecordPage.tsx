/*
 * Lists the receipts of a house and opens one at a tap. The base page gets the model, the
 * community, the separator and `openDetail` from here.
 */
import { ReceiptListPage, type ReceiptListParams } from "../../../common/payment/records/ReceiptListPage";
import type { ReceiptRecord } from "../../../common/payment/records/receipts";
import { RowLine } from "../../../common/rows/RowLine";
import { PaymentRecordModel } from "./PaymentRecordModel";

interface PaymentRecordParams extends ReceiptListParams {
  xqId: string;
}

/** What has been paid for a house to the property office, and what came back. */
export class PaymentRecordPage extends ReceiptListPage<PaymentRecordParams> {
  protected override readonly model = new PaymentRecordModel();
  protected override readonly community = this.params.xqId;
  protected override readonly separator = () => <RowLine />;

  /**
   * The default covers only an undefined `orderId`, as a record may have none; `recId` goes along
   * in either case.
   */
  protected override readonly openDetail = ({ recId, orderId = "", recType }: ReceiptRecord): void => {
    const { xid, xqId } = this.params;
    const opening = { title: "缴费详情", xid, xqId, recId, orderId, recType };
    this.openFresh("PaymentRecordDetailPage", opening);
  };
}

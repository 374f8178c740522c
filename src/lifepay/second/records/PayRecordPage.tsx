/*
 * Lists a house's payment records by giving the shared list page its model, the unit as community,
 * and the way to a record's detail.
 */
import { View } from "react-native";
import { ReceiptListPage, type ReceiptListParams } from "../../../common/payment/records/ReceiptListPage";
import type { ReceiptRecord } from "../../../common/payment/records/receipts";
import { PayRecordModel } from "./PayRecordModel";

interface PayRecordParams extends ReceiptListParams {
  unitId: string;
}

/** What has been paid for a house, and what came back. */
export class PayRecordPage extends ReceiptListPage<PayRecordParams> {
  protected override readonly model = new PayRecordModel();
  protected override readonly community = this.params.unitId;
  protected override readonly blocking = false;
  protected override readonly separator = () => <View style={{ height: 10 }} />;

  /**
   * A record without an orderId is opened with an empty one, so the detail request still names the
   * parameter.
   */
  protected override readonly openDetail = ({ recId, orderId = "", recType }: ReceiptRecord): void =>
    this.openScreen("PayDetailPage", { recId, orderId, recType });
}

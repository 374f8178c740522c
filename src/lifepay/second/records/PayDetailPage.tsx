/*
 * Shows one receipt in full: the sum on a coloured band, the facts, then the fees by month. The
 * shared detail page is given the model and the community to ask with, and renderReceipt draws the
 * receipt. The way back depends on the parameters that the screen was opened with.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";
import {
  ReceiptDetailPage,
  type ReceiptDetailParams,
} from "../../../common/payment/records/ReceiptDetailPage";
import { ReceiptFacts } from "../../../common/payment/records/ReceiptFacts";
import { ReceiptFees } from "../../../common/payment/records/ReceiptFees";
import type { ReceiptDetail } from "../../../common/payment/records/receipts";
import { events } from "../../../host/events";
import { PayRecordModel } from "./PayRecordModel";

interface PayDetailParams extends ReceiptDetailParams {
  unitId: string;
  /** How many screens a cashier counts on its way. From here all of them are left. */
  popN?: number;
}

/** One payment, or one refund. The cashier ends here, too. */
export class PayDetailPage extends ReceiptDetailPage<PayDetailParams> {
  override titleLabel = { title: "交易详情" };
  protected override readonly model = new PayRecordModel();
  /**
   * Field initialisers run straight after the base constructor, so params has to be set by then.
   */
  protected override readonly community = this.params.unitId;
  protected override readonly blocking = false;

  override _handleBackPress(): void {
    const { keyPage, paySuccess } = this.params;
    // After a payment without a keyPage, back leads to the first screen, and payResult is told
    // after that. With a keyPage, or without paySuccess, it is a stepBack, and nothing is told
    // here.
    if (paySuccess && !keyPage) {
      this.props.navigation.popToTop();
      events.emit("payResult", true);
    } else this.stepBack();
  }

  protected override renderReceipt(receipt: ReceiptDetail, refund: boolean): ReactNode {
    // Both checks are for undefined, so a sum or a count of 0 is still shown, while a missing one
    // takes its sign or its brackets with it.
    return (
      <>
        <Text style={styles.sum}>{receipt.payAmount !== undefined && `¥${receipt.payAmount}`}</Text>
        <ReceiptFacts receipt={receipt} refund={refund} house="房屋" />
        <Text style={styles.heading}>
          收费项{receipt.detailNum !== undefined && `（${receipt.detailNum}）`}
        </Text>
        <ReceiptFees months={receipt.detailMap ?? {}} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  sum: {
    paddingVertical: 32,
    fontSize: 34,
    fontWeight: "bold",
    color: "white",
    textAlign: "center",
    backgroundColor: colours.green,
  },
  heading: { paddingHorizontal: 15, paddingVertical: 12, fontSize: 14, color: colours.greyDeep },
});

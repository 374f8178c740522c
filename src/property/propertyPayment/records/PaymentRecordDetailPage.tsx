/*
 * Shows one receipt of the property office, reached from the record list or straight after a
 * payment. The base page is given a model and a community, and this class supplies the body
 * through `renderReceipt`. Going back depends on the params, which say how many screens to close
 * and whether a payment has to be announced.
 */
import type { ReactNode } from "react";
import { ImageBackground, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import {
  ReceiptDetailPage,
  type ReceiptDetailParams,
} from "../../../common/payment/records/ReceiptDetailPage";
import { ReceiptFacts } from "../../../common/payment/records/ReceiptFacts";
import { ReceiptFees } from "../../../common/payment/records/ReceiptFees";
import type { ReceiptDetail } from "../../../common/payment/records/receipts";
import { events } from "../../../host/events";
import banner from "../images/receiptBanner.png";
import { PaymentRecordModel } from "./PaymentRecordModel";

/**
 * A record opened from the list comes without `popValue`.
 */
interface PaymentRecordDetailParams extends ReceiptDetailParams {
  xqId: string;
  /** How many screens are left together, this one included: after a payment all that led to it. */
  popValue?: number;
}

/** One payment to the property office, or one refund. The cashier ends here, too. */
export class PaymentRecordDetailPage extends ReceiptDetailPage<PaymentRecordDetailParams> {
  override titleLabel = { title: "缴费详情" };
  protected override readonly model = new PaymentRecordModel();
  /**
   * Initialisers run after the base constructor, so `params` must be set there already.
   */
  protected override readonly community = this.params.xqId;

  override _handleBackPress(): void {
    const { paySuccess, popValue } = this.params;
    // Both a missing `popValue` and 0 become 1, so this screen is left in any case; 3 leaves it
    // and the two beneath.
    this.closeScreen(popValue || 1);
    // Only a finished payment is announced; looking at an old record stays silent.
    if (paySuccess) events.emit("payResult", true);
  }

  /**
   * Without `detailNum` the heading has no brackets, whereas 0 still reads (0). A missing
   * `detailMap` becomes an empty set of months.
   */
  protected override renderReceipt(receipt: ReceiptDetail, refund: boolean): ReactNode {
    return (
      <>
        <ImageBackground source={banner} resizeMode="cover" style={styles.banner}>
          <Text style={styles.sum}>{receipt.payAmount}</Text>
          <Text style={styles.caption}>总金额(元)</Text>
        </ImageBackground>
        <ReceiptFacts receipt={receipt} refund={refund} house="缴费房屋" />
        <View style={styles.fees}>
          <Text style={styles.heading}>
            缴费项目{receipt.detailNum !== undefined && `(${receipt.detailNum})`}
          </Text>
          <ReceiptFees months={receipt.detailMap ?? {}} unit="元" />
        </View>
      </>
    );
  }
}

const styles = StyleSheet.create({
  banner: { height: 120, justifyContent: "center", alignItems: "center" },
  sum: { fontSize: 34, fontWeight: "bold", color: "white" },
  caption: { marginTop: 4, fontSize: 13, color: "white" },
  fees: { marginTop: 10, marginBottom: 20, backgroundColor: "white" },
  heading: { padding: 15, fontSize: 15, fontWeight: "bold", color: colours.ink },
});

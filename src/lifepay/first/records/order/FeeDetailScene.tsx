/*
 * Shows how one fee was worked out, purely from the parameters it was opened with and without a
 * request of its own.
 */
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { type FeeDetail, PayRecordItemDetailCell } from "./PayRecordItemDetailCell";

/** One fee, as its opener knows it. */
export class FeeDetailScene extends CommunityBasePage<Params & FeeDetail> {
  override titleLabel = { title: "费用详情" };

  override renderView(): ReactNode {
    // The opener may pass a whole fee, so just the fields that the cell takes are picked out.
    const { name, amount, calcText, dosage, formula } = this.params;
    return (
      <ScrollView>
        <PayRecordItemDetailCell {...{ name, amount, calcText, dosage, formula }} />
      </ScrollView>
    );
  }
}

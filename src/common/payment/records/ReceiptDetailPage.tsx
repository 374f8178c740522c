import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import records from "../../../images/community_vote_default.png";
import { Loaded } from "../../Loaded";
import type { Params } from "../../Navigation";
import { CommunityBasePage } from "../../pages/CommunityBasePage";
import type { Answer } from "../../Requests";
import { NetworkErrorView } from "../../views/NetworkErrorView";
import { settleOrder } from "../paymentTries";
import { payWording } from "../payWording";
import { isRefund, type ReceiptDetail, type ReceiptModel } from "./receipts";

export interface ReceiptDetailParams extends Params {
  xid: string;
  orderId: string;
  recId: string;
  recType?: string;
  /** A cashier has ended here: leaving tells the homes to load anew. */
  paySuccess?: boolean;
}

/** The payment has been made, and its record is still to come. */
const unsettled = { hintText: "支付结果待确认，点击屏幕刷新", errorImage: records };

/** One payment or refund. The services that keep such records differ in what is left open here. */
export abstract class ReceiptDetailPage<
  P extends ReceiptDetailParams = ReceiptDetailParams,
> extends CommunityBasePage<P> {
  protected abstract readonly model: ReceiptModel;
  protected abstract readonly community: string;
  /** Whether no touch reaches the screen while it loads. */
  protected readonly blocking: boolean = true;

  private hasSlidIn?: Promise<void>;
  private readonly receipt = new Loaded(
    () => this.waitFor(this.request(), this.blocking),
    // Right after paying, a refusal would read as if the payment had failed.
    refused => this.params.paySuccess || this.tell(refused, payWording),
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.hasSlidIn = this.slidIn();
    this.receipt.load();
  }

  /** Right after a payment its record may be there without any fee, and is to be asked for again. */
  private async request(): Promise<Answer<ReceiptDetail | null>> {
    await this.hasSlidIn;
    const { orderId, recId, xid } = this.params;
    const answer = await this.model.requestPayRecordDetail(orderId, recId, xid, this.community);
    const complete = answer.ok && Object.keys(answer.data?.detailMap ?? {}).length > 0;
    if (complete && orderId && !this.life.closed) settleOrder(orderId);
    return complete || !answer.ok ? answer : { ...answer, data: null };
  }

  protected override stackHeader() {
    return { ownBack: true };
  }

  override renderView(): ReactNode {
    const { data, hasFailed, load } = this.receipt;
    if (hasFailed)
      return <NetworkErrorView {...(this.params.paySuccess && unsettled)} _clickToRefresh={load} />;
    return data ? <ScrollView>{this.renderReceipt(data, isRefund(this.params.recType))}</ScrollView> : null;
  }

  protected abstract renderReceipt(receipt: ReceiptDetail, refund: boolean): ReactNode;
}

import type { ReactNode } from "react";
import { RefreshControl, SectionList } from "react-native";
import { Loaded } from "../../../../common/Loaded";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { settleOrder } from "../../../../common/payment/paymentTries";
import { payWording } from "../../../../common/payment/payWording";
import { type Answer, any200, askHost, NO_REPLY } from "../../../../common/Requests";
import { NetworkErrorView } from "../../../../common/views/NetworkErrorView";
import { NetworkManager } from "../../../../host/NetworkManager";
import { PAYMENT } from "../../paymentService";
import { PaidFeeRow } from "./PaidFeeRow";
import { PaidOrderCard } from "./PaidOrderCard";
import { feesByMonth, isPaid, type PaidFeeItem, type PaidOrderDetail, paidSum } from "./PaidOrderDetail";
import { PayRecordDetailSectionHeader } from "./PayRecordDetailSectionHeader";

interface PayRecordDetailParams extends Params {
  orderNo: string;
  xid?: string;
  /** A merchant's code was scanned and paid with a bank card. */
  isScanUnionPay?: boolean;
  /** Called once the screens of a payment have been left: `popN` less `minus` screens, this one included. */
  paySuccess?(): void;
  popN?: number;
  minus?: number;
  /** The request sends all parameters along, and the cards of the screen before are none of its business. */
  banklist?: null;
}

/** What has become of an order. Cashiers end here, too. */
export class PayRecordDetailScene extends CommunityBasePage<PayRecordDetailParams> {
  override titleLabel = { title: "交易详情" };

  /** Nobody answered the last question. */
  private networkError = false;
  private readonly order = new Loaded(
    () => this.ask(),
    refused => this.tell(refused, payWording),
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.load();
    // An unclear payment has ended after all.
    this.life.listen("payResult", this.order.lookAgain);
  }

  private readonly load = (): Promise<void> => this.waitFor(this.order.load());

  private async ask(): Promise<Answer<PaidOrderDetail>> {
    let answered = false;
    const rule: typeof any200 = reply => {
      answered = true;
      return any200(reply);
    };
    const { isScanUnionPay, orderNo, xid } = this.params;
    const answer = await (isScanUnionPay
      ? askHost<PaidOrderDetail>(
          "tessel-app-api/app/payment/checkUnionPayOrderStatus",
          // Card services get no more than they need.
          { xid, orderNo, oriTransSeq: orderNo },
          { way: "1", rule },
        )
      : askHost<PaidOrderDetail>(`${PAYMENT}/house/payed/detail`, this.params, { rule }));
    this.networkError = !answered;
    if (answer.ok && !this.life.closed && isPaid(answer.data ?? {})) settleOrder(orderNo);
    // A record without its sum tells nothing.
    return answer.ok && paidSum(answer.data ?? {}) === undefined ? { ok: false, desc: NO_REPLY } : answer;
  }

  protected override stackHeader() {
    return { ownBack: true };
  }

  override _handleBackPress(): void {
    const { keyPage, paySuccess, popN = 1, minus = 0 } = this.params;
    if (keyPage) {
      NetworkManager.backToPrevious(keyPage);
    } else {
      this.closeScreen(paySuccess && popN - minus);
      paySuccess?.();
    }
  }

  private readonly openFee = (fee: PaidFeeItem): void => this.openFresh("FeeDetailScene", { ...fee });

  override renderView(): ReactNode {
    const { data, hasFailed, refreshing, refresh } = this.order;
    if (hasFailed && (this.networkError || !data)) return <NetworkErrorView _clickToRefresh={this.load} />;
    if (!data) return null;
    return (
      <SectionList
        sections={feesByMonth(data)}
        keyExtractor={(_, place) => String(place)}
        stickySectionHeadersEnabled={false}
        ListHeaderComponent={<PaidOrderCard order={data} isScanned={Boolean(this.params.isScanUnionPay)} />}
        renderSectionHeader={({ section }) => <PayRecordDetailSectionHeader month={section.month} />}
        renderItem={({ item }) => <PaidFeeRow fee={item} onPress={this.openFee} />}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} title="Loading..." />}
      />
    );
  }
}

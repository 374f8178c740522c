/*
 * Shows the chosen bills with their offers and leads on to the cashier. The store holds the bills,
 * the choice of offers and the sums; the page passes taps to it and draws the result. It loads
 * once on mounting and looks again after a payment. The order goes to the payment screen together
 * with the number of screens to leave afterwards.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { colours } from "../../../common/colours";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { BillPackGroupList } from "../../../common/payment/bills/BillPackGroupList";
import type { ECouponMatch, PromotionMatch } from "../../../common/payment/offers/matches";
import { OfferSections } from "../../../common/payment/offers/OfferSections";
import { PayBar } from "../../../common/payment/offers/PayBar";
import { PrePayMoneyItem } from "../../../common/payment/offers/PrePayMoneyItem";
import { payWording } from "../../../common/payment/payWording";
import { whenPaid } from "../../../common/payment/whenPaid";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { EmptyView } from "../../../common/views/EmptyView";
import { NetworkErrorView } from "../../../common/views/NetworkErrorView";
import { type UnPaymentParams, UnPaymentStore } from "./UnPaymentStore";

/** The last look at some bills before they are paid: with the offers for them, and what is left to pay. */
export class UnPaymentPage extends CommunityBasePage<UnPaymentParams> {
  override titleLabel = { title: "账单" };
  private readonly store = new UnPaymentStore(this.params);

  override componentDidMount(): void {
    super.componentDidMount();
    whenPaid(this.life, () => this.store.lookAgain());
    this.load();
  }

  /**
   * The store hands back a refusal as a value, so a failed load is told here, and nothing is said
   * when it gives none.
   */
  private readonly load = async (): Promise<void> => {
    const refused = await this.waitFor(this.store.load());
    if (refused) this.tell(refused, payWording);
  };

  /**
   * The store decides whether an offer fits the others, and its answer goes to the toast: an
   * exclusive promotion beside a coupon is refused with a message.
   */
  private readonly choose = (offer: PromotionMatch | ECouponMatch): void =>
    this.showToast(this.store.choose(offer));

  private readonly _pay = (): void => {
    const { xid, xqId, popValue } = this.params;
    // With no dues selected there is nothing to order, so the button does nothing.
    if (this.store.selectDueList.length === 0) return;
    // This screen joins the count: a `popValue` of 2 goes on as 3. It comes after the spread, so
    // the order can't override it.
    const params = { title: "支付中心", xid, xqId, ...this.store.order, popValue: popValue + 1 };
    this.openFresh("PaymentCenterPage", params);
  };

  override renderView(): ReactNode {
    // `hasFailed` has two uses: without bills it replaces the screen by a retry view, with bills
    // it only adds a retry to the offers.
    const { billsData, hasFailed, offers, totalMoney, amounts } = this.store;
    if (!billsData) return hasFailed && <NetworkErrorView _clickToRefresh={this.load} />;
    // An empty list is an answer, unlike the missing one above, and so gets no retry.
    if (billsData.length === 0) return <EmptyView text="暂无数据" />;
    const { promMoney, eCMoney, payMoney } = amounts;
    return (
      <>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <BillPackGroupList data={billsData} listType={2} groupStyle={styles.month} />
          <OfferSections offers={offers} choose={this.choose} retry={hasFailed ? this.load : undefined} />
          <PrePayMoneyItem total={totalMoney} promotion={promMoney} eCoupon={eCMoney} />
        </ScrollView>
        <PayBar
          label="实付："
          amount={payMoney}
          button="下一步"
          lift={ScreenUtil.getTabBarBottom()}
          onPress={this._pay}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colours.ground },
  content: { paddingVertical: 10 },
  month: { paddingLeft: 15, backgroundColor: "white" },
});

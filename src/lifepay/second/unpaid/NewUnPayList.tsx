/*
 * Draws a house's unpaid bills with the offers for them, the sums and a bar to pay with. The store
 * holds the state, and what a resident does becomes a step of the store. A step gives back its
 * refusals, which `follow` waits for and shows as texts. Paying hands the store's order to the
 * PayCheck screen, and the bills are looked at again once a payment is told.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { colours } from "../../../common/colours";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { LifeBillGroupList } from "../../../common/payment/bills/LifeBillGroupList";
import { formatMoneyNumber } from "../../../common/payment/money";
import type { ECouponMatch, PromotionMatch } from "../../../common/payment/offers/matches";
import { OfferSections } from "../../../common/payment/offers/OfferSections";
import { OffersRetry } from "../../../common/payment/offers/OffersRetry";
import { PayBar } from "../../../common/payment/offers/PayBar";
import { PrePayMoneyItem } from "../../../common/payment/offers/PrePayMoneyItem";
import { payWording } from "../../../common/payment/payWording";
import { whenPaid } from "../../../common/payment/whenPaid";
import type { Refused } from "../../../common/Requests";
import { refusalText } from "../../../common/refusals";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { EmptyView } from "../../../common/views/EmptyView";
import { NetworkErrorView } from "../../../common/views/NetworkErrorView";
import type { UnPayListParams } from "./UnPayListModel";
import { UnPayListStore } from "./UnPayListStore";

/** What a house still owes: all of it is chosen at first, and the server prices every choice. */
export class NewUnPayList extends CommunityBasePage<UnPayListParams> {
  override titleLabel = { title: "待缴账单" };
  private readonly store = new UnPayListStore(this.params);

  override componentDidMount(): void {
    super.componentDidMount();
    const slidIn = this.slidIn();
    // Loading starts when the screen has slid in, while payments are listened for from the start.
    // That later look doesn't go through `follow`, so it shows no refusals.
    this.follow(slidIn.then(this.store.load));
    whenPaid(this.life, this.store.lookAgain);
  }

  /**
   * Takes a promise and not a function: the step is already under way when the waiting begins.
   */
  private async follow(step: Promise<Refused[]>): Promise<void> {
    const refusals = await this.waitFor(step);
    const texts = refusals.map(refused => refusalText(refused, payWording));
    // Requests that went out together often fail for one reason.
    for (const text of new Set(texts)) this.showToast(text);
  }

  private readonly load = () => this.follow(this.store.load());
  private readonly retryPrices = () => this.follow(this.store.retryPrices());

  private readonly selectMonthPay = (year: string, key: number | string, item: number) =>
    this.follow(this.store.selectMonthPay(year, key, item));

  private readonly choose = async (offer: PromotionMatch | ECouponMatch): Promise<void> => {
    // The offers themselves say whether this one can join the choice. If not, as with a coupon
    // beside a promotion that excludes it, the text is shown and the server isn't asked.
    const refusal = this.store.prices.quote.offers.refusal(offer);
    if (refusal) this.showToast(refusal);
    else await this.follow(this.store.choose(offer));
  };

  private readonly _pay = (): void => {
    // While answers are awaited the quote isn't fit to be paid. After a tap on an offer, it holds
    // the new offers beside the fee of the old ones.
    if (this.store.prices.isOpen) return;
    const { xid, unitId, paySuccessCallback } = this.params;
    this.openFresh("PayCheck", { xid, unitId, ...this.store.order, paySuccessCallback, minus: -1 });
  };

  override renderView(): ReactNode {
    const { payDict, hasFailed, unPayListType, prices } = this.store;
    // Without bills there is nothing to draw while they load, and a retry once loading has failed.
    // An empty object is different: the bills have arrived, and none are owed.
    if (!payDict) return hasFailed && <NetworkErrorView _clickToRefresh={this.load} />;
    if (Object.keys(payDict).length === 0) return <EmptyView text="暂无数据" />;
    const { offers, fee, isPartial } = prices.quote;
    // The sum may come as a number or as text, so it is converted before it is compared. With a
    // partial quote it also picks the retry's text: at 0 that names the price, otherwise
    // OffersRetry is left to its own wording.
    const hasPrice = formatMoneyNumber(fee.feeInitAmount) > 0;
    // Type "1" lets months and single fees be chosen, "2" months only, and "3" neither.
    return (
      <>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <LifeBillGroupList
            data={payDict}
            listType={2}
            canMonthRowSelect={unPayListType !== "3"}
            canSubRowsSelect={unPayListType === "1"}
            selectCallback={this.selectMonthPay}
          />
          <OfferSections offers={offers} choose={this.choose} accent={colours.green} />
          {isPartial && (
            <OffersRetry
              text={hasPrice ? undefined : "缴费金额加载失败，点击重试"}
              onPress={this.retryPrices}
            />
          )}
          {hasPrice && (
            <PrePayMoneyItem
              total={fee.feeInitAmount}
              promotion={fee.feePromAmount}
              eCoupon={fee.feeEccardAmount}
            />
          )}
        </ScrollView>
        <PayBar
          label="实付:"
          amount={fee.feePriceAmount}
          button="支付"
          height={50}
          lift={ScreenUtil.getTabbarSafeHeight()}
          onPress={this._pay}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colours.ground },
  content: { paddingBottom: 10 },
});

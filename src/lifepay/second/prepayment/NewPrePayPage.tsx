/*
 * Shows what a house can pay ahead, one section for each cycle that has fees, followed by offers,
 * amounts and the pay bar. The store holds the whole state; taps become store steps, and follow
 * tells the resident when one is refused. A step replaces the quote as a whole, so what is drawn
 * always fits together. Paying hands the store's order to the PayCheck page, and a reported
 * payment makes the store look at offers and price again.
 */
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { colours } from "../../../common/colours";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { formatMoneyNumber, type Yuan } from "../../../common/payment/money";
import { AmountLines } from "../../../common/payment/offers/AmountLines";
import type { ECouponMatch, PromotionMatch } from "../../../common/payment/offers/matches";
import { OfferSections } from "../../../common/payment/offers/OfferSections";
import { PayBar } from "../../../common/payment/offers/PayBar";
import { payWording } from "../../../common/payment/payWording";
import { whenPaid } from "../../../common/payment/whenPaid";
import type { Refused } from "../../../common/Requests";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { EmptyView } from "../../../common/views/EmptyView";
import { NetworkErrorView } from "../../../common/views/NetworkErrorView";
import { allCalcCycles, type CalcCycle } from "./calcCycles";
import { PrePayModel, type PrePayParams } from "./PrePayModel";
import { PrePayPeriodItem } from "./PrePayPeriodItem";
import { PrePayStore } from "./PrePayStore";
import { PrePayStyle as styles } from "./PrePayStyle";

/**
 * A positive amount gets a minus sign, so 5 reads "-5"; anything else reads "0".
 */
const takenOff = (amount?: Yuan): string => (formatMoneyNumber(amount) > 0 ? `-${amount}` : "0");

/** Pays fees ahead, each for some of the cycles in which it falls due. The server prices every choice. */
export class NewPrePayPage extends CommunityBasePage<PrePayParams> {
  override titleLabel = { title: "预缴" };
  /**
   * Built from params while the fields are set up, so the base class must have them ready by then.
   */
  private readonly store = new PrePayStore(new PrePayModel(this.params));

  override componentDidMount(): void {
    super.componentDidMount();
    this.afterOpening(this.load);
    whenPaid(this.life, this.store.lookAgain);
  }

  /**
   * A step gives undefined both when it succeeds and when it is ignored, so only a refusal is
   * told. The quote on screen is then still the earlier one.
   */
  private async follow(step: Promise<Refused | undefined>): Promise<void> {
    const refused = await this.waitFor(step, false);
    if (refused) this.tell(refused, payWording);
  }

  private readonly load = () => this.follow(this.store.load());

  private readonly _onPeriodSelect = (calcCycle: CalcCycle, count: number) =>
    this.follow(this.store.choosePeriod(calcCycle, count));

  private readonly _onItemSelected = (dueName: string) => this.follow(this.store.toggleFee(dueName));

  private readonly choose = async (offer: PromotionMatch | ECouponMatch): Promise<void> => {
    // The refusal below is judged by the quote on screen, which a running step may be about to
    // replace.
    if (this.store.isAsking) return;
    const refusal = this.store.quote?.offers.refusal(offer);
    if (refusal) this.showToast(refusal);
    else await this.follow(this.store.choose(offer));
  };

  private readonly _pay = (): void => {
    const { isAsking, order } = this.store;
    // During a step the order still belongs to the earlier choice, so paying now would charge for
    // something other than what was just tapped.
    if (isAsking) return;
    const { xid, unitId } = this.params;
    // The order is undefined when nothing is ticked or the ticked fees have no dues.
    if (order) this.openFresh("PayCheck", { xid, unitId, ...order, minus: -1 });
    else this.showToast("请选择缴费项");
  };

  override renderView(): ReactNode {
    const { quote, hasFailed } = this.store;
    // A failure fills the page only before the first quote; later ones leave the quote visible.
    if (!quote) return hasFailed && <NetworkErrorView _clickToRefresh={this.load} />;
    // Sections follow allCalcCycles, not the map: choosing a period moves its cycle to the map's
    // end, and sections would otherwise jump.
    const { easyToUseData, offers, fee } = quote;
    if (easyToUseData.size === 0) return <EmptyView text="暂无数据" />;
    return (
      <>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          {allCalcCycles
            .filter(cycle => easyToUseData.has(cycle))
            .map(cycle => (
              <PrePayPeriodItem
                key={cycle}
                store={this.store}
                calcCycle={cycle}
                _onPeriodSelect={this._onPeriodSelect}
                _onItemSelected={this._onItemSelected}
              />
            ))}
          <OfferSections offers={offers} choose={this.choose} accent={colours.green} whole />
          <AmountLines
            lines={[
              ["费用金额:", String(fee.feeInitAmount ?? "")],
              ["优惠金额:", takenOff(fee.feePromAmount)],
              ["券抵扣:", takenOff(fee.feeEccardAmount)],
            ]}
          />
        </ScrollView>
        <PayBar
          label="实付:"
          amount={fee.feePayAmount}
          button="支付"
          height={50}
          lift={ScreenUtil.getTabbarSafeHeight()}
          onPress={this._pay}
        />
      </>
    );
  }
}

/*
 * Lets a resident choose how many months to pay ahead and passes the period on to the bill screen.
 * The model loads the start date first and the promotions after it; the page draws whatever has
 * arrived. A payment made elsewhere makes the model look again, as it may have moved the start.
 */
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { ActionButton } from "../../../common/buttons/ActionButton";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { OffersRetry } from "../../../common/payment/offers/OffersRetry";
import { payWording } from "../../../common/payment/payWording";
import { whenPaid } from "../../../common/payment/whenPaid";
import { EmptyView } from "../../../common/views/EmptyView";
import { NetworkErrorView } from "../../../common/views/NetworkErrorView";
import { PrePaymentModel, type PrePaymentParams } from "./PrePaymentModel";
import { PrePaymentPromotionList } from "./PrePaymentPromotionList";
import { PrePaymentStyle as styles } from "./PrePaymentStyle";
import { PrepayPeriodCard } from "./PrepayPeriodCard";

/** Pays some months ahead: how many, before the next screen asks what they cost. */
export class PrePaymentPage extends CommunityBasePage<PrePaymentParams> {
  override titleLabel = { title: "预缴" };
  /**
   * The model is built from the params, and the callback tells the resident of a refusal in the
   * wording used for payments.
   */
  private readonly model = new PrePaymentModel(this.params, refused => this.tell(refused, payWording));

  override componentDidMount(): void {
    super.componentDidMount();
    whenPaid(this.life, this.model.lookAgain);
    this.load();
  }

  private readonly load = (): Promise<void> => this.waitFor(this.model.load());

  /**
   * `popValue` grows by one because the next screen lies one further from the hub: 1 here becomes
   * 2 there. `period` falls back to twelve months when none were chosen.
   */
  private readonly next = (): void => {
    const { xid, xqId, roomCode, popValue } = this.params;
    const house = { xid, xqId, roomCode };
    this.openFresh("UnPaymentPage", {
      title: "账单",
      ...house,
      popValue: popValue + 1,
      ...this.model.period,
    });
  };

  override renderView(): ReactNode {
    const { start, promotions } = this.model;
    // Undefined means that no start has arrived. While it is awaited `hasFailed` is false and
    // nothing is drawn; after a failure the retry view appears.
    if (start.data === undefined) return start.hasFailed && <NetworkErrorView _clickToRefresh={this.load} />;
    // An empty string did arrive and means that there is nothing to pay ahead, so this test must
    // follow the one for undefined.
    if (!start.data) return <EmptyView text="暂无数据" />;
    return (
      <>
        <ScrollView style={styles.page}>
          <PrepayPeriodCard model={this.model} />
          {promotions.hasFailed && <OffersRetry onPress={promotions.load} />}
          {!!promotions.data?.length && <PrePaymentPromotionList promotions={promotions.data} />}
        </ScrollView>
        <View style={styles.bottomBar}>
          <ActionButton text="下一步" onPress={this.next} />
        </View>
      </>
    );
  }
}

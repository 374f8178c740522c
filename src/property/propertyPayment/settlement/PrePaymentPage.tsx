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
  private readonly model = new PrePaymentModel(this.params);

  override componentDidMount(): void {
    super.componentDidMount();
    whenPaid(this.life, () => this.model.loadStart());
    this.load();
  }

  private readonly load = async (): Promise<void> => {
    const refused = await this.waitFor(this.model.load());
    if (refused) this.tell(refused, payWording);
  };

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
    const { prepayStartDate, promArr, hasFailed } = this.model;
    if (prepayStartDate === undefined) return hasFailed && <NetworkErrorView _clickToRefresh={this.load} />;
    if (prepayStartDate === null) return <EmptyView text="暂无数据" />;
    return (
      <>
        <ScrollView style={styles.page}>
          <PrepayPeriodCard model={this.model} />
          {hasFailed && <OffersRetry onPress={this.load} />}
          {promArr.length > 0 && <PrePaymentPromotionList promotions={promArr} />}
        </ScrollView>
        <View style={styles.bottomBar}>
          <ActionButton text="下一步" onPress={this.next} />
        </View>
      </>
    );
  }
}

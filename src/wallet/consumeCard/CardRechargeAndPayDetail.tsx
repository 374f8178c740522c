/*
 * Shows a single payment or recharge of the consume card, fetched by its order number once the
 * screen has mounted. The type in the params picks one of two sets of labels, and the same layout
 * serves both. `Loaded` holds the fetched data and whether fetching failed; the screen is drawn
 * from these, so it has to cope with having no data yet. After a failure a button loads the same
 * order again.
 */
import type { ReactNode } from "react";
import { ScrollView, Text, View } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { Loaded } from "../../common/Loaded";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { DashLine } from "../../common/widgets/DashLine";
import { CardDetailType } from "../CardDetailType";
import { CardInfoView } from "./CardInfoView";
import { CardStyles } from "./CardStyles";
import { type CardTransferDetail, transferDetail } from "./requests";

interface DetailParams extends Params {
  xid: string;
  orderNo: string;
  /** A value of `CardDetailType`. */
  currentDetailType: number;
}

const recharge = { title: "充值详情", target: "充值对象", way: "充值方式", time: "充值时间", no: "充值编号" };
const payment = { title: "付款详情", target: "收款方", way: "付款形式", time: "付款时间", no: "付款编号" };

/** One payment with the consume card, or one recharge, as the card's issuer has noted it. */
export class CardRechargeAndPayDetail extends CommunityBasePage<DetailParams> {
  /**
   * Has to stand above titleLabel, whose initialiser reads it. A type other than the recharge's
   * gets the wording of a payment.
   */
  private readonly labels =
    this.params.currentDetailType === CardDetailType.CardRechargeDetailType ? recharge : payment;
  override titleLabel = { title: this.labels.title };

  private readonly detail = new Loaded<CardTransferDetail>(
    () => this.waitFor(transferDetail(this.params, this.params.orderNo)),
    answer => this.tell(answer),
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.detail.load();
  }

  override renderView(): ReactNode {
    const { labels } = this;
    // Until an answer has come the data is an empty object, so the labels stand there with empty
    // values instead of the drawing failing.
    const { data = {}, hasFailed } = this.detail;
    const { statusStr, target = "", typeStr = "", timeStr = "", orderNo = "", remark } = data;
    // Used twice below: 12.50 reads as ¥12.50 at the top and as 12.50元 in its row.
    const amount = data.amount ?? "";
    return (
      <ScrollView>
        <View style={CardStyles.detail}>
          <View style={CardStyles.detailHead}>
            <Text style={CardStyles.money}>{`¥${amount}`}</Text>
            <Text style={CardStyles.quiet}>{statusStr}</Text>
          </View>
          <CardInfoView leftText="金额" rightText={`${amount}元`} />
          <CardInfoView leftText={labels.target} rightText={target} />
          <View style={CardStyles.dashes}>
            <DashLine itemWidth={8} />
          </View>
          <CardInfoView leftText={labels.way} rightText={typeStr} />
          <CardInfoView leftText={labels.time} rightText={timeStr} />
          <CardInfoView leftText={labels.no} rightText={orderNo} />
          <CardInfoView leftText="备注" rightText="" />
          <Text style={CardStyles.remark}>{remark}</Text>
        </View>
        {hasFailed && (
          <ActionButton outlined text="重新加载" style={CardStyles.button} onPress={this.detail.load} />
        )}
      </ScrollView>
    );
  }
}
